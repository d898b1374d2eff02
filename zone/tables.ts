import { ALL_TABLES } from '@/tables/allTables';
import { decodeTable } from '@/tables/decodeTable';
import { rowIn } from '@/tables/rowIn';
import type { Row, Table } from '@/tables/Tables';
import type { TableName } from '@/tables/tableNames';
import type { Goods } from './goods';

const decoded = new Map<TableName, Table>();
const listed = new Map<TableName, readonly unknown[]>();

/** A game table, for what the zone decides by it. */
export function table<Name extends TableName>(name: Name): Table<Name> {
  const known = decoded.get(name) ?? decodeTable(ALL_TABLES[name] ?? { key: [], data: [] });
  decoded.set(name, known);
  return known as Table<Name>;
}

/** All rows of a game table, in its order. */
export function allRows<Name extends TableName>(name: Name): readonly Row<Name>[] {
  const known = listed.get(name) ?? Object.values(table(name));
  listed.set(name, known);
  return known as readonly Row<Name>[];
}

/** What a constant of the game sets. */
export function numberIn(constant: number): number {
  return rowIn(table('xtcs_206'), constant).num;
}

/** What a constant of the game lists. */
export function goodsIn(constant: number): readonly Goods[] {
  return (table('xtcs_206')[constant]?.other ?? []) as readonly Goods[];
}

/** Those that belong to a period. */
export function rowsIn<Row extends { readonly qs: number }>(period: number, rows: readonly Row[]): Row[] {
  return rows.filter(({ qs }) => qs === period);
}
