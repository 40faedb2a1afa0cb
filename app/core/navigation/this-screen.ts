import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useMemo } from 'react';

import { closeScreen, isOnTop } from './navigation';

/**
 * The screen in which the component stands, for what runs later: callbacks, and the buttons of alerts. By then, a push
 * message or a link may have opened another screen above it. Sheets and alerts are not in a screen: pass it to them.
 */
export function useThisScreen() {
  const key = useContext(NavigationRouteContext)?.key;
  return useMemo(
    () => ({
      /** Closes it, with `below` screens under it. Whatever has opened above it stays. */
      close: ({ below = 0 } = {}) => closeScreen(key, below + 1),
      /** Whether the user still sees it. Ask before a callback opens another screen. */
      isOnTop: () => isOnTop(key),
    }),
    [key],
  );
}
