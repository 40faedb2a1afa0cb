/*
 * Checks that a picture that fails to load, and has no placeholder, is taken off the screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { startApp } from '@/main/testing';

import { Picture } from './Picture';

const { show } = startApp([]);

test('what cannot be loaded leaves no view, in which the picture of another row could appear', () => {
  show(<Picture source="https://example.com/photo" label="Ayu" />);
  // The error marks this address as failed, and with no placeholder nothing is left to draw.
  fireEvent(screen.getByLabelText('Ayu'), 'error', { nativeEvent: { error: 'Not found' } });
  expect(screen.queryByLabelText('Ayu')).toBeNull();
});
