/**
 * Computes MD5 over whole 64-byte blocks: the input is padded, then each block passes through 64
 * steps that stir a state of four 32-bit words. The steps are worked out once, when the module
 * loads, from four rounds of sixteen. Message words are read, and the length is written, with the
 * lowest byte first.
 */
const ROUNDS = [
  {
    shifts: [7, 12, 17, 22],
    word: (i: number) => i,
    mix: (b: number, c: number, d: number) => (b & c) | (~b & d),
  },
  {
    shifts: [5, 9, 14, 20],
    word: (i: number) => 5 * i + 1,
    mix: (b: number, c: number, d: number) => (d & b) | (~d & c),
  },
  {
    shifts: [4, 11, 16, 23],
    word: (i: number) => 3 * i + 5,
    mix: (b: number, c: number, d: number) => b ^ c ^ d,
  },
  {
    shifts: [6, 10, 15, 21],
    word: (i: number) => 7 * i,
    mix: (b: number, c: number, d: number) => c ^ (b | ~d),
  },
];
/**
 * Step 17 falls in the second round, as 17 >> 4 is 1: it shifts by 9 and reads word (5 * 17 + 1) %
 * 16 = 6.
 */
const STEPS = Array.from({ length: 64 }, (_, step) => {
  const { shifts, word, mix } = ROUNDS[step >> 4] as (typeof ROUNDS)[0];
  return {
    shift: shifts[step % 4] as number,
    word: word(step) % 16,
    mix,
    addend: Math.floor(Math.abs(Math.sin(step + 1)) * 2 ** 32),
  };
});

/** The MD5 digest, of a text's UTF-8 bytes, as 32 lower-case hexadecimal digits. */
export function md5(data: string | Uint8Array): string {
  const bytes = typeof data === 'string' ? new TextEncoder().encode(data) : data;
  const message = padded(bytes);
  const state = new Int32Array([0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476]);
  for (let block = 0; block < message.byteLength; block += 64) digest(state, message, block);
  return Array.from(new Uint8Array(state.buffer), (byte) => byte.toString(16).padStart(2, '0')).join('');
}

function padded(bytes: Uint8Array): DataView {
  // Leaves room for the 0x80 byte and the 8-byte length: 55 bytes fit in one block, 56 take two.
  const message = new Uint8Array((((bytes.length + 8) >> 6) + 1) << 6);
  message.set(bytes);
  message[bytes.length] = 0x80;
  const view = new DataView(message.buffer);
  view.setBigUint64(message.length - 8, BigInt(bytes.length) * 8n, true);
  return view;
}

function digest(state: Int32Array, message: DataView, block: number): void {
  let [a, b, c, d] = state as unknown as [number, number, number, number];
  for (const { shift, word, mix, addend } of STEPS) {
    const sum = (a + mix(b, c, d) + addend + message.getInt32(block + word * 4, true)) | 0;
    // The two shifts together rotate the sum to the left, so no bit is lost.
    [a, b, c, d] = [d, (b + ((sum << shift) | (sum >>> (32 - shift)))) | 0, b, c];
  }
  [a, b, c, d].forEach((value, index) => {
    // The typed array wraps the sum to 32 bits by itself.
    state[index] = (state[index] as number) + value;
  });
}
