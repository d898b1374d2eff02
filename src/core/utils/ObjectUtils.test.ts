/*
 * Checks the numbering of objects, deep copies, and how changes are found and applied under loose
 * equality.
 */
import { expect, test } from 'vitest';
import { ObjectUtils } from './ObjectUtils';

test('an object keeps its number, which is no field of it', () => {
  const [a, b] = [{}, {}];
  const number = ObjectUtils.getObjectUniqueId(a);
  expect(ObjectUtils.getObjectUniqueId(b)).not.toBe(number);
  expect(ObjectUtils.getObjectUniqueId(a)).toBe(number);
  expect(Reflect.ownKeys(a)).toEqual([]);
});

test('a clone shares nothing with its source and has its inherited fields', () => {
  // The level sits on the prototype, where for...in reaches it and Object.keys would not.
  const message = Object.assign(Object.create({ level: 1 }), { list: [1, [{ id: 2 }]], none: null });
  const role = ObjectUtils.clone<Record<string, unknown>>(message, { own: true });
  message.list[1][0].id = 3;
  expect(role).toEqual({ own: true, level: 1, list: [1, [{ id: 2 }]], none: null });
});

test('changes are taken over and told', () => {
  // A property defined this way is read-only, so setting it fails and does not count as a change.
  // The text '1' loosely equals 1, so `a` stays a number.
  const target = Object.defineProperty({ a: 1, b: 2 }, 'fixed', { value: 1 });
  expect(ObjectUtils.modifyObject(target, { a: '1', fixed: 2 })).toBe(false);
  expect(ObjectUtils.modifyObject(target, { b: 3 })).toBe(true);
  expect(target).toEqual({ a: 1, b: 3 });
  expect(ObjectUtils.modifyObject(null, {})).toBe(false);
});

// In the second case both sides have one key and reading the absent one gives undefined too; only
// the check for an own key tells them apart.
test.each([
  [{ a: 1 }, { a: '1' }, true],
  [{ a: undefined }, { b: undefined }, false],
  [{ a: 1 }, null, false],
])('%o is the same as %o: %s', (a, b, same) => {
  expect(ObjectUtils.isSame(a, b)).toBe(same);
});

test('a list follows its rows', () => {
  class Item {
    id = 0;
  }
  const first = new Item();
  const list = [first];
  const rows = [[5], [6]];
  expect(ObjectUtils.updateList(list, rows, Item, ['id'])).toBe(true);
  expect(list).toEqual([{ id: 5 }, { id: 6 }]);
  // An existing item is filled in place, so references to it stay valid.
  expect(list[0]).toBe(first);
  expect(ObjectUtils.updateList(list, rows, Item, ['id'])).toBe(false);
  // The remaining row is unchanged; the shorter length alone counts as the change.
  expect(ObjectUtils.updateList(list, [[5]], Item, ['id'])).toBe(true);
  expect(list).toHaveLength(1);
});
