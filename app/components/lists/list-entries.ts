/** What a list draws below each other: rows, and the titles of their sections. */
export type Entry<Row> = { key: string; isFirst: boolean } & (
  { title: string; row?: undefined } | { title?: undefined; row: Row }
);

export function entriesOf<Row extends object>(
  rows: Row[],
  sectionOf?: (row: Row) => string | undefined,
  sectionTitle = (section: string) => section,
) {
  const entries: Entry<Row>[] = [];
  const keys = new Set<string>();
  // A row that has moved to the next page since the last request is returned twice.
  const unique = (key: string) => {
    while (keys.has(key)) key += '+';
    keys.add(key);
    return key;
  };
  const add = (row: Row, at: number) => {
    const id = 'id' in row ? row.id : entries.length;
    entries.push({ key: unique(String(id)), row, isFirst: at === 0 });
  };
  if (!sectionOf) rows.forEach(add);
  else
    for (const [section, members] of grouped(rows, sectionOf)) {
      // Rows without a section have no title.
      if (section) {
        const key = unique(`section ${section}`);
        entries.push({ key, title: sectionTitle(section), isFirst: entries.length === 0 });
      }
      members.forEach(add);
    }
  return entries;
}

/** What stands side by side: as many rows as there are columns, or a title by itself. */
export function linesOf<Row>(entries: Entry<Row>[], columns = 1) {
  const lines: Entry<Row>[][] = [];
  for (const entry of entries) {
    const line = lines.at(-1);
    const hasRoom = line && line.length < columns && line[0].title === undefined;
    if (hasRoom && entry.title === undefined) line.push(entry);
    else lines.push([entry]);
  }
  return lines;
}

/** The rows of a section stand together, even if they came with different pages. */
function grouped<Row>(rows: Row[], sectionOf: (row: Row) => string | undefined) {
  const sections = new Map<string | undefined, Row[]>();
  for (const row of rows) {
    const section = sectionOf(row);
    const members = sections.get(section);
    if (members) members.push(row);
    else sections.set(section, [row]);
  }
  return sections;
}
