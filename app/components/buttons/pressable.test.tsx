/*
 * Checks through Tappable that presses soon after settle() are dropped by their touch time, while
 * a press without a time gets through.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { settle } from '@/core/navigation/settling';

import { Text } from '../text/Typography';
import { Tappable } from './Tappable';

test('ignores a touch right after a layer has changed, but no screen reader', () => {
  const onPress = jest.fn();
  render(
    <Tappable onPress={onPress}>
      <Text>Send</Text>
    </Tappable>,
  );
  const press = (event?: object) => {
    fireEvent.press(screen.getByRole('button'), event);
    return onPress.mock.calls.length;
  };
  // Dates the touch ahead of now, so that the test need not wait.
  const touchIn = (ms: number) => ({ nativeEvent: { timestamp: performance.now() + ms } });
  settle();
  // The numbers are running totals of calls, so the order of the presses matters.
  expect([press(touchIn(200)), press(touchIn(500)), press()]).toEqual([0, 1, 2]);
});
