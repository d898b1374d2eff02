import { expect, test } from 'vitest';
import { ownTeam } from '@/battle/Fight/Fight.zone';
import { contestantsOf } from '../arenas/contestants';
import { startZone } from '../startZone';
import { matchesFor } from './matchesFor';

test.each([8_000, 200_000, 5_000_000])('with a power of %i one meets weaker and stronger rivals', (power) => {
  const zone = startZone();
  const player = zone.addPlayer('梅', 1);
  player.role.totalStrendth = power;
  const rivals = matchesFor(player, contestantsOf(zone), 9);
  const shares = rivals.map(({ role }) => role.totalStrendth / power);
  const [weakest = 0, strongest = 0] = [shares[0], shares.at(-1)];
  expect([weakest > 0.7, weakest < 1, strongest > 1, strongest < 1.4]).toEqual([true, true, true, true]);
  // Their pets are as strong as they are said to be: power is a tenth of the life, and as much again and more.
  const lives = rivals.map((rival) => ownTeam(rival).warriors.reduce((sum, { life }) => sum + life, 0));
  const unfit = lives.filter((life, index) => Math.abs(life / power / (shares[index] ?? 0) - 2.7) > 0.8);
  expect(unfit).toEqual([]);
});
