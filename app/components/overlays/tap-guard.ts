import type { GestureResponderEvent } from 'react-native';

import { isTooEarly } from '@/core/navigation/settling';

const guard = {
  // The time of a touch, and that of `performance.now()`, both count from the start of the phone.
  onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) =>
    isTooEarly({ timeStamp: nativeEvent.timestamp }),
};

/** Makes the view around everything that can be tapped take the taps that come while things move. Lists still scroll. */
export const useTapGuard = () => guard;
