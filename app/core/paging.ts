import type { Envelope } from './api';

/** A list that comes page by page. */
export interface Paged<Row> {
  rows: Row[];
  /** The one to ask for next; undefined after the last. */
  nextPage?: number;
}

/** The list with the page that has just come. The first page begins it anew. */
export function addPage<Row>(
  list: Paged<Row> | undefined,
  { pageNo, pageTotal }: Envelope,
  rows: Row[],
): Paged<Row> {
  const page = Number(pageNo ?? 1);
  // Where the backend tells no total, an empty page is the last.
  const isLast = rows.length === 0 || page === pageTotal;
  return {
    rows: page === 1 || !list ? rows : [...list.rows, ...rows],
    nextPage: isLast ? undefined : page + 1,
  };
}

/** The `sections` of a list: rows under the same title, even if they came with different pages. */
export function sectionsOf<Row>(rows: Row[], titleOf: (row: Row) => string) {
  const sections = new Map<string, Row[]>();
  for (const row of rows) {
    const title = titleOf(row);
    const section = sections.get(title);
    if (section) section.push(row);
    else sections.set(title, [row]);
  }
  return Array.from(sections, ([title, data]) => ({ title, data }));
}
