import type { GestureResponderEvent } from 'react-native';

import { isTooEarly } from '@/core/navigation/settling';

const guard = {
  // The time of a touch and `performance.now()` both count from the start of the phone.
  onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) =>
    isTooEarly({ timeStamp: nativeEvent.timestamp }),
};

/** For the view around the whole app: it swallows taps while something moves. Lists still scroll. */
export const useTapGuard = () => guard;
