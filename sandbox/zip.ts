/*
 * Builds a ZIP archive in memory. One pass over the files fills two lists: headers with their
 * contents, and the central directory that points back at them. The closing record gives the
 * directory's size and start, from which a reader finds the rest.
 */
import { crc32 } from 'node:zlib';

export interface Packed {
  /** The name begins with the folders around the file: "Policies/Leave.pdf". */
  name: string;
  content: Buffer;
}

const numbers = (...values: [value: number, bytes: 2 | 4][]) =>
  Buffer.concat(
    values.map(([value, bytes]) => {
      const number = Buffer.alloc(bytes);
      // Throws when a value does not fit, so two bytes limit the count to 65,535 files.
      number.writeUIntLE(value, 0, bytes);
      return number;
    }),
  );

/** Every file is dated 1 January 2026. */
const DAY = ((2026 - 1980) << 9) | (1 << 5) | 1;
const UTF8 = 0x800;

/** Packs files without making them smaller: what is downloaded from here is small already. */
export function zip(files: Packed[]) {
  const parts: Buffer[] = [];
  const table: Buffer[] = [];
  let place = 0;
  for (const { name, content } of files) {
    const title = Buffer.from(name);
    const facts = numbers(
      [10, 2],
      [UTF8, 2],
      [0, 2],
      [0, 2],
      [DAY, 2],
      [crc32(content), 4],
      [content.length, 4],
      [content.length, 4],
      [title.length, 2],
      [0, 2],
    );
    const head = Buffer.concat([numbers([0x04034b50, 4]), facts, title]);
    const rest = numbers([0, 2], [0, 2], [0, 2], [0, 4], [place, 4]);
    table.push(numbers([0x02014b50, 4], [20, 2]), facts, rest, title);
    parts.push(head, content);
    // Moves on only after the directory entry has taken this file's offset. A 10-byte "a.txt" puts
    // the next at 30 + 5 + 10 = 45.
    place += head.length + content.length;
  }
  const size = Buffer.concat(table).length;
  const count = files.length;
  const end = numbers(
    [0x06054b50, 4],
    [0, 2],
    [0, 2],
    [count, 2],
    [count, 2],
    [size, 4],
    [place, 4],
    [0, 2],
  );
  return Buffer.concat([...parts, ...table, end]);
}
