import type { Envelope } from './api';

/** A list that comes page by page. */
export interface Paged<Row> {
  rows: Row[];
  /** How many pages they fill. */
  pages: number;
  /** The number of the page to ask for next; undefined after the last. */
  nextPage?: number;
  /** How many rows there are on all pages, where the backend tells it. */
  total?: number;
}

const idOf = (row: unknown) => (row as { id?: unknown }).id;

/** A row may slip to a later page between two loads: the newer one stays. */
function join<Row>(before: Row[], page: Row[]) {
  const ids = new Set(page.map(idOf));
  const others = before.filter((row) => idOf(row) === undefined || !ids.has(idOf(row)));
  return [...others, ...page];
}

/** The list with the page that has just come. The first page begins it anew. */
export function addPage<Row>(
  list: Paged<Row> | undefined,
  { pageNo, pageTotal, totalRecord }: Envelope,
  rows: Row[],
): Paged<Row> {
  const page = Number(pageNo ?? 1);
  // Where the backend tells no total, an empty page is the last.
  const isLast = rows.length === 0 || page === pageTotal;
  return {
    rows: page === 1 || !list ? rows : join(list.rows, rows),
    pages: page,
    nextPage: isLast ? undefined : page + 1,
    total: totalRecord,
  };
}
