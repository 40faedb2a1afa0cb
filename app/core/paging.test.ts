/*
 * Adds a page to a list with `addPage` and checks which rows stay, in what order, and which page
 * comes next.
 */
import { addPage } from './paging';

test('a row that has slipped to a later page stands once, the newer; rows without an id all stay', () => {
  // Only the old `a` goes: `b` is not on the new page, and `{}` has no id to compare.
  const list = { pages: 1, rows: [{ id: 'a', bid: 1 }, { id: 'b' }, {}] };
  const { rows } = addPage<object>(list, { pageNo: 2 }, [{ id: 'a', bid: 2 }, {}]);
  expect(rows).toEqual([{ id: 'b' }, {}, { id: 'a', bid: 2 }, {}]);
});

// Plain texts have no `id`, so here no row ever replaces another.
test.each([
  ['the first page begins anew', { pageNo: 1 }, ['c'], ['c'], 2],
  ['a later page is added', { pageNo: 2 }, ['c'], ['a', 'b', 'c'], 3],
  ['a number may come as text', { pageNo: '2' as never }, ['c'], ['a', 'b', 'c'], 3],
  [
    'the last page is known by the total',
    { pageNo: 2, pageTotal: 2 },
    ['c'],
    ['a', 'b', 'c'],
    undefined,
  ],
  ['without a total an empty page is the last', { pageNo: 3 }, [], ['a', 'b'], undefined],
])('%s', (_, envelope, page, rows, nextPage) => {
  expect(addPage({ rows: ['a', 'b'], pages: 1, nextPage: 2 }, envelope, page)).toMatchObject({
    rows,
    nextPage,
  });
});
