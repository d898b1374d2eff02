const HEADER_BYTES = 4;
const HIGHEST_NUMBER = 0x7fff;
/** The length is told in two bytes. */
export const MOST_BYTES = 0xffff;

/** A message on the wire: the frame's whole length and the message's number, 16 bits each, then the body. */
export function frame(id: number, body: Uint8Array): Uint8Array {
  if (id > HIGHEST_NUMBER) throw new RangeError(`No message has a number as high as ${id}`);
  const length = HEADER_BYTES + body.length;
  if (length > MOST_BYTES) throw new RangeError(`Message ${id} is too long for a frame: ${length} bytes`);
  const bytes = new Uint8Array(length);
  const header = new DataView(bytes.buffer);
  header.setUint16(0, length);
  header.setInt16(2, id);
  bytes.set(body, HEADER_BYTES);
  return bytes;
}

/** The body is all that follows the header, whatever length the frame states. */
export function unframe(bytes: Uint8Array): { id: number; body: Uint8Array } {
  const header = new DataView(bytes.buffer, bytes.byteOffset, bytes.byteLength);
  return { id: header.getInt16(2), body: bytes.subarray(HEADER_BYTES) };
}
