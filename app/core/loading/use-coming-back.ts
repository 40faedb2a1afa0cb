import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';

import { onReloadShown } from './data-version';

/**
 * Calls `reload` when a screen opens and when the user comes back to it. It calls `reload(true)` when the data may
 * have changed without the user. Sheets and alerts are outside the navigator: nobody comes back to them.
 */
export function useComingBack(reload: (inBackground?: boolean) => void) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    let isSeen = !navigation || navigation.isFocused();
    let frame = 0;
    const comeBack = () => {
      // A new screen gets this event, too, and has loaded already.
      // One frame later, so that the screen is visible before requests and redrawing begin.
      if (!isSeen) frame = requestAnimationFrame(() => setTimeout(() => isSeen && reload()));
      isSeen = true;
    };
    const leave = () => {
      isSeen = false;
      cancelAnimationFrame(frame);
    };
    if (isSeen) reload();
    const stops = [
      onReloadShown(() => isSeen && reload(true)),
      navigation?.addListener('focus', comeBack),
      navigation?.addListener('blur', leave),
      leave,
    ];
    return () => stops.forEach((stop) => stop?.());
  }, [navigation, reload]);
}
