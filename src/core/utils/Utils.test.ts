/*
 * Checks that a parameter is replaced in its place or added at the end, and which texts count as
 * JSON.
 */
import { expect, test } from 'vitest';
import { Utils } from './Utils';

test.each([
  ['a/b?x=1', 'timeStamp', 5, 'a/b?x=1&timeStamp=5'],
  ['a/b?x=1&y=2', 'x', 2, 'a/b?x=2&y=2'],
  ['a/b', 'x', 1, 'a/b?x=1'],
  ['a/b?flag', '__proto__', 1, 'a/b?flag&__proto__=1'],
])('%s with %s = %i', (address, name, value, expected) => {
  expect(Utils.addUrlParam(address, name, value)).toBe(expected);
});

test('what is JSON', () => {
  expect(['{"a":1}', 'null', '', '{a'].map(Utils.isJsonString)).toEqual([true, true, false, false]);
});
