export class ObjectHelper {
  /** A record's own field, made first from a copy of the inherited one where it is missing. */
  static getObjectProp(record: Record<string, unknown>, name: string): unknown {
    if (!Object.hasOwn(record, name)) {
      const value = { ...(record[name] as object | undefined) };
      Object.defineProperty(record, name, { value, writable: true, enumerable: true, configurable: true });
    }
    return record[name];
  }
}
