/*
 * Checks the dropdown with its wheel, the modal and the two calendars through what a user can
 * press, and through the calls that reach their owners. The dropdown and the modal get small
 * owners with state, because both have to follow a value that changes in answer to their own
 * reports. The calendars get fixed props, so their tests judge which days can be pressed and in
 * which format they are reported.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { createRef, useState } from 'react';

import { startApp } from '@/main/testing';

import { InlineCalendar } from '../calendar/InlineCalendar';
import { MonthGrid } from '../calendar/MonthGrid';
import { CustomModal } from '../overlays/CustomModal';
import { Text } from '../text/Typography';
import { CustomDropdown } from './CustomDropdown';
import type { Checked } from './CustomTextInput';

/**
 * Finds disabled buttons as well, but pressing those calls nothing: so a test can press a
 * forbidden day and then see that no report came.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

/**
 * An entry without a value of its own reports its name as the value.
 */
const floors = [{ name: '12' }, { name: '21' }, { name: '25', value: 'Twenty-five' }];

/**
 * Shows a dropdown whose owner keeps what was reported. The tests get the spy, the ref for
 * validation, and turnTo, which scrolls the wheel to a row counted from 0: rows are 36 high, so
 * row 2 stands at 72.
 */
function openDropdown(start?: string) {
  const chosen = jest.fn();
  const field = createRef<Checked>();
  function Owner() {
    const [floor, setFloor] = useState(start);
    const choose = (entry: { value: string }) => {
      chosen(entry);
      setFloor(entry.value);
    };
    return (
      <CustomDropdown
        ref={field}
        data={floors}
        value={floor}
        placeholderText="Select floor"
        onValueChange={choose}
      />
    );
  }
  startApp([]).show(<Owner />);
  const turnTo = (row: number) =>
    fireEvent.scroll(screen.getByText('12'), { nativeEvent: { contentOffset: { y: row * 36 } } });
  return { chosen, field, turnTo };
}

test('a dropdown opens at the chosen entry, and reports one only by Continue', () => {
  const { chosen, turnTo } = openDropdown('21');
  press('21');
  press('Continue');
  expect(chosen).toHaveBeenLastCalledWith({ name: '21', value: '21' });

  press('21');
  turnTo(2);
  // Turning alone must not report: the count stays at 1, from the Continue before.
  press('Cancel');
  expect(chosen).toHaveBeenCalledTimes(1);

  press('21');
  press('Continue');
  expect(chosen).toHaveBeenLastCalledWith({ name: '25', value: 'Twenty-five' });
  // The closed field shows the value, while the wheel lists the name 25.
  expect(screen.getByRole('button', { name: 'Twenty-five' })).toBeVisible();

  press('Twenty-five');
  fireEvent.press(screen.getByText('12'));
  press('Continue');
  expect(chosen).toHaveBeenLastCalledWith({ name: '12', value: '12' });
});

test('a dropdown takes the row that stands in the middle, although a busy phone has not drawn it yet', () => {
  const { chosen, turnTo } = openDropdown('12');
  press('12');
  // One act around both events keeps React from drawing between them. Continue must therefore know
  // row 1 from the scrolling itself; a row read from the last drawing would still be 12.
  act(() => {
    turnTo(1);
    press('Continue');
  });
  expect(chosen).toHaveBeenLastCalledWith({ name: '21', value: '21' });
});

test('a screen reader turns the wheel as a whole, since going from row to row would turn it, too', () => {
  const { chosen } = openDropdown('12');
  press('12');
  const wheel = screen.getByRole('adjustable', { name: 'Select floor' });
  const adjust = (actionName: string) =>
    fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });
  // From 12 at row 0, the steps lead to row 1, row 2 and back to row 1, which is 21.
  adjust('increment');
  adjust('increment');
  adjust('decrement');
  press('Continue');
  expect(chosen).toHaveBeenLastCalledWith({ name: '21', value: '21' });
});

test.each([undefined, ''])('a dropdown that holds %p asks for a choice', (start) => {
  const { field } = openDropdown(start);
  // The check is called through the ref, as a form would do it, and not by an event: act makes the
  // error appear before the next line looks for it.
  act(() => field.current?.checkValidation(true));
  expect(screen.getByText('*This field is required.')).toBeVisible();
  press('Select floor');
  press('Continue');
  expect(screen.queryByText('*This field is required.')).toBeNull();
});

test('a modal reports each closing once, by the user or by its owner', () => {
  const closed = jest.fn();
  function Owner() {
    const [visible, setVisible] = useState(false);
    const onClosed = () => {
      closed();
      setVisible(false);
    };
    return (
      <>
        <Text onPress={() => setVisible(!visible)}>toggle</Text>
        <CustomModal visible={visible} onClosed={onClosed}>
          <Text>body</Text>
        </CustomModal>
      </>
    );
  }
  startApp([]).show(<Owner />);
  // While the modal is open, what lies behind it may be hidden from screen readers, and the query
  // would skip it without this option.
  const toggle = () => fireEvent.press(screen.getByText('toggle', { includeHiddenElements: true }));
  toggle();
  expect(screen.getByText('body')).toBeVisible();
  // The owner closes the modal this time. Its onClosed then sets visible to false once more, which
  // changes nothing and must not lead to a second report.
  toggle();
  expect(screen.queryByText('body')).toBeNull();
  expect(closed).toHaveBeenCalledTimes(1);
});

test.each(['2024-03-05', '2024/03/05'])('a calendar takes %s and reports with slashes', (day) => {
  const picked = jest.fn();
  startApp([]).show(
    <InlineCalendar
      selected={day}
      minimumDate={day}
      maximumDate="2024-04-01"
      onDateChange={picked}
    />,
  );
  // Both limits belong to the range: 5 March and 1 April are reported, while the days just
  // outside, 4 March and 2 April, are not.
  press('4 March 2024');
  press('5 March 2024');
  press('Next');
  press('1 April 2024');
  press('2 April 2024');
  expect(picked.mock.calls).toEqual([['2024/03/05'], ['2024/04/01']]);
});

test('marked days say what they are, and of these only a picked one can be pressed', () => {
  const picked = jest.fn();
  startApp([]).show(
    <MonthGrid
      month={dayjs('2024-03-01')}
      marks={{
        '2024-03-05': { look: 'waiting', label: 'Waiting for approval' },
        '2024-03-06': { look: 'picked', label: 'Chosen' },
      }}
      onPick={picked}
      onTurn={() => undefined}
    />,
  );
  // The label of a mark is part of the button's name. The waiting day is found but reports
  // nothing; the picked day and the unmarked one report, here with dashes.
  press('5 March 2024, Waiting for approval');
  press('6 March 2024, Chosen');
  press('7 March 2024');
  expect(picked.mock.calls).toEqual([['2024-03-06'], ['2024-03-07']]);
});
