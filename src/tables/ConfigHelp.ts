import { Singleton } from '@/layer/run';
import { attrCfg2List, attrCombin, getAddAttr, getCfgAttr } from './attributeLists';
import { decodeTable } from './decodeTable';
import type { RawTable } from './RawTable';
import type { Table } from './Tables';

/** Decodes tables when they are first read, and looks for rows and sums in them. */
export class ConfigHelp extends Singleton {
  static readonly getCfgAttr = getCfgAttr;
  static readonly attrCfg2List = attrCfg2List;
  static readonly getAddAttr = getAddAttr;
  static readonly attrCombin = attrCombin;

  /** The tables that are not decoded yet; null before the first load. */
  dataLib: Map<string, RawTable> | null = null;
  #configDic = new Map<string, Table>();
  /** Tables never change, and listing a long one takes longer than to look through it. */
  #rows = new WeakMap<object, readonly object[]>();

  decodeConfig(name: string): Table | null {
    if (!this.dataLib) return null;
    const known = this.#configDic.get(name);
    if (known) return known;
    const raw = this.dataLib.get(name);
    if (!raw) {
      console.error('配置不存在:', name);
      return null;
    }
    const table = decodeTable(raw);
    this.#configDic.set(name, table);
    this.dataLib.delete(name);
    return table;
  }

  /** The rows whose columns are strictly equal to all the values given. */
  static fetchKvs<T extends object>(
    table: Readonly<Record<string, T>> | null | undefined,
    conditions: Partial<T> = {},
  ): T[] {
    const wanted = Object.entries(conditions);
    return ConfigHelp.gInst()
      .#rowsOf(table ?? {})
      .filter((row) => wanted.every(([column, value]) => row[column as keyof T] === value));
  }

  #rowsOf<T extends object>(table: Readonly<Record<string, T>>): readonly T[] {
    const rows = (this.#rows.get(table) as readonly T[] | undefined) ?? Object.values(table);
    this.#rows.set(table, rows);
    return rows;
  }
}
