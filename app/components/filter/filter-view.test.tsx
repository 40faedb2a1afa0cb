/*
 * Drives the filter through the running app: a filter is dispatched to the store, chips and
 * buttons are pressed as a user would, and two mocks record what Apply and Reset report. Whether
 * the sheet is open is judged by its Apply button.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { pressBack } from '@/core/navigation/navigation';
import { showFilterView, type FilterView } from '@/core/overlay-actions';
import { startApp } from '@/main/testing';

import { Text } from '../text/Typography';

const [a, b, c] = ['A', 'B', 'C'].map((id) => ({ id, name: `Chip ${id}` }));

/**
 * Waits for the Apply button, so tests can press at once. The given fields are spread last and
 * override the defaults.
 */
async function openFilter(filter: Partial<FilterView>) {
  const app = startApp([]);
  app.show(<Text>screen</Text>);
  const onApplyFilter = jest.fn();
  const onResetFilter = jest.fn();
  app.dispatch(showFilterView({ visible: true, onApplyFilter, onResetFilter, ...filter }));
  await screen.findByRole('button', { name: 'Apply' });
  return { onApplyFilter, onResetFilter };
}
const isOpen = () => screen.queryByRole('button', { name: 'Apply' }) !== null;
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const choose = (...names: string[]) =>
  names.forEach((name) => fireEvent.press(screen.getByText(name)));

test('applies what was chosen, section by section', async () => {
  const { onApplyFilter } = await openFilter({
    showOrderFilter: true,
    sections: [
      { id: 'several', name: 'Several', chips: [a, b, c] },
      { id: 'one', name: 'One', chips: [{ ...a, name: 'Only A' }], isRadio: true },
    ],
    chosen: { several: ['A'] },
  });
  // Several starts as A; pressing B gives A, B, and pressing A leaves B. The second press of Only
  // A must not clear a radio choice. Oldest stands for `ASC`.
  choose('Chip B', 'Chip A', 'Only A', 'Only A', 'Oldest');
  press('Apply');
  expect(isOpen()).toBe(false);
  expect(onApplyFilter).toHaveBeenCalledWith({
    order: 'ASC',
    startDate: '',
    endDate: '',
    chosen: { several: ['B'], one: ['A'] },
  });
});

test('keeps one choice across sections of the same id', async () => {
  const { onApplyFilter } = await openFilter({
    sections: [
      { id: 'order', name: 'First', chips: [a, b], isRadio: true },
      { id: 'order', name: 'Second', chips: [c], isRadio: true },
    ],
    chosen: { order: ['A'] },
  });
  // Both sections read and write the id `order`, so C replaces A although A was chosen in the
  // other section.
  choose('Chip C');
  press('Apply');
  expect(onApplyFilter).toHaveBeenCalledWith(expect.objectContaining({ chosen: { order: ['C'] } }));
});

// Days are written day first. The third row passes although 31 is greater than 01, so they can't
// be compared as plain text. Equal days pass too.
test.each([
  ['12/05/2023', '', 'Please enter the date in the correct format.'],
  ['12/05/2023', '11/05/2023', '"From" date must be earlier than the "To" date'],
  ['31/12/2022', '01/01/2023', undefined],
  ['12/05/2023', '12/05/2023', undefined],
])('the days %p to %p: %p', async (startDate, endDate, error) => {
  const { onApplyFilter } = await openFilter({ showDateFilter: true, startDate, endDate });
  press('Apply');
  if (error) expect(screen.getByText(error)).toBeVisible();
  expect(isOpen()).toBe(error !== undefined);
  // A refused range leaves the sheet open and must not reach the callback.
  expect(onApplyFilter).toHaveBeenCalledTimes(error ? 0 : 1);
});

test('a day chosen in the calendar mends the error', async () => {
  const days = { startDate: '12/05/2023', endDate: '11/05/2023' };
  const { onApplyFilter } = await openFilter({ showDateFilter: true, ...days });
  press('Apply');
  press('To, 11/05/2023');
  press('20 May 2023');
  // The message must go as soon as the day is picked, before Apply checks the range again.
  expect(screen.queryByRole('alert')).toBeNull();
  press('Apply');
  expect(onApplyFilter).toHaveBeenCalledWith(expect.objectContaining({ endDate: '20/05/2023' }));
});

test('Reset closes the filter and is told, the back key does nothing', async () => {
  const { onApplyFilter, onResetFilter } = await openFilter({ showOrderFilter: true });
  // `void` drops the result of `pressBack`, so that `act` gets nothing back that it might wait
  // for.
  act(() => void pressBack());
  expect(isOpen()).toBe(true);
  press('Reset');
  expect(isOpen()).toBe(false);
  expect(onResetFilter).toHaveBeenCalledTimes(1);
  expect(onApplyFilter).not.toHaveBeenCalled();
});
