import type { RawTable } from './RawTable';
import type { Cell, Table } from './Tables';

/** From the last row and column to the first, so that the first of two with one name stays. */
export function decodeTable({ key, data }: RawTable): Table {
  // Ids come from messages too: without a prototype a table holds nothing but its rows.
  const table: Record<string, Record<string, Cell>> = Object.create(null);
  const columns = [...key.entries()].reverse();
  for (const cells of data.toReversed()) {
    const row: Record<string, Cell> = {};
    for (const [index, column] of columns) row[column] = cells[index] as Cell;
    table[String(cells[0])] = row;
  }
  return table;
}
