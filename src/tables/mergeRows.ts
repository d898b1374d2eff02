import type { RawTable, RawTables } from './RawTable';
import type { Cell, TableRows } from './Tables';
import { isTableName } from './tableNames';

type GivenRow = Readonly<Record<string, Cell>>;
type GivenTables = Readonly<Record<string, readonly GivenRow[]>>;

/** Makes the tables that the client reads from the rows that all features give. */
export function mergeRows(givers: readonly TableRows[]): RawTables {
  const tables = new Map<string, GivenRow[]>();
  for (const [name, rows] of givers.flatMap((giver) => Object.entries(giver as GivenTables))) {
    if (!isTableName(name)) throw new Error(`There is no table ${name}`);
    tables.set(name, [...(tables.get(name) ?? []), ...rows]);
  }
  return Object.fromEntries([...tables].map(([name, rows]) => [name, toColumns(name, rows)]));
}

function toColumns(name: string, rows: readonly GivenRow[]): RawTable {
  const key = [...new Set(rows.flatMap((row) => Object.keys(row)))];
  checkIds(name, key[0], rows);
  const empty = key.map((column) => emptyLike(rows.find((row) => column in row)?.[column]));
  return { key, data: rows.map((row) => key.map((column, index) => row[column] ?? empty[index])) };
}

function checkIds(name: string, idColumn: string | undefined, rows: readonly GivenRow[]): void {
  const ids = new Set<string>();
  for (const row of rows) {
    const [column, id] = Object.entries(row)[0] ?? [];
    if (column !== idColumn)
      throw new Error(`A row of ${name} begins with ${column}, others with ${idColumn}`);
    if (ids.has(String(id))) throw new Error(`Two rows of ${name} have the id ${id}`);
    ids.add(String(id));
  }
}

/** What a cell holds that its row leaves out, so that readers find the column's type everywhere. */
function emptyLike(value: Cell | undefined): Cell {
  if (typeof value === 'number') return 0;
  return typeof value === 'string' ? '' : [];
}
