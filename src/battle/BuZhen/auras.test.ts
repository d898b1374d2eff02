/*
 * Checks auraOf against a small table of four auras, from the strictest to the easiest, given out
 * of order so that the sorting counts.
 */
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { mergeRows } from '@/tables/mergeRows';
import { auraOf } from './auras';

const [SIX, FOUR_AND_TWO, THREE, TWO] = [1, 2, 3, 4];

beforeEach(() =>
  Config.init(
    mergeRows([
      {
        zhenying_603: [
          { id: TWO, sort: 4, condition: [[2]] },
          { id: SIX, sort: 1, condition: [[6]] },
          { id: FOUR_AND_TWO, sort: 2, condition: [[4, 2]] },
          { id: THREE, sort: 3, condition: [[3]] },
        ],
      },
    ]),
  ),
);

// Camp 5 holds the chaos pets. With { 3: 3, 4: 2, 5: 1 } camp 3 grows to 4, which meets [4, 2];
// with { 3: 2, 4: 3, 5: 1 } both camps have 3, so no 4 is met.
test.each([
  ['nobody', {}, 0],
  ['one pet', { 2: 1 }, 0],
  ['six of a camp', { 4: 6 }, SIX],
  ['four and two, in whatever order of camps', { 1: 2, 3: 4 }, FOUR_AND_TWO],
  ['four alone', { 3: 4, 4: 1 }, THREE],
  ['a chaos pet, which joins the first camp that has more pets than none', { 3: 2, 4: 3, 5: 1 }, THREE],
  ['a chaos pet that completes another camp', { 3: 3, 4: 2, 5: 1 }, FOUR_AND_TWO],
  ['chaos pets only, which count for the first camp', { 5: 2 }, TWO],
])('the aura of %s', (_, counts, aura) => {
  expect(auraOf(counts)).toBe(aura);
});
