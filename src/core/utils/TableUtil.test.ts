/*
 * Checks that rows are ordered by one or more keys, that the keys of an object stay while its rows
 * move, and that random whole numbers include both bounds.
 */
import { expect, test } from 'vitest';
import { Random } from '@/layer/Random';
import { type SortKey, TableUtil } from './TableUtil';

/**
 * A function, because sorting changes the rows. A text and a missing value stand among the
 * numbers.
 */
const rows = () => [
  { id: 1, lev: 3, open: true },
  { id: 2, lev: '7', open: false },
  { id: 3, lev: 3, open: false },
  { id: 4, lev: undefined, open: true },
];

test.each<[string, SortKey<'lev' | 'open'>[], number[]]>([
  ['largest first', [{ key: 'lev', asc: true }], [2, 1, 3, 4]],
  ['smallest first', [{ key: 'lev' }], [4, 1, 3, 2]],
  ['by the second key where the first is equal', [{ key: 'lev', asc: true }, { key: 'open' }], [2, 3, 1, 4]],
])('sorts %s', (_how, keys, ids) => {
  const sorted = TableUtil.sortByMap(rows(), keys);
  expect(sorted.map(({ id }) => id)).toEqual(ids);
  // The text '7' has become 7 and the missing level 0, which is why row 4 comes last when the
  // largest leads.
  expect(sorted.map(({ lev }) => typeof lev)).toEqual(Array(4).fill('number'));
});

test('an object of rows keeps its keys', () => {
  const sorted = TableUtil.sortByMap({ 1: { lev: 2 }, 2: { lev: 1 } }, [{ key: 'lev' }]);
  expect(sorted).toEqual({ 1: { lev: 1 }, 2: { lev: 2 } });
});

test('random whole numbers reach both ends', () => {
  Random.gInst().seed(1);
  const drawn = new Set(Array.from({ length: 100 }, () => TableUtil.randomRangeInt(1, 3)));
  expect([...drawn].sort()).toEqual([1, 2, 3]);
});
