/*
 * Checks that the helpers treat nested lists and plain records by content, that class names can be
 * stored, and what form ids have.
 */
import { expect, test } from 'vitest';
import { ZYRGuid } from '@/core/coroutine/ZYRGuid';
import { ZYRTypeCheck } from '@/core/coroutine/ZYRTypeCheck';
import { ZYRCopyAny, ZYREquals, ZYRMergeObj } from './ZYRUtils';

test('copies, comparisons and merges reach into lists and plain records, not into instances', () => {
  const instance = new Map();
  const source = { list: [{ a: 1 }], instance };
  const copy = ZYRCopyAny(source);
  expect(copy).toEqual(source);
  expect(copy.list[0]).not.toBe(source.list[0]);
  // A Map is no plain record, so both share the same one.
  expect(copy.instance).toBe(instance);
  expect([ZYREquals(source, copy), ZYREquals(source, { ...copy, list: [{ a: 2 }] })]).toEqual([true, false]);
  // Both have a record under a, so x survives while y comes from the second.
  expect(ZYRMergeObj({ a: { x: 1, y: 1 }, b: 1 }, { a: { y: 2 }, c: 3 })).toEqual({
    a: { x: 1, y: 2 },
    b: 1,
    c: 3,
  });
});

test('a stored name is the class own, not that of its heirs', () => {
  class Pet {}
  class Fox extends Pet {}
  ZYRTypeCheck.SetTypeName(Pet, 'pet');
  // Fox inherits the statics of Pet, yet falls back to its own class name.
  expect([ZYRTypeCheck.GetTypeName(Pet), ZYRTypeCheck.GetTypeName(Fox)]).toEqual(['pet', 'Fox']);
  expect(ZYRTypeCheck.GetClassName(new Pet())).toBe('pet');
  expect(Object.keys(new Pet())).toEqual([]);
  expect(() => ZYRTypeCheck.GetTypeName(class {})).toThrow('value cannot be null!');
});

test('ids are 32 hexadecimal digits', () => {
  expect(ZYRGuid.GuidStr()).toMatch(/^[0-9a-f]{32}$/);
});
