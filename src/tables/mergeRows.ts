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

function toColumns(name: string, given: readonly GivenRow[]): RawTable {
  const rows = joinRows(name, given);
  const key = [...new Set(rows.flatMap((row) => Object.keys(row)))];
  const columns = key.map((column): [string, Cell] => {
    return [column, emptyLike(rows.find((row) => column in row)?.[column])];
  });
  return { key, data: rows.map((row) => columns.map(([column, empty]) => row[column] ?? empty)) };
}

/** The tabs of an entry come from many features, and so do the ways to an item. */
const SHARED_LISTS = ['main_icon', 'get'];

/** Several features may give columns of the same row, but no column twice, unless it is a list that they share. */
function joinRows(name: string, given: readonly GivenRow[]): GivenRow[] {
  const [idColumn] = Object.keys(given[0] ?? {});
  const rows = new Map<string, GivenRow>();
  for (const row of given) {
    const [[column, id] = [], ...others] = Object.entries(row);
    if (column !== idColumn)
      throw new Error(`A row of ${name} begins with ${column}, others with ${idColumn}`);
    const known = rows.get(String(id)) ?? {};
    const twice = others.filter(([other]) => other in known);
    const joined = twice.map(([other, cell]) => {
      if (!SHARED_LISTS.includes(other))
        throw new Error(`Two rows of ${name} with the id ${id} give ${other}`);
      return [other, [known[other], cell].flat()];
    });
    rows.set(String(id), { ...known, ...row, ...Object.fromEntries(joined) });
  }
  return [...rows.values()];
}

/** What a cell holds that its row leaves out, so that readers find the column's type everywhere. */
function emptyLike(value: Cell | undefined): Cell {
  if (typeof value === 'number') return 0;
  return typeof value === 'string' ? '' : [];
}
