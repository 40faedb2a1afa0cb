import { useCallback, useState } from 'react';

import { selectedLanguage } from '@/core/app-selectors';
import { useSelector } from '@/core/state';

import type { MenuItem } from './types';

/** The drawer keeps its level while it is closed, and while another screen lies above it. */
export function useDrawer() {
  const menu = useSelector((state) => state.homeReducer.userMenu);
  const language = useSelector(selectedLanguage);
  const [isOpen, setIsOpen] = useState(false);
  /** The entries walked into, the last one shown. */
  const [path, setPath] = useState<MenuItem[]>([]);
  const [seen, setSeen] = useState({ menu, language });
  if (seen.menu !== menu || seen.language !== language) {
    setSeen({ menu, language });
    if (seen.menu !== menu) setPath([]);
    // Who has changed it in the settings wants to see home.
    if (seen.language !== language) setIsOpen(false);
  }
  return {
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
