import type { Cell } from './Tables';

/** A table as it travels: the names of the columns once, then every row as a list. The first cell is its id. */
export interface RawTable {
  readonly key: readonly string[];
  readonly data: readonly (readonly Cell[])[];
}

/** What a file holds. */
export type RawTables = Readonly<Record<string, RawTable>>;
