import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';

import { useList } from '@/core/loading/loaded';
import { selectedLanguage } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';

import { getUserMenu, setDrawerOpen } from './actions';
import type { MenuItem } from './types';

/** The drawer keeps its level while it is closed, and while another screen covers it. */
export function useDrawer() {
  // Loaded here, the menu is ready before the drawer opens, and stays when it closes.
  const menu = useList(getUserMenu, {}, { reload: 'never' });
  const language = useSelector(selectedLanguage);
  const dispatch = useDispatch();
  const { isDrawerOpen: isOpen } = useSelector(({ homeReducer }) => homeReducer);
  const setIsOpen = useCallback((next: boolean) => void dispatch(setDrawerOpen(next)), [dispatch]);
  /** The opened entries. The submenu of the last one is shown. */
  const [path, setPath] = useState<MenuItem[]>([]);
  // After signing in, or changing the language in the settings, the user sees home, not the drawer.
  useEffect(() => setIsOpen(false), [language, setIsOpen]);
  return {
    menu,
    isOpen,
    open: useCallback(() => setIsOpen(true), [setIsOpen]),
    close: () => setIsOpen(false),
    path,
    enter: (item: MenuItem) => setPath([...path, item]),
    back: () => {
      if (path.length > 0) setPath(path.slice(0, -1));
      else setIsOpen(false);
    },
  };
}

export type Drawer = ReturnType<typeof useDrawer>;
