import { sharp } from './sharp';

type Groups<Table> = {
  [Name in keyof Table]: Table[Name] extends () => infer Made ? Made : Groups<Table[Name]>;
};

/** Makes each group when it is first used: of hundreds of pictures, the first screen needs two. */
export function inGroups<Table extends object>(table: Table): Groups<Table> {
  const groups = {};
  for (const [name, entry] of Object.entries(table)) {
    let made: unknown;
    const make = () => (typeof entry === 'function' ? sharp(entry()) : inGroups(entry));
    Object.defineProperty(groups, name, { enumerable: true, get: () => (made ??= make()) });
  }
  return groups as Groups<Table>;
}
