/** A board has ten columns, counted from the left, of twelve rows, counted from the lowest. */
export const COLUMNS = 10;
export const ROWS = 12;
/** There are so many kinds of tiles, from 1 on. */
export const KINDS = 6;
/** From one cell to the next. */
const PITCH = 67;

/** The kinds of the tiles, by column and row. */
export type Grid = number[][];

export interface Cell {
  readonly column: number;
  readonly row: number;
}

/** Where on the screen a tile of that cell lies. Rows above the board have a place as well. */
export function placeOf({ column, row }: Cell): { x: number; y: number } {
  return { x: 80 + PITCH * column, y: 887 - PITCH * row };
}

/** Exchanges what lies in two cells, if both are on the board. */
export function exchange<T>(grid: T[][], a: Cell, b: Cell): boolean {
  const from = grid[a.column];
  const to = grid[b.column];
  const moved = from?.[a.row];
  const other = to?.[b.row];
  if (!from || !to || moved === undefined || other === undefined) return false;
  from[a.row] = other;
  to[b.row] = moved;
  return true;
}
