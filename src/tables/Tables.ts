import type { TableName } from './tableNames';

/** Lists may nest: rewards, costs, ranges, attributes. */
export type Cell = number | string | readonly Cell[];

/**
 * The types of rows. A feature adds the columns that it reads, in its own `.tables.ts`:
 *
 *     declare module '@/tables/Tables' {
 *       interface Tables { daoju_201: daoju_201 }
 *       interface daoju_201 { readonly icon: string }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface Tables {}

/** A row of a table; one that nobody has typed is a record of cells. */
export type Row<Name extends string = string> = Name extends keyof Tables
  ? Tables[Name]
  : Readonly<Record<string, Cell>>;

/** Rows by id. Whole numbers come first, in ascending order. */
export type Table<Name extends string = string> = Readonly<Record<number | string, Row<Name>>>;

/**
 * Rows that a feature gives to tables. A row begins with its id and leaves out what is empty; a column is there
 * once any row has it.
 */
export type TableRows = { readonly [Name in TableName]?: readonly Given<Row<Name>>[] };

type Given<Row> = { readonly [Column in keyof Row]?: Row[Column] | WrittenList<Row[Column]> };
/** Lists may be written as JSON. */
type WrittenList<Value> = [Extract<Value, readonly unknown[]>] extends [never] ? never : string;
