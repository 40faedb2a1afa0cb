import { addPage, sectionsOf } from './paging';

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
  expect(addPage({ rows: ['a', 'b'], nextPage: 2 }, envelope, page)).toEqual({ rows, nextPage });
});

test('a section goes on with rows of a later page', () => {
  const rows = ['12 Toba', '21 Poso', '12 Dago'];
  expect(sectionsOf(rows, (row) => row.slice(0, 2))).toEqual([
    { title: '12', data: ['12 Toba', '12 Dago'] },
    { title: '21', data: ['21 Poso'] },
  ]);
});
