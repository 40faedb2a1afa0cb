/*
 * Presses the switch of a settings row whose owner stores or ignores the reported value, with fake
 * timers separating the side shown at once from the side it rests on.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { startApp } from '@/main/testing';

import { SettingsListItem } from './SettingsListItem';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const toggle = () => screen.getByRole('switch', { name: 'Face ID' });
/**
 * As long as `SLIDE` in `ToggleSwitch`: its timer then drops the user's choice, and `toggle`
 * counts again.
 */
const afterTheSlide = () => act(() => jest.advanceTimersByTime(300));

test.each([
  ['stays where its owner has put it', true],
  ['slides back when its owner ignores it', false],
])('a switch reports a change once and %s', (_, isStored) => {
  const changed = jest.fn();
  function Owner() {
    const [isOn, setIsOn] = useState(false);
    const change = (value: boolean, id?: string) => {
      changed(value, id);
      if (isStored) setIsOn(value);
    };
    return <SettingsListItem title="Face ID" id="face" toggle={isOn} toggleStatus={change} />;
  }
  startApp([]).show(<Owner />);
  // The title has no handler here. The first press on the switch reports true; the second comes
  // before the timer ends and is ignored.
  fireEvent.press(screen.getByText('Face ID'));
  fireEvent.press(toggle());
  fireEvent.press(toggle());
  expect(changed.mock.calls).toEqual([[true, 'face']]);
  expect(toggle()).toBeChecked();
  afterTheSlide();
  expect(toggle().props.accessibilityState?.checked ?? toggle().props['aria-checked']).toBe(
    isStored,
  );
});
