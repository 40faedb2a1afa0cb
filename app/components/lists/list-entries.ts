export interface Section<Row> {
  title: string;
  data: Row[];
}

/** What a list draws below each other: rows, and the titles of their sections. */
export type Entry<Row> = { key: string; isFirst: boolean } & (
  { title: string; row?: undefined } | { title?: undefined; row: Row }
);

export const entriesOfRows = <Row extends object>(rows: Row[]) => entriesOf([{ data: rows }]);

export function entriesOf<Row extends object>(sections: { title?: string; data: Row[] }[]) {
  const entries: Entry<Row>[] = [];
  const keys = new Set<string>();
  // A row that moved on to the next page meanwhile comes twice.
  const unique = (key: string) => {
    while (keys.has(key)) key += '+';
    keys.add(key);
    return key;
  };
  for (const { title, data } of sections) {
    if (title !== undefined)
      entries.push({ key: unique(`section ${title}`), title, isFirst: entries.length === 0 });
    data.forEach((row, at) => {
      const id = 'id' in row ? row.id : entries.length;
      entries.push({ key: unique(String(id)), row, isFirst: at === 0 });
    });
  }
  return entries;
}
