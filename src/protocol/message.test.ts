/*
 * Checks message types by encoding and decoding one sample type that uses each kind of field, and
 * by feeding it hand-written bytes. In those bytes a field's key is its number times 8 plus the
 * wire type.
 */
import { Writer } from 'protobufjs/minimal';
import { expect, it } from 'vitest';
import { bool, int, one, repeated, text } from './fields';
import { ItemStruct } from './ItemStruct';
import { message } from './message';

const Sample = message('ContentStrut', {
  id: int(1),
  name: text(2),
  full: bool(3),
  best: one(4, ItemStruct),
  items: repeated(5, ItemStruct),
  ids: repeated(16, int),
});
/**
 * Decoding fills in a default for a field that did not arrive, so expectations are laid over this
 * object.
 */
const EMPTY = { id: 0, name: '', full: false, best: null, items: [], ids: [] };

it.each([
  ['nothing', {}],
  ['a system id beyond 32 bits', { id: 10800000010 }],
  ['the largest whole number', { id: Number.MAX_SAFE_INTEGER }],
  ['negative numbers', { id: -1, ids: [-10800000010, 0, 7] }],
  ['texts of any script', { name: '异兽 🐉' }],
  [
    'structures',
    { full: true, best: { type: 1, configId: 2, num: 3 }, items: [{ type: 4, configId: 0, num: 5 }] },
  ],
])('carries %s', (_, values) => {
  expect(Sample.decode(Sample.encode(values))).toEqual({ ...EMPTY, ...values });
});

it('encodes neither absent values nor keys that are no field', () => {
  const values = { id: undefined, best: null, actId: 5 };
  expect(Sample.encode(values)).toHaveLength(0);
});

it('skips fields that it does not know, by their wire type', () => {
  // The keys are fields 10 to 13 with wire types 0, 1, 2 and 5. Each has to be skipped by its own
  // size, or the known field 1 at the end would be misread.
  const body = new Writer().uint32(0x50).int64(300).uint32(0x59).double(1).uint32(0x62).string('new');
  body.uint32(0x6d).float(1).uint32(0x08).int64(7);
  expect(Sample.decode(body.finish())).toEqual({ ...EMPTY, id: 7 });
});

it('reads numbers that come packed into one field, among others that do not', () => {
  const body = new Writer().uint32(0x80).int64(5);
  // 0x82 is field 16 as one length-delimited run, while 0x80 above is the same field as a single
  // number. Both add to one list in the order of arrival.
  body.uint32(0x82).fork().int64(300).int64(-1).ldelim();
  expect(Sample.decode(body.uint32(0x08).int64(7).finish())).toEqual({ ...EMPTY, id: 7, ids: [5, 300, -1] });
});

// In the third case 0x22 opens field 4 with a length of 1, which holds the key 0x08 but not its
// value. In the last, 0x0f is field 1 with wire type 7.
it.each([
  ['ends within a number', [0x08, 0x80]],
  ['ends within a text', [0x12, 5, 65]],
  ['has a structure whose fields overrun it', [0x22, 1, 0x08, 1]],
  ['has a field without a number', [0x00, 1]],
  ['has an unknown wire type', [0x0f]],
])('refuses a body that %s', (_, bytes) => {
  expect(() => Sample.decode(Uint8Array.from(bytes))).toThrow();
});

it('tells a structure from the triple of a table', () => {
  const received = Sample.decode(Sample.encode({ items: [{ num: 1 }] })).items[0];
  const made = ItemStruct.create({ type: 1, configId: 2, num: 3 });
  expect([received, made, [1, 2, 3], null].map((entry) => ItemStruct.is(entry))).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

it('refuses a second message of one name and a second field of one number', () => {
  // Importing ItemStruct has already registered that name, so defining it again throws.
  expect(() => message('ItemStruct', {})).toThrow('ItemStruct');
  expect(() => message('NpcStruct', { a: int(1), b: text(1) })).toThrow('NpcStruct');
});
