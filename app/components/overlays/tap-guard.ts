import { isSettling } from '@/core/settling';

/** For the view around everything that can be tapped: it takes the taps that come while things move. Lists still scroll. */
export const useTapGuard = () => ({ onStartShouldSetResponderCapture: isSettling });
