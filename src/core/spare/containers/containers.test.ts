/*
 * Checks the containers through their public methods. The binary cases pin exact bytes, the way
 * back and the refusals; the lists share one scenario, so that single and double links must behave
 * alike.
 */
import { expect, test } from 'vitest';
import { Binary } from './Binary';
import { Dictionary } from './Dictionary';
import { DoublyLinkedList } from './DoublyLinkedList';
import { LinkedList } from './LinkedList';
import { ObjectHelper } from './ObjectHelper';
import { Stack } from './Stack';

// For 'ab' that is the text tag 2, the length 2 in four bytes with the lowest first, then both
// letters.
test.each([
  [null, [0]],
  [true, [3, 1]],
  ['ab', [2, 2, 0, 0, 0, 97, 98]],
  [[], [4, 0, 0, 0, 0]],
])('the bytes of %o', (value, bytes) => {
  expect([...Binary.toBinary(value)]).toEqual(bytes);
});

test('a value comes back as it went, also from within a larger buffer', () => {
  // The computed key makes `__proto__` an own field; written plainly it would set the prototype.
  const value = { 名: '灵兽🐉', list: [1.5, [false, null]], ['__proto__']: { a: -1 } };
  const bytes = Binary.toBinary(value);
  const larger = new Uint8Array(bytes.length + 6);
  // Three bytes lie before the value and three after it, so reading has to respect where the
  // subarray begins.
  larger.set(bytes, 3);
  const read = Binary.toJson(larger.subarray(3));
  expect(read).toEqual(value);
  expect(Object.getPrototypeOf(read)).toBe(Object.prototype);
});

// In turn: no bytes, an unknown tag, a text that claims nine bytes but has one, and a list whose
// item has an unknown tag.
test.each([[[]], [[9, 1]], [[2, 9, 0, 0, 0, 97]], [[4, 1, 0, 0, 0, 7]]])(
  'other bytes stay: %o',
  (numbers) => {
    const bytes = Uint8Array.from(numbers);
    expect(Binary.toJson(bytes)).toBe(bytes);
  },
);

test('what has no place in the format is refused', () => {
  expect(() => Binary.toBinary({ a: undefined })).toThrow('不支持的类型: undefined');
});

test.each([
  ['single', new LinkedList<string>()],
  ['double', new DoublyLinkedList<string>()],
])('a list of %s links keeps its order through changes at every place', (_links, list) => {
  for (const element of 'bdf') list.push(element);
  // Index 4 is right for 'e' because 'a' and 'c' are already in; 9 lies beyond the six elements.
  const inserted = [list.insert('a', 0), list.insert('c', 2), list.insert('e', 4), list.insert('x', 9)];
  expect(inserted).toEqual([true, true, true, false]);
  expect(String(list)).toBe('a,b,c,d,e,f');
  expect([list.removeAt(0), list.remove('d'), list.removeAt(3)]).toEqual(['a', 'd', 'f']);
  // Pushing after the last element was removed shows that the end was moved back.
  list.push('g');
  expect([String(list), list.getElementAt(3)?.element, list.indexOf('x')]).toEqual(['b,c,e,g', 'g', -1]);
});

test('a stack gives the last first', () => {
  const stack = new Stack<number>();
  for (const number of [1, 2, 3]) stack.push(number);
  expect([stack.pop(), stack.peek(), stack.size()]).toEqual([3, 2, 2]);
});

test('a dictionary is sorted and cleaned by its values', () => {
  const dictionary = new Dictionary<string, number | null>();
  for (const [key, value] of Object.entries({ a: 3, none: null, b: 1, zero: 0 })) dictionary.set(key, value);
  // Null and 0 both go, which leaves 3 and 1.
  dictionary.cleanNull();
  expect([dictionary.keys, dictionary.length]).toEqual([['a', 'b'], 2]);
  dictionary.sort((a, b) => Number(a) - Number(b));
  expect([dictionary.shift(), dictionary.keys]).toEqual([1, ['a']]);
});

test('an inherited field is copied before it is changed', () => {
  const parent = { skills: { a: 1 } };
  const child = Object.create(parent);
  Object.assign(ObjectHelper.getObjectProp(child, 'skills') as object, { a: 2 });
  // Read through `child`, this name gives the parent, so the change lands in an own copy.
  Object.assign(ObjectHelper.getObjectProp(child, '__proto__') as object, { polluted: true });
  expect([parent.skills.a, child.skills.a, Reflect.get({}, 'polluted')]).toEqual([1, 2, undefined]);
});
