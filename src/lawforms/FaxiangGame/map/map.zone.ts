/*
 * Keeps the score of a round for each player: which spirits are left, and the level, experience
 * and points won so far. sendOut has to run first, since it resets the run and fills the map in
 * which take looks up each number. A spirit that is taken is answered with the whole run.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { rowIn } from '@/tables/rowIn';
import { CS_10473, CS_10475, type FightSpiritInfo, SC_10474, type WaveInfo } from '../FaxiangGame.messages';
import { makeWaves, SpiritType } from './waves';

const ENERGY = { exp: 10, point: 10 };
const OF_LEVEL = { exp: 30, point: 40 };

const runs = playerState(() => ({
  level: 1,
  exp: 0,
  point: 0,
  /** Those on the map, by their numbers. */
  spirits: new Map<number, FightSpiritInfo>(),
}));

export default (zone: Zone): void => {
  zone.on(CS_10473, (player, { spiritUid }) => take(player, spiritUid, SpiritType.Energy));
  zone.on(CS_10475, (player, { spiritUid }) => take(player, spiritUid, SpiritType.Monster));
};

/** The player begins on the map, where these will come. */
export function sendOut(player: Player): WaveInfo[] {
  const waves = makeWaves(allRows('slsc_618'));
  const spirits = waves.flatMap(({ fightSpiritInfo }) => fightSpiritInfo);
  Object.assign(runs(player), { level: 1, exp: 0, point: 0 });
  runs(player).spirits = new Map(spirits.map((spirit) => [spirit.spiritUid, spirit]));
  return waves;
}

/** Each of them once. */
function take(player: Player, uid: number, type: SpiritType): void {
  const run = runs(player);
  const spirit = run.spirits.get(uid);
  // Nothing is changed or sent when the number is unknown, already taken or of the other kind.
  if (spirit?.spiritType !== type) return;
  run.spirits.delete(uid);
  const { exp, point } = type === SpiritType.Energy ? ENERGY : OF_LEVEL;
  // A monster of level 3 gives 90 experience and 120 points; level 0 counts as 1.
  const times = Math.max(1, spirit.level);
  run.exp += times * exp;
  run.point += times * point;
  // One spirit can bring several levels: 200 experience at level 1 pays 60, then 120, and leaves
  // 20 at level 3.
  for (let needed = neededAt(run.level); needed && run.exp >= needed; needed = neededAt(run.level)) {
    run.exp -= needed;
    run.level++;
  }
  player.send(SC_10474, run);
}

/** For the next level; 0 at the top. */
const neededAt = (level: number) => rowIn(table('slsx_618'), level).jy;
