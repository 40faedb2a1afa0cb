import { useCallback, useEffect, useState } from 'react';
import { useDispatch } from 'react-redux';

import { useList } from '@/core/loading/loaded';
import { selectedLanguage } from '@/core/session/app-selectors';
import { useSelector } from '@/core/store/state';

import { getUserMenu, setDrawerOpen } from './actions';
import type { MenuItem } from './types';

/** The drawer keeps its level while it is closed, and while another screen lies above it. */
export function useDrawer() {
  // The menu loads before the drawer opens, and outlives it.
  const menu = useList(getUserMenu, {}, { reload: 'never' });
  const language = useSelector(selectedLanguage);
  const dispatch = useDispatch();
  const { isDrawerOpen: isOpen } = useSelector(({ homeReducer }) => homeReducer);
  const setIsOpen = useCallback((next: boolean) => void dispatch(setDrawerOpen(next)), [dispatch]);
  /** The entries walked into, the last one shown. */
  const [path, setPath] = useState<MenuItem[]>([]);
  // Who has changed the language in the settings wants to see home, as does who comes from the sign-in.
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
