import { AccessibilityInfo } from 'react-native';

let isReduced = false;
const keep = (answer: boolean) => void (isReduced = answer);

/** Phones report the setting asynchronously: this starts listening, and returns a function that stops it. */
export function followMotionSetting() {
  void AccessibilityInfo.isReduceMotionEnabled().then(keep);
  const subscription = AccessibilityInfo.addEventListener('reduceMotionChanged', keep);
  return () => subscription.remove();
}

/** Whether the user asks the phone for less motion: then things fade, and nothing slides. */
export const prefersReducedMotion = () => isReduced;
