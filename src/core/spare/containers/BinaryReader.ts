/*
 * Decodes what Binary writes, letting each tag choose how to read on. Every read advances one
 * shared offset through `#take`, so nested values continue where the last one ended. This module
 * and Binary import each other, which works because they use each other only inside methods.
 */
import { Binary } from './Binary';

export enum Tag {
  Null,
  Number,
  Text,
  Boolean,
  List,
  Record,
}

/** Reads one value after the other and throws where the bytes end too soon. */
export class BinaryReader {
  #view: DataView;

  constructor(
    private readonly bytes: Uint8Array,
    public offset: number,
  ) {
    // The view covers just the given part of its buffer, so offsets also fit a subarray.
    this.#view = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  }

  read(): unknown {
    const tag = this.#view.getUint8(this.#take(1));
    switch (tag) {
      case Tag.Null:
        return null;
      case Tag.Number:
        return this.#view.getFloat64(this.#take(8), true);
      case Tag.Text:
        return this.#text();
      case Tag.Boolean:
        return this.#view.getUint8(this.#take(1)) === 1;
      case Tag.List:
        return this.#times(() => this.read());
      case Tag.Record:
        // The key must be read before its value. `fromEntries` makes even `__proto__` an ordinary
        // own field.
        return Object.fromEntries(this.#times(() => [this.#text(), this.read()]));
      default:
        throw new Error(`未知的类型: ${tag}`);
    }
  }

  #take(size: number): number {
    const start = this.offset;
    this.offset += size;
    if (this.offset > this.bytes.length) throw new RangeError('The bytes end too soon');
    return start;
  }

  #count(): number {
    return this.#view.getUint32(this.#take(4), true);
  }

  #text(): string {
    const size = this.#count();
    const start = this.#take(size);
    return Binary.utf8ArrayToString(this.bytes.subarray(start, start + size));
  }

  #times<T>(read: () => T): T[] {
    const items: T[] = [];
    for (let left = this.#count(); left > 0; left--) items.push(read());
    return items;
  }
}
