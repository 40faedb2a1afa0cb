import { useMemo } from 'react';
import { PanResponder } from 'react-native';

/** For a view that shows one page of several: receives 1 for a swipe to the next, -1 to the one before. */
export const useSwipeAside = (onTurn: (pages: 1 | -1) => void) =>
  useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponder: (_, { dx, dy }) =>
          Math.abs(dx) > 12 && Math.abs(dx) > 2 * Math.abs(dy),
        onPanResponderRelease: (_, { dx }) => {
          if (Math.abs(dx) > 40) onTurn(dx < 0 ? 1 : -1);
        },
      }).panHandlers,
    [onTurn],
  );
