import { useCallback, useMemo, useState } from 'react';

/** Rows that the user has chosen for something. What is loaded anew is chosen no longer. */
export function useSelection<Row extends object>(rows: Row[] = []) {
  const [chosen, setChosen] = useState<Row[]>([]);
  const selected = useMemo(() => {
    const all = new Set(chosen);
    return rows.filter((row) => all.has(row));
  }, [rows, chosen]);
  return {
    /** What is chosen, in the order of the list. */
    selected,
    isAll: selected.length > 0 && selected.length === rows.length,
    select: setChosen,
    toggle: useCallback(
      (row: Row) =>
        setChosen((before) =>
          before.includes(row) ? before.filter((other) => other !== row) : [...before, row],
        ),
      [],
    ),
  };
}
