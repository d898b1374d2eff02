/*
 * Checks, with one seed for each kind, that made-up teams have six different pets and differ
 * little in power at the same level.
 */
import { expect, test } from 'vitest';
import { KINDS } from '@/pets/YiShou/kinds';
import { madeUpPower, madeUpTeam } from './madeUpTeam';

test('no kind comes twice in a made-up team', () => {
  const sizes = KINDS.map((_, seed) => new Set(madeUpTeam(seed, 50).map(({ general }) => general)).size);
  // Equal only if each seed gave six kinds.
  expect(new Set(sizes)).toEqual(new Set([6]));
});

test.each([3, 12, 40])('whoever waits at level %i is about as strong', (level) => {
  const powers = KINDS.map((_, seed) => madeUpPower({ seed, level }));
  expect(Math.min(...powers) / Math.max(...powers)).toBeGreaterThan(0.85);
});
