/*
 * Asks for the shares of an amount hit by hit and compares the whole list, so rounding, a heavier
 * last hit, a single hit and frame type 0 are covered.
 */
import { expect, test } from 'vitest';
import { EFrameType } from './FightConst';
import { shareOf } from './shareOf';

const { almost, maxLast } = EFrameType;

test.each([
  [-1000, 3, almost, 0, [-333, -333, -334]],
  [1000, 3, maxLast, 50, [250, 250, 500]],
  [-1000, 1, maxLast, 50, [-1000]],
  [1000, 2, 0, 0, [0, 0]],
])('%i over %i hits', (amount, frame_count, frame_type, frame_param, shares) => {
  const split = { frame_count, frame_type, frame_param };
  expect(shares.map((_, index) => shareOf(amount, index + 1, split))).toEqual(shares);
});
