/*
 * Checks how the scroller brings fields and added parts into sight, with measured places set by
 * hand. Mocked frames and a mocked focused input stand in for layout, and keyboard events are sent
 * through `DeviceEventEmitter`. The tests then read the room at the end of the content, or the
 * calls of `scrollTo` and `getNativeScrollRef`.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter, ScrollView, StyleSheet, TextInput, type View } from 'react-native';

import { startApp } from '@/main/testing';

import { CustomTextArea } from '../fields/CustomTextArea';
import { FieldError } from '../fields/Field';
import { Revealed } from '../fields/Revealed';
import { Text } from '../text/Typography';
import { Scroll } from './Scroll';

/** Something on the screen, from one height to another. */
const between = (top: number, end: number) =>
  ({
    // Answers at once, as x, top, width and height: `between(600, 700)` tells a height of 100.
    measureInWindow: (tell: (...place: number[]) => void) => tell(0, top, 390, end - top),
  }) as unknown as View;

const scrollTo = jest.mocked(ScrollView.prototype.scrollTo);
const frame = jest.mocked(ScrollView.prototype.getNativeScrollRef);
beforeEach(() => {
  jest.clearAllMocks();
  // Clearing the mocks forgets their calls but keeps their return values, and the first test
  // leaves a frame that ends at 500.
  frame.mockReturnValue(between(100, 800));
});

const roomAtEnd = () =>
  StyleSheet.flatten(screen.getByTestId('page').props.contentContainerStyle).borderBottomWidth;

test('the field in which one types comes above the keyboard, which gets its room once', () => {
  const focused = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  focused.mockReturnValue(between(600, 700) as never);
  startApp([]).show(
    <Scroll testID="page">
      <CustomTextArea />
    </Scroll>,
  );
  const page = screen.getByTestId('page');
  const send = (event: string) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { screenY: 500, height: 344 } }));
  // A field of another screen.
  send('keyboardDidShow');
  // Without a focus event on this scroller, `measure` returns early.
  expect(roomAtEnd()).toBe(0);
  send('keyboardDidHide');

  fireEvent(page, 'focus');
  send('keyboardDidShow');
  // The frame ends at 800 and the keyboard begins at 500, so 300 are covered.
  expect(roomAtEnd()).toBe(300);
  // The field's end at 700 plus the gap of 20 lies 220 below the keyboard's top, and the scroller
  // stood at 0.
  expect(scrollTo).toHaveBeenLastCalledWith(expect.objectContaining({ y: 220 }));
  // The form around it ends above the keyboard by now.
  frame.mockReturnValue(between(100, 500));
  fireEvent(page, 'layout', { nativeEvent: { layout: { height: 400 } } });
  expect(roomAtEnd()).toBe(0);
  send('keyboardDidHide');
  expect(roomAtEnd()).toBe(0);
});

test('a field that just fits above the keyboard stays there when the keyboard changes', () => {
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue(between(380, 480) as never);
  frame.mockReturnValue(between(300, 500));
  startApp([]).show(
    <Scroll testID="page">
      <CustomTextArea />
    </Scroll>,
  );
  fireEvent(screen.getByTestId('page'), 'focus');
  const metrics = { endCoordinates: { screenY: 500, height: 344 } };
  act(() => DeviceEventEmitter.emit('keyboardDidShow', metrics));
  expect(frame).toHaveBeenCalled();
  // 480 plus the gap of 20 is exactly 500, so nothing lies below. The 100 kept free above the
  // field would ask for 20 upwards, but that would hide its end again.
  expect(scrollTo).not.toHaveBeenCalled();
  act(() => DeviceEventEmitter.emit('keyboardDidHide', metrics));
});

test('what is added to a form comes into sight, but what it opens with moves nothing', () => {
  const { show } = startApp([]);
  const form = (added: boolean) => (
    <Scroll>
      <FieldError text="Too many" />
      <Revealed>
        <Text>old</Text>
      </Revealed>
      {added && (
        <Revealed>
          <Text>new</Text>
        </Revealed>
      )}
    </Scroll>
  );
  const shown = show(form(false));
  expect(frame).not.toHaveBeenCalled();
  shown.rerender(form(true));
  // `reveal` fetches the frame only after its early returns, so this counts the parts that it let
  // through.
  expect(frame).toHaveBeenCalledTimes(1);
});
