import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const keep = (answer: boolean) => void (isReduced = answer);

/** Phones tell only later: this begins to ask, and returns how to stop. */
export function followMotionSetting() {
  void AccessibilityInfo.isReduceMotionEnabled().then(keep);
  const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', keep);
  return () => subscription.remove();
}

/** Whether the user asks the phone for less motion: then things fade, and nothing slides. */
export const prefersReducedMotion = () => isReduced;
