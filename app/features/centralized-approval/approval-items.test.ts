/*
 * Checks how one line of text from an external system is split into type, name and date, and how
 * nested replies become a flat list.
 */
import { itemsOf, readFullName } from './approval-items';

// Without brackets a missing name becomes '-', with them it stays undefined. A date is found only
// after a space and a bracket, so `Leave(01/02/2024)` has none, and a second bracket ends it.
test.each([
  [
    'Annual Leave (01/02/2024 - 02/02/2024): Jane Roe',
    ['Annual Leave', 'Jane Roe', '(01/02/2024 - 02/02/2024)'],
  ],
  ['Expense report for Jane Roe', ['Expense', 'Jane Roe', undefined]],
  ['Leave (01/02/2024)', ['Leave', undefined, '(01/02/2024)']],
  ['Leave (01/02/2024) (half a day): Jane Roe', ['Leave', 'Jane Roe', '(01/02/2024)']],
  ['Leave(01/02/2024): Jane Roe', ['Leave', 'Jane Roe', undefined]],
  ['Requisition', ['Requisition', '-', undefined]],
  [undefined, ['-', '-', undefined]],
])('%s', (fullName, told) => {
  const { subjectType, subjectName, subjectRequestDate } = readFullName(fullName);
  expect([subjectType, subjectName, subjectRequestDate]).toEqual(told);
});

test('missing data from one system does not hide the requests of the others', () => {
  const entry = (subjectId: string) => ({ subjectId, subjectFullName: 'Requisition' });
  const items = itemsOf([
    { categoryLabel: 'Empty' },
    { categoryLabel: 'Travel', todos: { results: [{}, { entries: { results: [entry('1')] } }] } },
    { categoryLabel: 'Leave', todos: { results: [{ entries: { results: [entry('2')] } }] } },
  ]);
  expect(items.map(({ subjectId, categoryLabel }) => [subjectId, categoryLabel])).toEqual([
    ['1', 'Travel'],
    ['2', 'Leave'],
  ]);
  expect(itemsOf(undefined)).toEqual([]);
});
