import { parseJson } from '@/core/utils/parseJson';
import type { RawTable } from './RawTable';
import type { Cell, Table } from './Tables';

/** From the last row and column to the first, so that the first of two with one name stays. */
export function decodeTable({ key, data }: RawTable): Table {
  const columns = key.map((name, index) => [name, readColumn(data.map((row) => row[index]))] as const);
  columns.reverse();
  // Ids come from messages too: without a prototype a table holds nothing but its rows.
  const table: Record<string, Record<string, Cell>> = Object.create(null);
  for (const [place, [id]] of [...data.entries()].reverse()) {
    const row: Record<string, Cell> = {};
    for (const [name, cells] of columns) row[name] = cells[place] as Cell;
    table[String(id)] = row;
  }
  return table;
}

type Column = readonly (Cell | undefined)[];

/** Where others have lists, an empty cell is an empty list. */
function readColumn(cells: Column): Column {
  const read = cells.map(readCell);
  return read.some(Array.isArray) ? read.map((cell) => cell || []) : read;
}

const NUMBERS = /^\[[\s\d.,[\]-]*\]$/;

/** Lists of numbers may be written as JSON. */
function readCell(cell: Cell | undefined): Cell | undefined {
  return typeof cell === 'string' && NUMBERS.test(cell)
    ? ((parseJson(cell) as Cell | undefined) ?? cell)
    : cell;
}
