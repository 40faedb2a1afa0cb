/**
 * Cuts the cells of a grid into its rows. Give each row a view of its own: where `flexWrap` makes the rows, phones
 * add up the shares in rounded numbers, and the last cell may drop to the next line.
 */
export const inRows = <Cell>(cells: Cell[], columns: number) =>
  Array.from({ length: Math.ceil(cells.length / columns) }, (_, row) =>
    cells.slice(row * columns, (row + 1) * columns),
  );
