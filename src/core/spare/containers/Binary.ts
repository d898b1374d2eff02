/*
 * Turns plain values into tagged bytes and back. `toBinary` collects chunks through the recursive
 * `writeValue` and joins them once at the end, while reading is left to BinaryReader. Both sides
 * must agree on the layout: a tag byte, then the content, with a four-byte count ahead of texts,
 * lists and records. `toJson` reads a value twice, first to test the format and then for the
 * result.
 */
import { BinaryReader, Tag } from './BinaryReader';

/** Compact bytes for null, numbers, texts, booleans, lists and records. Every number is little-endian. */
export class Binary {
  static toBinary(value: unknown): Uint8Array {
    const chunks: Uint8Array[] = [];
    Binary.writeValue(value, chunks);
    const bytes = new Uint8Array(chunks.reduce((size, chunk) => size + chunk.length, 0));
    let offset = 0;
    for (const chunk of chunks) {
      bytes.set(chunk, offset);
      offset += chunk.length;
    }
    return bytes;
  }

  /** Gives bytes of another kind back as they are. */
  static toJson(data: Uint8Array | ArrayBuffer): unknown {
    const bytes = data instanceof ArrayBuffer ? new Uint8Array(data) : data;
    return Binary.isBinaryFormat(bytes) ? Binary.readValue(bytes) : data;
  }

  static isBinaryFormat(bytes: Uint8Array): boolean {
    // The format has no signature, so the test is a trial reading, and an error from it means no.
    try {
      return Binary.validateBinaryFormat(bytes) > 0;
    } catch {
      return false;
    }
  }

  /** The size of the value at an offset. */
  static validateBinaryFormat(bytes: Uint8Array, offset = 0): number {
    // A missing byte passes as 0 here; the reader then throws for it.
    if ((bytes[offset] ?? 0) > Tag.Record) throw new Error('无效的类型标记');
    return Binary.getNextOffset(bytes, offset);
  }

  static getNextOffset(bytes: Uint8Array, offset = 0): number {
    const reader = new BinaryReader(bytes, offset);
    reader.read();
    return reader.offset - offset;
  }

  static readValue(bytes: Uint8Array, offset = 0): unknown {
    return new BinaryReader(bytes, offset).read();
  }

  static writeValue(value: unknown, chunks: Uint8Array[]): void {
    // Null comes first because its `typeof` is 'object', and lists are told from records below for
    // the same reason.
    if (value === null) chunks.push(Uint8Array.of(Tag.Null));
    else if (typeof value === 'boolean') chunks.push(Uint8Array.of(Tag.Boolean, Number(value)));
    else if (typeof value === 'number') {
      chunks.push(Uint8Array.of(Tag.Number), new Uint8Array(Float64Array.of(value).buffer));
    } else if (typeof value === 'string') {
      chunks.push(Uint8Array.of(Tag.Text));
      writeText(value, chunks);
    } else if (Array.isArray(value)) {
      chunks.push(Uint8Array.of(Tag.List), count(value.length));
      for (const item of value) Binary.writeValue(item, chunks);
    } else if (typeof value === 'object') {
      const fields = Object.entries(value as object);
      chunks.push(Uint8Array.of(Tag.Record), count(fields.length));
      for (const [key, field] of fields) {
        // Keys carry no tag, since a record's reader expects a text there.
        writeText(key, chunks);
        Binary.writeValue(field, chunks);
      }
    } else throw new Error(`不支持的类型: ${typeof value}`);
  }

  static utf8ArrayToString(bytes: Uint8Array): string {
    // Without `ignoreBOM` the decoder would drop a leading byte order mark, and the text would
    // come back changed.
    return new TextDecoder('utf-8', { ignoreBOM: true }).decode(bytes);
  }

  static stringToUtf8Array(text: string): Uint8Array {
    return new TextEncoder().encode(text);
  }
}

function count(size: number): Uint8Array {
  return new Uint8Array(Uint32Array.of(size).buffer);
}

function writeText(text: string, chunks: Uint8Array[]): void {
  // The count is of bytes, not characters: '名' counts as 3.
  const bytes = Binary.stringToUtf8Array(text);
  chunks.push(count(bytes.length), bytes);
}
