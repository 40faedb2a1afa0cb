/*
 * Checks how `addPage` merges a page into rows already loaded, and how it tells that a list has
 * ended.
 */
import { addPage } from './paging';

// The rows `a` and `b` are loaded before each case. A page that brings nothing new is not counted:
// the empty page 3 leaves `pages` at 2.
test.each<[string, number, object[], object[], boolean]>([
  ['the first page replaces the rows', 1, [{ id: 'c' }], [{ id: 'c' }], true],
  ['a later page is added', 2, [{ id: 'c' }], [{ id: 'a' }, { id: 'b' }, { id: 'c' }], true],
  ['an empty page is the last', 3, [], [{ id: 'a' }, { id: 'b' }], false],
  [
    'a row that has moved to a later page shows only there',
    2,
    [{ id: 'a', bid: 1 }, { id: 'c' }],
    [{ id: 'b' }, { id: 'a', bid: 1 }, { id: 'c' }],
    true,
  ],
  [
    'a page without new rows is the last',
    2,
    [{ id: 'a' }, { id: 'b' }],
    [{ id: 'a' }, { id: 'b' }],
    false,
  ],
])('%s', (_, page, rows, all, hasMore) =>
  expect(addPage([{ id: 'a' }, { id: 'b' }], page, rows)).toEqual({
    rows: all,
    pages: hasMore ? page : page - 1,
    hasMore,
  }),
);

// Equal ids make one row even if the names differ. Without an id all fields count, so the amounts
// 5 and 6 give two rows.
test.each([
  [{ userID: 1, name: 'Ani' }, { userID: 1, name: 'Ani S.' }, 1],
  [{ userId: 1 }, { userId: 2 }, 2],
  [{ name: 'Ani', amount: 5 }, { name: 'Ani', amount: 5 }, 1],
  [{ name: 'Ani', amount: 5 }, { name: 'Ani', amount: 6 }, 2],
])('%j and %j give %i row(s)', (one, other, count) =>
  expect(addPage([one], 2, [other]).rows).toHaveLength(count),
);
