/*
 * Checks that messages without fields encode to nothing and skip a field they do not know, and
 * that a number without a message throws.
 */
import { expect, it } from 'vitest';
import { messageOf } from './catalogue';
import { NProtoNum } from './NProtoNum';

it('finds the message of a frame by direction and number', () => {
  expect(messageOf('CS', NProtoNum.CS_251).encode()).toHaveLength(0);
  expect(messageOf('SC', NProtoNum.SC_104).decode(Uint8Array.of(8, 1))).toEqual({});
  expect(messageOf('SC', NProtoNum.SC_23914).decode(Uint8Array.of(8, 1))).toEqual({});
  expect(() => messageOf('SC', NProtoNum.SC_23112)).toThrow('SC_23112');
});
