import { Writer } from 'protobufjs/minimal';

/** The body of a request whose fields are these numbers, from the first one on. */
export function bodyOf(fields: readonly number[]): Uint8Array {
  const writer = new Writer();
  for (const [index, value] of fields.entries()) writer.uint32((index + 1) << 3).int64(value);
  return writer.finish();
}
