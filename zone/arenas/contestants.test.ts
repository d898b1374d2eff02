/*
 * Puts a newcomer into a fresh zone and asks four modes whom they would match him with. Each
 * answer is reduced to a list of strengths, so that one rule can judge them all.
 */
import { expect, test } from 'vitest';
import { rivalOf } from '@/arenas/DianFengDuiJue/ladder.zone';
import { seatsIn } from '@/arenas/SanHuang/seats.zone';
import { offerTo } from '@/arenas/TiandiBang/ladder.zone';
import { opponentsOf } from '@/arenas/XiuLuoZhanChang/places.zone';
import { startZone } from '../startZone';
import { TestClient } from '../TestClient';

test('in every arena a newcomer finds somebody whom he can beat', () => {
  const zone = startZone();
  const { player } = TestClient.withRole(zone, '梅');
  const powers = {
    arena: offerTo(player).map(({ strength }) => strength),
    duel: [rivalOf(player)?.role.totalStrendth],
    battlefield: opponentsOf(player).map(({ playerData }) => playerData.fight),
    seats: seatsIn(zone).map(({ holder }) => holder.role.totalStrendth),
  };
  // A missing strength counts as Infinity and so never as beatable. A newcomer of strength 1000
  // needs a rival below 900.
  const hopeless = Object.entries(powers).filter(
    ([, rivals]) => !rivals.some((power = Infinity) => power < 0.9 * player.role.totalStrendth),
  );
  expect(hopeless).toEqual([]);
});
