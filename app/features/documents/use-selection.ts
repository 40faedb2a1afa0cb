import { useCallback, useMemo, useState } from 'react';

/** The rows that the user has selected. Reloading the rows clears the selection. */
export function useSelection<Row extends object>(rows: Row[] = []) {
  const [chosen, setChosen] = useState<Row[]>([]);
  const selected = useMemo(() => {
    const all = new Set(chosen);
    return rows.filter((row) => all.has(row));
  }, [rows, chosen]);
  return {
    /** In the order of the list. */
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
