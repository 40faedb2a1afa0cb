import { useEffect, useRef } from 'react';
import { AccessibilityInfo } from 'react-native';

/**
 * Lets phones read a text aloud when it appears, or with `isKnown` only when it changes. Browsers do so by themselves,
 * for the role "alert" and for `aria-live`.
 */
export function useAnnouncement(text?: string, isKnown = false) {
  const told = useRef(isKnown ? text : undefined);
  useEffect(() => {
    // Of two texts at once, such as the hour and the minutes, an iPhone would read only the last. Browsers lack this.
    if (text && text !== told.current)
      AccessibilityInfo.announceForAccessibilityWithOptions?.(text, { queue: true });
    told.current = text;
  }, [text]);
}
