import type { Task } from '@/core/coroutine/ZYRCoroutine';
import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { ZYRTypeCheck } from '@/core/coroutine/ZYRTypeCheck';
import type { Listener } from '@/layer/events/Emitter';

type Fields = Record<string, unknown>;

export function ZYRSingle<T extends object>(Class: new () => T): T {
  return ZYRRoot.I.Single(Class);
}

export function ZYRCallFunc(fn: Listener | null | undefined, target?: unknown, ...args: unknown[]): unknown {
  return fn?.apply(target, args);
}

/** Delegates to the task that a function gives. */
export function* ZYRCallGeneratorFunc<T>(
  // biome-ignore lint/suspicious/noExplicitAny: any function that gives a task
  fn: ((...args: any[]) => Task<T>) | null | undefined,
  target?: unknown,
  ...args: unknown[]
): Generator<unknown, T | undefined> {
  if (!fn) return undefined;
  const task = fn.apply(target, args);
  return yield* { [Symbol.iterator]: () => task };
}

export function ZYRCopyArray<T>(array: readonly T[]): T[] {
  return [...array];
}

export function ZYRCopyObj<T extends object>(source: T, destination: object = {}): T {
  return Object.assign(destination, source);
}

/** Copies lists and plain records with all they hold; anything else stays the same. */
export function ZYRCopyAny<T>(value: T): T;
export function ZYRCopyAny(value: unknown): unknown {
  if (Array.isArray(value)) return value.map((item) => ZYRCopyAny(item));
  return ZYRTypeCheck.isObject(value) ? mapFields(value, (field) => ZYRCopyAny(field)) : value;
}

/** Compares lists and plain records by what they hold. */
export function ZYREquals(a: unknown, b: unknown): boolean {
  if (typeof a !== typeof b) return false;
  if (Array.isArray(a) && Array.isArray(b)) {
    return a.length === b.length && a.every((item, index) => ZYREquals(item, b[index]));
  }
  if (ZYRTypeCheck.isObject(a) && ZYRTypeCheck.isObject(b)) {
    const keys = Object.keys(a);
    return (
      keys.length === Object.keys(b).length &&
      keys.every((key) => Object.hasOwn(b, key) && ZYREquals(a[key], b[key]))
    );
  }
  return a === b;
}

/** A new record with the fields of both. The second wins, but plain records in both are merged in turn. */
export function ZYRMergeObj(
  a: Fields | null | undefined,
  b: Fields | null | undefined,
): Fields | null | undefined {
  if (!a) return b;
  if (!b) return a;
  const merged = mapFields(b, (value, key) => {
    const former = Object.hasOwn(a, key) ? a[key] : undefined;
    return ZYRTypeCheck.isObject(former) && ZYRTypeCheck.isObject(value) ? ZYRMergeObj(former, value) : value;
  });
  return { ...a, ...merged };
}

function mapFields(record: Fields, change: (value: unknown, key: string) => unknown): Fields {
  return Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value, key)]));
}
