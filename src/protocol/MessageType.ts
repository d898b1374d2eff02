/*
 * Turns messages into protobuf bytes and back, led by a table of fields. The constructor works out
 * each field's tag once; encode then walks the fields in the table's order, while decode goes by
 * whatever tags arrive. Since a MessageType is itself a Kind, it can be the kind of a field in
 * another message: read and write handle the length that goes before a nested message, and share
 * the rest with decode and encode.
 */
import { Reader, Writer } from 'protobufjs/minimal';
import type { Field, Kind } from './fields';

export type Fields = Readonly<Record<string, Field>>;

type Value<F extends Field> = F['repeated'] extends true
  ? NonNullable<F['kind']['missing']>[]
  : F['kind']['missing'];

export type Message<F extends Fields> = { [Name in keyof F]: Value<F[Name]> };

/** What senders give for a message: any of its fields, at every depth. */
export type Values<T> = T extends readonly (infer Item)[]
  ? readonly Values<Item>[]
  : T extends object
    ? { readonly [Name in keyof T]?: Values<T[Name]> }
    : T;

interface NamedField extends Field {
  readonly name: string;
  readonly tag: number;
}

type ByName = Record<string, unknown>;

/** The wire type of what begins with its length. */
const WITH_LENGTH = 2;

/** Makes, encodes and decodes the messages of one table of fields. */
export class MessageType<T extends object = object> implements Kind<T | null> {
  readonly wireType = WITH_LENGTH;
  readonly missing = null;

  #Message = class {};
  #fields: readonly NamedField[];
  #byTag: ReadonlyMap<number, NamedField>;
  /** Lists of numbers, by the tag under which servers may send them in one piece. */
  #packed: ReadonlyMap<number, NamedField>;

  constructor(
    readonly name: string,
    fields: Fields,
    readonly answers?: readonly string[],
  ) {
    // Logs show it.
    Object.defineProperty(this.#Message, 'name', { value: name });
    this.#fields = Object.entries(fields).map(([name, field]) => {
      // The id sits above the three bits of the wire type: a number with id 4 gets 4 << 3 | 0 =
      // 32. A list of such numbers sent in one piece arrives under 34 instead.
      return { ...field, name, tag: (field.id << 3) | field.kind.wireType };
    });
    this.#byTag = new Map(this.#fields.map((field) => [field.tag, field]));
    const numbers = this.#fields.filter(({ kind, repeated }) => repeated && kind.wireType !== WITH_LENGTH);
    this.#packed = new Map(numbers.map((field) => [(field.id << 3) | WITH_LENGTH, field]));
  }

  create(values: Partial<T> = {}): T {
    const message = new this.#Message() as ByName;
    for (const { name, kind, repeated } of this.#fields) {
      // Each message needs new arrays of its own, as decode pushes into them.
      message[name] = (values as ByName)[name] ?? (repeated ? [] : kind.missing);
    }
    return message as T;
  }

  is(value: unknown): value is T {
    return value instanceof this.#Message;
  }

  encode(values?: Values<T>): Uint8Array {
    const writer = new Writer();
    this.#writeFields(writer, values ?? {});
    return writer.finish();
  }

  decode(bytes: Uint8Array): T {
    const reader = new Reader(bytes);
    const message = this.create() as ByName;
    while (reader.pos < reader.len) {
      const tag = reader.tag();
      // Neither lookup finds a tag that the table lacks; its value is then skipped by wire type,
      // so that reading goes on at the next tag.
      const field = this.#byTag.get(tag);
      const packed = this.#packed.get(tag);
      if (packed) readPacked(reader, packed.kind, message[packed.name] as unknown[]);
      else if (!field) reader.skipType(tag & 7, 0, tag >>> 3);
      else if (field.repeated) (message[field.name] as unknown[]).push(field.kind.read(reader));
      else message[field.name] = field.kind.read(reader);
    }
    return message as T;
  }

  read(reader: Reader): T {
    return this.decode(reader.bytes());
  }

  write(writer: Writer, value: T): void {
    writer.fork();
    this.#writeFields(writer, value);
    writer.ldelim();
  }

  #writeFields(writer: Writer, values: object): void {
    for (const { name, tag, kind, repeated } of this.#fields) {
      const value = (values as ByName)[name];
      // Zeros and empty strings are still written; only absent values are left out.
      if (value === undefined || value === null) continue;
      for (const item of repeated ? (value as object[]) : [value]) kind.write(writer.uint32(tag), item);
    }
  }
}

function readPacked(reader: Reader, kind: Kind<unknown>, list: unknown[]): void {
  // The operands must stay in this order: the length is read first, and pos then points past it. A
  // length of 3 read at pos 5 moves pos to 6, so the list ends at 9.
  const end = reader.uint32() + reader.pos;
  while (reader.pos < end) list.push(kind.read(reader));
}
