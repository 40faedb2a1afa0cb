/** A list that comes page by page. */
export interface Paged<Row> {
  rows: Row[];
  /** How many pages they fill. */
  pages: number;
  /** The last page has brought new rows: another may follow. */
  hasMore: boolean;
}

/** Rows are the same if their ids are, or, without an id, if all their fields are. */
function idOf(row: unknown): unknown {
  const { id, userID, userId } = Object(row);
  return id ?? userID ?? userId ?? JSON.stringify(row);
}

/** Adds a page to the rows. The first page replaces them. */
export function addPage<Row>(before: Row[] | undefined, page: number, rows: Row[]): Paged<Row> {
  const known = page > 1 && before ? before : [];
  const ids = new Set(rows.map(idOf));
  // A row may move to a later page between two loads. The newer one stays.
  const all = [...known.filter((row) => !ids.has(idOf(row))), ...rows];
  const hasMore = all.length > known.length;
  // A page without new rows changes nothing.
  return hasMore ? { rows: all, pages: page, hasMore } : { rows: known, pages: page - 1, hasMore };
}
