import { Singleton } from '@/layer/run';
import { Config } from './Config';
import { ConfigHelp } from './ConfigHelp';
import type { RawTable } from './RawTable';
import type { Row, Table } from './Tables';
import { isTableName, type TableName } from './tableNames';

/** Asks tables by their names. What there is not gives undefined or an empty list. */
export class DBRecord extends Singleton {
  /** The rows of every table as they came. */
  readonly data = new Map<string, RawTable['data']>();

  static fetchId<Name extends TableName>(name: Name, id: number | string): Row<Name> | undefined {
    return DBRecord._getRes(name)?.[id];
  }

  static fetchKey<Name extends TableName, Column extends keyof Row<Name>>(
    name: Name,
    id: number | string,
    column: Column,
  ): Row<Name>[Column] | undefined {
    return DBRecord.fetchId(name, id)?.[column];
  }

  static fetchKvs<Name extends TableName>(name: Name, conditions?: Partial<Row<Name>>): Row<Name>[] {
    return ConfigHelp.fetchKvs(DBRecord._getRes(name), conditions);
  }

  static fetchAll<Name extends TableName>(name: Name): Row<Name>[] {
    return DBRecord.fetchKvs(name);
  }

  /** Of rows numbered from 1, with a column that rises: the last one whose value is reached. */
  static fetchKvCfg<Name extends TableName>(
    name: Name,
    conditions: Partial<Row<Name>>,
  ): Row<Name> | undefined {
    const table = DBRecord._getRes(name);
    let passed = 0;
    for (const row of Object.values(table ?? {})) {
      for (const [column, limit] of Object.entries(conditions)) {
        const value = Number(row[column as keyof Row<Name>]);
        if (value > Number(limit)) return table?.[passed];
        if (value === Number(limit)) return row;
        passed++;
      }
    }
    return undefined;
  }

  /** The places of a table's rows as they came, as texts. */
  static fetchIds(name: TableName): string[] {
    return Object.keys(DBRecord.gInst().data.get(name) ?? []);
  }

  static _getRes<Name extends string>(name: Name): Table<Name> | undefined {
    return isTableName(name) ? ((Config[name] as Table<Name> | null) ?? undefined) : undefined;
  }
}
