import { expect, it } from 'vitest';
import { messageOf } from './catalogue';
import { proto } from './message';
import { NProtoNum } from './NProtoNum';

it('finds the message of a frame by direction and number', () => {
  expect(messageOf('CS', NProtoNum.CS_251).encode()).toHaveLength(0);
  expect(messageOf('SC', NProtoNum.SC_104).decode(Uint8Array.of(8, 1))).toEqual({});
  expect(() => messageOf('SC', NProtoNum.SC_23112)).toThrow('SC_23112');
});

it('knows the number of every message that a feature defines', () => {
  import.meta.glob('/src/**/*.messages.ts', { eager: true });
  const messages = [...proto.keys()].filter((name) => /^(CS|SC)_/.test(name));
  expect(messages.filter((name) => !(name in NProtoNum))).toEqual([]);
});
