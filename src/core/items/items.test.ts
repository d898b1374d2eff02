/*
 * Checks the values that items, equipment and main line progress derive from the tables. Each test
 * starts on a fresh run with the same few rows, in which chapter 1 has two stages and chapter 2
 * has one. The expected results depend on these rows and on ids that are left out of them on
 * purpose.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { dropRun } from '@/layer/run';
import { Config, type Row } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { EquipVo } from './EquipVo';
import { ItemVo } from './ItemVo';

beforeEach(() => {
  dropRun();
  Config.init(
    mergeRows([
      {
        daoju_201: [{ id: 5, name: '灵石', quality: 3 }],
        equip_208: [{ id: 9, color: 4, bw: 2, zl: 80, tz: 1 }],
        zbpztz_208: [
          { id: 1, biaoshi: 5 },
          { id: 2, biaoshi: 0 },
          { id: 3, biaoshi: 701 },
          { id: 4, biaoshi: 712 },
          { id: 5, biaoshi: 700 },
        ],
        zhuxian_601: [1001, 1002, 2001].map((id) => ({ id, chapter: Math.floor(id / 1000) })),
      },
    ]),
  );
});

test('an item without a row keeps its defaults and says so', () => {
  const errors = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(ItemVo.create(5, 0)).toMatchObject({ id: 5, count: 0, quality: 3 });
  expect(ItemVo.create(6)).toMatchObject({ id: undefined, count: 1, quality: 1 });
  expect(errors).toHaveBeenCalledWith('道具表找不到ID', 6);
});

// A strength of 0 in the record counts as not told, so the 80 of the row stands until 95 arrives.
test('a piece of equipment has the power that the server tells, else that of its row', () => {
  const equip = EquipVo.create(9);
  const record = { id: 1, configId: 9, state: 1, attr: [], strength: 0 };
  equip.parseCmd350(record);
  expect(equip.strength).toBe(80);
  equip.parseCmd350({ ...record, strength: 95 });
  expect(equip.strength).toBe(95);
});

// Above 600 the first digit is the picture and the rest the level, less one leading zero: 701
// gives 7 and 1, 712 gives 7 and 12, 700 gives 7 and 0.
test.each([
  [1, [true, '5', '']],
  [2, [false, '', '']],
  [3, [true, '7', '1']],
  [4, [true, '7', '12']],
  [5, [true, '7', '0']],
])('the corner mark of tier %i', (tz, mark) => {
  expect(new EquipVo().getJiaobiao({ tz } as Row<'equip_208'>)).toEqual(mark);
});

// After 1002 there is no 1003, so chapter 1 leads to 2 × 1000 + 1 = 2001. After 2001 neither 2002
// nor 3001 exists, and 2005 has no row to take a chapter from, so both stay.
test.each([
  { cleared: 0, next: 1001, endsChapter: false },
  { cleared: 1001, next: 1002, endsChapter: false },
  { cleared: 1002, next: 2001, endsChapter: true },
  { cleared: 2001, next: 2001, endsChapter: true },
  { cleared: 2005, next: 2005, endsChapter: true },
])('after stage $cleared comes $next', ({ cleared, next, endsChapter }) => {
  const progress = MainLineGuajiVo.gInst();
  progress.guajiinfo.insId = cleared;
  expect([progress.getNextGuankaId(), progress.isJunmzhangjie()]).toEqual([next, endsChapter]);
});
