/*
 * Checks the arithmetic on attribute lists with small numbers.
 */
import { expect, it } from 'vitest';
import { attrCfg2List, attrCombin, getAddAttr, getCfgAttr } from './attributeLists';

it('reads lists of attributes, also those written as texts', () => {
  expect(getCfgAttr('[[101,5],[102,1],[101,7]]')).toEqual({ 101: 7, 102: 1 });
  // 5 * 1.5 is 7.5, which is rounded up to 8.
  expect(attrCfg2List('[[101,5]]', 1.5)).toEqual([[101, 8]]);
  expect(getAddAttr([[101, 5]], '[[101,12]]')).toEqual([[101, 7]]);
  expect(attrCombin([[[102, 5]], '[[101,3],[102,7]]', null, 4])).toEqual([
    [102, 12],
    [101, 3],
  ]);
});
