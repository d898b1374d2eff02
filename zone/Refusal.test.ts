/*
 * Holds the keys of `Places` against the table's texts: `Record` makes the compiler demand each
 * key, the test compares the rows.
 */
import { expect, test } from 'vitest';
import type { Places } from './Refusal';
import { allRows } from './tables';

test('the compiler knows every text with a place to fill', () => {
  const known: Record<keyof Places, true> = { 5: true, 9: true, 21501: true, 53501: true, 101304: true };
  const texts = allRows('ztm_007').filter(({ wz }) => /{\d}/.test(wz));
  expect(texts.map(({ id }) => String(id)).sort()).toEqual(Object.keys(known).sort());
});
