import { ConfigHelp } from './ConfigHelp';
import type { RawTables } from './RawTable';
import type { Table } from './Tables';
import { TABLE_NAMES, type TableName } from './tableNames';

export type { Row } from './Tables';

type Accessors = { readonly [Name in TableName]: Table<Name> };

/**
 * Every game table under its name, decoded when it is first read. Null as long as no tables are loaded, which
 * only what runs before the login has to mind.
 */
export const Config = {
  init(dataLib: RawTables): void {
    ConfigHelp.gInst().dataLib = new Map(Object.entries(dataLib));
  },
} as { init(dataLib: RawTables): void } & Accessors;

for (const name of TABLE_NAMES) {
  Object.defineProperty(Config, name, { get: () => ConfigHelp.gInst().decodeConfig(name) });
}
