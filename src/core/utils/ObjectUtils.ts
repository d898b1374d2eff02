import { Singleton } from '@/layer/run';

type Fields = Record<string, unknown>;

/** Numbers for objects, kept apart from them so that no copy or listing shows one. */
class Identities extends Singleton {
  #numbers = new WeakMap<object, number>();
  #last = 0;

  of(object: object): number {
    let number = this.#numbers.get(object);
    if (number === undefined) {
      number = ++this.#last;
      this.#numbers.set(object, number);
    }
    return number;
  }
}

export class ObjectUtils {
  /** The same number for the same object throughout the run, and never another's. */
  static getObjectUniqueId(object?: object | null): number {
    return Identities.gInst().of(object ?? ObjectUtils);
  }

  /** Copies deeply, inherited fields too, into the target. Classes are not kept. */
  static clone<T extends object>(source: object, target: T = {} as T): T {
    // Defaults that a message inherits are fields as well.
    for (const key in source) (target as Fields)[key] = copy((source as Fields)[key]);
    return target;
  }

  /** Takes over what differs, and tells whether anything did. */
  static modifyObject(target: object | null | undefined, source: object | null | undefined): boolean {
    if (!target || !source) return false;
    let changed = false;
    for (const [key, value] of Object.entries(source)) {
      if (!looselyEqual((target as Fields)[key], value)) changed = Reflect.set(target, key, value) || changed;
    }
    return changed;
  }

  /** Whether two values, or all their fields, are loosely equal. */
  static isSame(a: unknown, b: unknown): boolean {
    if (looselyEqual(a, b)) return true;
    if (!isObject(a) || !isObject(b)) return false;
    const keys = Object.keys(a);
    return (
      keys.length === Object.keys(b).length &&
      keys.every((key) => Object.hasOwn(b, key) && looselyEqual(a[key], b[key]))
    );
  }

  /**
   * Brings a list of objects in line with rows, and tells whether anything changed. With a class, a row is a
   * list of values for the fields named.
   */
  static updateList(
    list: object[],
    rows: readonly object[],
    Class?: new () => object,
    fieldNames: readonly string[] = [],
  ): boolean {
    let changed = list.length !== rows.length;
    for (const [index, row] of rows.entries()) {
      list[index] ??= Class ? new Class() : [];
      const fields = Class ? pair(fieldNames, row as unknown[]) : row;
      changed = ObjectUtils.modifyObject(list[index], fields) || changed;
    }
    list.length = rows.length;
    return changed;
  }
}

function copy(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(copy);
  return isObject(value) ? ObjectUtils.clone(value) : value;
}

function pair(names: readonly string[], values: readonly unknown[]): object {
  return Object.fromEntries(names.map((name, index) => [name, values[index]]));
}

function isObject(value: unknown): value is Fields {
  return typeof value === 'object' && value !== null;
}

function looselyEqual(a: unknown, b: unknown): boolean {
  // biome-ignore lint/suspicious/noDoubleEquals: servers send numbers as texts now and then
  return a == b;
}
