import { NavigationRouteContext, StackActions } from '@react-navigation/native';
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
      /** Closes it, and `count - 1` screens below it. Whatever has opened above it stays. */
      close: (count = 1) => closeScreen(key, count),
      /** Whether the user still sees it. Ask before a callback opens another screen. */
      isOnTop: () => isOnTop(key),
    }),
    [key],
  );
}
