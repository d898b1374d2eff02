/*
 * Pins the header's byte order, the reading of a view into a larger buffer, and the refusals at
 * both ends.
 */
import { expect, it } from 'vitest';
import { frame, unframe } from './frame';
import { NProtoNum } from './NProtoNum';

it('puts length and number, the high byte first, before the body', () => {
  expect([...frame(NProtoNum.CS_31985, Uint8Array.of(8, 1, 9))]).toEqual([0, 7, 0x7c, 0xf1, 8, 1, 9]);
  expect([...frame(NProtoNum.CS_251, new Uint8Array())]).toEqual([0, 4, 0, 0xfb]);
});

it('takes all that follows the header as the body', () => {
  // The view starts at offset 1 of its buffer, so ignoring byteOffset would read 99 as part of the
  // header. The header states 5 bytes although 7 are there, and the body still gets all three.
  const received = Uint8Array.of(99, 0, 5, 0x7c, 0xf1, 8, 1, 9).subarray(1);
  const { id, body } = unframe(received);
  expect([id, ...body]).toEqual([31985, 8, 1, 9]);
});

it('refuses what is no frame or does not fit one', () => {
  expect(() => unframe(Uint8Array.of(0, 3, 1))).toThrow(RangeError);
  // With the 4 header bytes this makes 65536, one more than two bytes can tell.
  expect(() => frame(NProtoNum.CS_101, new Uint8Array(65532))).toThrow('101');
});
