import type { Cell, Grid } from './board';

/** The shortest run that is cleared. */
const RUN = 3;

/** Which runs pass through a cell. */
export enum Run {
  None,
  Across,
  Up,
  Both,
}

export function runAt(grid: Grid, cell: Cell): Run {
  const isAcross = rowThrough(grid, cell).length >= RUN;
  const isUp = columnThrough(grid, cell).length >= RUN;
  if (isAcross) return isUp ? Run.Both : Run.Across;
  return isUp ? Run.Up : Run.None;
}

/** The cells of one kind that lie side by side with this one, from left to right. */
export function rowThrough(grid: Grid, cell: Cell): Cell[] {
  return [...sameFrom(grid, cell, -1, 0).reverse(), cell, ...sameFrom(grid, cell, 1, 0)];
}

/** The same above and below each other, from the lowest. */
export function columnThrough(grid: Grid, cell: Cell): Cell[] {
  return [...sameFrom(grid, cell, 0, -1).reverse(), cell, ...sameFrom(grid, cell, 0, 1)];
}

function sameFrom(grid: Grid, from: Cell, right: number, up: number): Cell[] {
  const kind = grid[from.column]?.[from.row];
  const cells: Cell[] = [];
  let cell = { column: from.column + right, row: from.row + up };
  while (kind && grid[cell.column]?.[cell.row] === kind) {
    cells.push(cell);
    cell = { column: cell.column + right, row: cell.row + up };
  }
  return cells;
}

/** Whether no three of a kind lie side by side anywhere. */
export function checkClear(grid: Grid): boolean {
  return grid.every((column, left) =>
    column.every((kind, row) => {
      const isAcross = grid[left + 1]?.[row] === kind && grid[left + 2]?.[row] === kind;
      return !isAcross && !(column[row + 1] === kind && column[row + 2] === kind);
    }),
  );
}
