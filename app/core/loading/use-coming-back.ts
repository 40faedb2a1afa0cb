import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { onReloadShown } from './data-version';

/**
 * Calls `look` when a screen opens and when the user comes back to it; with `true` when what it shows may have
 * changed without the user. Sheets and alerts lie outside the navigator, and are never come back to.
 */
export function useComingBack(look: (inBackground?: boolean) => void) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    let isSeen = !navigation || navigation.isFocused();
    let frame = 0;
    const come = () => {
      // A new screen hears of its focus, too: it would ask twice while the workers are still being fetched.
      // What others have changed can wait until the screen has been uncovered, which takes a frame.
      if (!isSeen) frame = requestAnimationFrame(() => setTimeout(() => isSeen && look()));
      isSeen = true;
    };
    const leave = () => {
      isSeen = false;
      cancelAnimationFrame(frame);
    };
    if (isSeen) look();
    const stops = [
      onReloadShown(() => isSeen && look(true)),
      navigation?.addListener('focus', come),
      navigation?.addListener('blur', leave),
      leave,
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [navigation, look]);
}
