import { addPage } from './paging';

test.each<[string, number, object[], object[], boolean]>([
  ['the first page replaces the rows', 1, [{ id: 'c' }], [{ id: 'c' }], true],
  ['a later page is added', 2, [{ id: 'c' }], [{ id: 'a' }, { id: 'b' }, { id: 'c' }], true],
  ['an empty page is the last', 3, [], [{ id: 'a' }, { id: 'b' }], false],
  [
    'a row that has slipped to a later page stands once, the newer',
    2,
    [{ id: 'a', bid: 1 }, { id: 'c' }],
    [{ id: 'b' }, { id: 'a', bid: 1 }, { id: 'c' }],
    true,
  ],
  [
    'a page that only repeats what is there is the last',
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

test.each([
  [{ userID: 1, name: 'Ani' }, { userID: 1, name: 'Ani S.' }, 1],
  [{ userId: 1 }, { userId: 2 }, 2],
  [{ name: 'Ani', amount: 5 }, { name: 'Ani', amount: 5 }, 1],
  [{ name: 'Ani', amount: 5 }, { name: 'Ani', amount: 6 }, 2],
])('%j and %j are %i', (one, other, count) =>
  expect(addPage([one], 2, [other]).rows).toHaveLength(count),
);
