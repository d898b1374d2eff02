import { Writer } from 'protobufjs/minimal';

/** What a request says whose fields, from the first one on, are these numbers. */
export function bodyOf(fields: readonly number[]): Uint8Array {
  const writer = new Writer();
  for (const [index, value] of fields.entries()) writer.uint32((index + 1) << 3).int64(value);
  return writer.finish();
}
