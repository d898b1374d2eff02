import { configure, type Reader, util, type Writer } from 'protobufjs/minimal';

// Ids beyond 32 bits arrive as plain numbers, not as records of two halves.
Object.assign(util, { Long: null });
configure();

/** How values of one type travel. */
export interface Kind<T> {
  readonly wireType: number;
  /** What a decoded message holds in place of a value that was not sent. */
  readonly missing: T;
  read(reader: Reader): T;
  write(writer: Writer, value: NonNullable<T>): void;
}

export interface Field<T = unknown, Repeated extends boolean = boolean> {
  readonly id: number;
  readonly kind: Kind<T>;
  readonly repeated: Repeated;
}

export function one<T>(id: number, kind: Kind<T>): Field<T, false> {
  return { id, kind, repeated: false };
}

export function repeated<T>(id: number, kind: Kind<T>): Field<T, true> {
  return { id, kind, repeated: true };
}

/** A scalar kind makes its single fields itself: `level: int(3)`. */
interface Scalar<T> extends Kind<T> {
  (id: number): Field<T, false>;
}

function scalar<T>(kind: Kind<T>): Scalar<T> {
  return Object.assign((id: number) => one(id, kind), kind);
}

export const int = scalar<number>({
  wireType: 0,
  missing: 0,
  read: (reader) => Number(reader.int64()),
  write: (writer, value) => writer.int64(value),
});

export const bool = scalar<boolean>({
  wireType: 0,
  missing: false,
  read: (reader) => reader.bool(),
  write: (writer, value) => writer.bool(value),
});

export const text = scalar<string>({
  wireType: 2,
  missing: '',
  read: (reader) => reader.string(),
  write: (writer, value) => writer.string(value),
});
