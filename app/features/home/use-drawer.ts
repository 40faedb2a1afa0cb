import { useCallback, useState } from 'react';

import { selectedLanguage } from '@/core/app-selectors';
import { useList } from '@/core/loaded';
import { useSelector } from '@/core/state';

import { getUserMenu } from './actions';
import type { MenuItem } from './types';

/** The drawer keeps its level while it is closed, and while another screen lies above it. */
export function useDrawer() {
  // The menu loads before the drawer opens, and outlives it.
  const menu = useList(getUserMenu, {}, { reload: 'never' });
  const language = useSelector(selectedLanguage);
  const [isOpen, setIsOpen] = useState(false);
  /** The entries walked into, the last one shown. */
  const [path, setPath] = useState<MenuItem[]>([]);
  const [seen, setSeen] = useState(language);
  // Who has changed the language in the settings wants to see home.
  if (seen !== language) {
    setSeen(language);
    setIsOpen(false);
  }
  return {
    menu,
    isOpen,
    open: useCallback(() => setIsOpen(true), []),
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
