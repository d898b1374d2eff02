/*
 * Drives Race without any view: racers get plain speeds, frames run in a loop, and places and
 * positions are checked. Screen height comes in through the extra callback, fixed in some tests
 * and switched in mid-race in the last.
 */
import { expect, test } from 'vitest';
import { Random } from '@/layer/Random';
import { Race, type Racer } from './Race';

const racer = (speed: number, index: number): Racer => {
  return { index, speed, model: '', pic: '', curVal: 0 };
};

/** Runs to the end, and tells the player's place. */
function run([own, ...others]: readonly [number, ...number[]], extra = 0): number {
  // Race takes the first racer as the player's own; the indexes must differ, since finishers are
  // told apart by them.
  const race = new Race(
    [racer(own, 1), ...others.map((speed, index) => racer(speed, index + 2))],
    () => extra,
  );
  while (!race.isOver) race.run();
  return race.place;
}

test('the fastest creature wins', () => {
  expect([run([5, 4, 3]), run([4, 5, 3]), run([2.5, 5, 5])]).toEqual([1, 2, 3]);
});

test.each([0, 50, 69, 70, 280, 500])(
  'on a screen taller by %d the player finishes before it ends',
  (extra) => {
    for (const speed of [2, 2.5, 3.43, 7.15]) expect(run([speed, 8, 1], extra)).toBe(2);
  },
);

test('chance decides between two that finish together', () => {
  Random.gInst().seed(1);
  // Equal speeds of 3 reach 6048 in the same frame, the 2016th, and the shuffle there puts either
  // first.
  const places = Array.from({ length: 40 }, () => run([3, 3, 2]));
  expect(new Set(places)).toEqual(new Set([1, 2]));
});

test.each([
  [0, 280],
  [280, 0],
])('in a window that turns from %d to %d the player stays in sight up to the finish', (before, after) => {
  // At speed 5 these frames begin at 5000, 5800 and 6000, on both sides of 5560, where the track
  // stops for an extra of 280.
  for (const turn of [1000, 1160, 1200]) {
    let extra = before;
    const own = racer(5, 1);
    const race = new Race([own], () => extra);
    for (let frame = 0; !race.isOver; frame++) {
      if (frame === turn) extra = after;
      race.run();
      expect(race.yOf(own)).toBeGreaterThan(-extra);
      expect(race.trackY).toBeLessThanOrEqual(-extra);
    }
    expect(race.place).toBe(1);
  }
});
