import { decodeTable } from '@/tables/decodeTable';
import { mergeRows } from '@/tables/mergeRows';
import type { Table, TableRows } from '@/tables/Tables';
import type { TableName } from '@/tables/tableNames';

const givers = import.meta.glob<TableRows>('/src/**/*.tables.ts', { eager: true, import: 'default' });
const merged = mergeRows(Object.values(givers));
const decoded = new Map<string, Table>();

/** A game table, for what the zone decides by it. */
export function table<Name extends TableName>(name: Name): Table<Name> {
  const known = decoded.get(name) ?? decodeTable(merged[name] ?? { key: [], data: [] });
  decoded.set(name, known);
  return known as Table<Name>;
}
