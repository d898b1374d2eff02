/*
 * Checks at three stages of growth that the rivals picked for a player lie in a band around his
 * own power, and that this power foretells who wins. His pets are first set to the level and star
 * of the stage, then rivals are picked, and then the stated power of the contestants is held
 * against a sum worked out from their battle teams. Last come fights against the clearly weaker
 * and the clearly stronger.
 */
import { expect, test } from 'vitest';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { hasWon, ownTeam, recordMatch } from '@/battle/Fight/Fight.zone';
import { powerOf } from '@/pets/YiShou/growth';
import { petsOf, tellStrength } from '@/pets/YiShou/YiShou.zone';
import { contestantsOf } from '../arenas/contestants';
import type { Player } from '../Player';
import { startZone } from '../startZone';
import { TestClient } from '../TestClient';
import { matchesFor } from './matchesFor';

const ROUNDING = 10;

/** By the life, the attack and the two defences with which the pets fight. */
function powerInBattle(player: Player): number {
  const powers = ownTeam(player).warriors.map(({ life, attack, defence }) =>
    powerOf([life, attack, defence, defence]),
  );
  return powers.reduce((sum, power) => sum + power, 0);
}

test.each([
  ['a newcomer', 8, 2],
  ['who has played for weeks', 60, 4],
  ['who has played for months', 180, 10],
])('%s meets weaker and stronger rivals, and their power says who wins', (_, level, star) => {
  const zone = startZone();
  const { player } = TestClient.withRole(zone, '梅');
  for (const pet of petsOf(player).values()) Object.assign(pet, { level, star });
  // Has to follow the change of the pets, since matchesFor and shareOf both measure by
  // totalStrendth.
  tellStrength(player);
  const shareOf = (rival: Player) => rival.role.totalStrendth / player.role.totalStrendth;
  const beats = (rival: Player) => hasWon(recordMatch(player, rival, BuzhenType.MainStory));

  const rivals = matchesFor(player, contestantsOf(zone), 9);
  // Without rivals both shares fall back to 0, which fails the lower bounds.
  const [weakest = 0, strongest = 0] = [rivals[0], rivals.at(-1)].map((rival) => rival && shareOf(rival));
  expect([weakest > 0.7, weakest < 0.95, strongest > 1.1, strongest < 1.4]).toEqual([true, true, true, true]);

  // Read after matchesFor, so the rivals it has just trained are checked too.
  const all = contestantsOf(zone);
  expect(all.filter((rival) => Math.abs(powerInBattle(rival) - rival.role.totalStrendth) > ROUNDING)).toEqual(
    [],
  );
  const [weak, strong] = [all.filter((one) => shareOf(one) < 0.8), all.filter((one) => shareOf(one) > 1.4)];
  expect([weak.every(beats), strong.some(beats)]).toEqual([true, false]);
});
