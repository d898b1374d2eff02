/*
 * Checks the rules of the towers that are easy to get wrong at their edges: which floors are
 * offered, when a tower opens, when a step can be claimed and how many gifts are listed. A new
 * game is started before each test, so what one test puts into the store is not meant to reach the
 * next.
 */
import { startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import { PrizeState } from '@/ui/widgets/items/PrizeState';
import { shownPrizes } from '@/ui/widgets/items/shownPrizes';
import { daysUntilOpen } from './daysUntilOpen';
import { LvoryTower } from './SiXiangTa.messages';
import { type FloorGift, SiXiangTaVo } from './SiXiangTaVo';
import { FLOORS } from './towers';

const TIGER = 2;
/**
 * Months count from 0, so the first 2 is March; the division turns milliseconds into seconds.
 */
const MONDAY = Date.UTC(2026, 2, 2, 4) / 1000;

beforeEach(async () => {
  await startGame();
});

const store = () => SiXiangTaVo.gInst();

test.each([
  [0, [1, 2, 1]],
  [1, [2, 3, 2]],
  [FLOORS - 1, [FLOORS - 1, FLOORS, FLOORS]],
  [FLOORS, [FLOORS - 1, FLOORS, FLOORS]],
])('after floor %i the two next ones are shown', (chapter, shown) => {
  // With chapter 0 the && passes on 0, the id of a tower where nothing is cleared; chapter 1 gives
  // 200001.
  store().setTower(LvoryTower.create({ type: TIGER, floorId: chapter && 200_000 + chapter }));
  expect(store().getChallengeId(TIGER)).toEqual(shown.map((one) => 200_000 + one));
});

test('a tower that opens on Mondays and Thursdays says when', () => {
  const days = Array.from({ length: 7 }, (_, day) => {
    ServerTime.gInst().serverTime = MONDAY + day * DAY;
    return daysUntilOpen([1, 4]);
  });
  // On Tuesday, Monday is 6 days off and Thursday 2, so 2 is expected.
  expect(days).toEqual([0, 2, 1, 0, 3, 2, 1]);
});

test.each([
  [20, 30, 30, ClaimState.Ready],
  [30, 30, 30, ClaimState.Taken],
  [undefined, 30, 30, ClaimState.Ready],
  [20, 29, 30, ClaimState.Idle],
])('a step of the pass, claimed up to %s, after %i of %i gazes', (claimed, count, need, state) => {
  expect(store().getZLLingquState(claimed, count, need)).toBe(state);
});

// The first row expects 3 ready gifts and 10 of the 25 ahead, 13 in all; the second expects all
// 11.
test.each([
  [3, 25, 4, 13],
  [2, 5, 4, 11],
])('of %i gifts to claim, %i ahead and %i claimed %i are shown', (ready, ahead, claimed, count) => {
  const { Ready, Open, Taken } = PrizeState;
  const states = [...Array(ready).fill(Ready), ...Array(ahead).fill(Open), ...Array(claimed).fill(Taken)];
  const gifts = states.map((state, index) => ({ ID: index, state }) as FloorGift);
  expect(shownPrizes(gifts)).toEqual(gifts.slice(0, count));
});
