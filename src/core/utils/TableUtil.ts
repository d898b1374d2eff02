import { MathUtils } from './MathUtils';

export interface SortKey<Key extends string = string> {
  readonly key: Key;
  /** Largest first, whatever the name says. */
  readonly asc?: boolean;
}

type Rows<T> = T[] | Record<number, T>;

export class TableUtil {
  /** Sorts in place by numeric fields, the first key counting most. The fields hold numbers afterwards. */
  static sortByMap<T extends object, R extends Rows<T>>(
    rows: R & Rows<T>,
    keys: readonly SortKey<keyof T & string>[],
  ): R {
    if (Array.isArray(rows)) rows.sort((a, b) => compare(a, b, keys));
    else {
      const first = 0 in rows ? 0 : 1;
      const sorted = TableUtil.sortByMap<T, T[]>(TableUtil.toArray<T>(rows), keys);
      Object.assign(rows, Object.fromEntries(sorted.map((row, index) => [first + index, row])));
    }
    return rows;
  }

  static toArray<T>(rows: Rows<T> = []): T[] {
    return Array.isArray(rows) ? rows : Object.values(rows);
  }

  /** From `a` up to, but without, `b` + 1. */
  static randomRange(a: number, b: number): number {
    return MathUtils.random(b + 1, a);
  }

  /** A whole number from `a` to `b`, both included. */
  static randomRangeInt(a: number, b: number): number {
    return Math.floor(TableUtil.randomRange(a, b));
  }
}

function compare(a: object, b: object, keys: readonly SortKey[]): number {
  for (const { key, asc } of keys) {
    const difference = toNumber(a, key) - toNumber(b, key);
    if (difference) return asc ? -difference : difference;
  }
  return 0;
}

function toNumber(row: object, key: string): number {
  const fields = row as Record<string, unknown>;
  const number = Number(fields[key]) || 0;
  fields[key] = number;
  return number;
}
