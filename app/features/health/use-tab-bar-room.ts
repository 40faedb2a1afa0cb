import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKeyboard } from '@/core/use-keyboard';

/** The room that a page leaves for the tab bar, which is gone while the user types. */
export function useTabBarRoom() {
  const { bottom } = useSafeAreaInsets();
  return useKeyboard() ? 0 : 56 + Math.max(bottom, 8);
}
