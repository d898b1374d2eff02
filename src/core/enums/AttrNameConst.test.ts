/*
 * Checks how attributes are shown, summed and scaled, against a table of just two rows.
 */
import { beforeEach, expect, it } from 'vitest';
import { dropRun } from '@/layer/run';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { AttrNameConst } from './AttrNameConst';

beforeEach(() => {
  dropRun();
  const sx_005 = [
    { id: AttrNameConst.hp_max, name: '生命', type: 1 },
    { id: AttrNameConst.hp_per, name: '生命加成', type: 2 },
  ];
  Config.init(mergeRows([{ sx_005 }]));
});

// Type 2 counts in hundredths of a percent, so 250 is 2.5%, and a missing value is shown as zero.
it.each([
  [AttrNameConst.hp_per, 250, '2.5%'],
  [AttrNameConst.hp_per, undefined, '0%'],
  [AttrNameConst.hp_max, 250, '250'],
  [AttrNameConst.hp_max, 0, '0'],
])('shows attribute %i with value %s as %s', (id, value, text) => {
  expect(AttrNameConst.getValByType(id, value)).toBe(text);
});

it('sums attributes by ascending id, and scales a list in place', () => {
  const list: [number, number][] = [
    [102, 5],
    [101, 3],
    [102, 7],
  ];
  // The list itself comes back doubled, so 102 then sums to 10 + 14 = 24.
  expect(AttrNameConst.getAttrByBs(list, 2)).toBe(list);
  expect(AttrNameConst.getSortAttr(list)).toEqual([
    [101, 6],
    [102, 24],
  ]);
});
