/*
 * Registers how a player's value is found for power, level, the main line and the four camps. Each
 * function returns a value, or null where the player has nothing to rank by; camps also attach a
 * text that names the pet. Neighbours have no stage or pets looked up: theirs are derived from
 * level, id and made-up pets.
 */
import { madeUpPets } from '@zone/core/madeUpPets';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { usualPower } from '@/battle/BuZhen/usualAttributes';
import { KINDS } from '@/pets/YiShou/kinds';
import { petsOf } from '@/pets/YiShou/YiShou.zone';
import { rankBy } from './Rank.zone';
import { rankType } from './RankConst';

/** In the order of the camps, from the first one on. */
const CAMPS = [rankType.xuanYuan, rankType.jiuli, rankType.huangShou, rankType.guShen];

/** What everybody has from the start on: power, a level, pets, the main line. */
export default (zone: Zone): void => {
  rankBy(zone, rankType.zhanli, ({ role }) => (role.totalStrendth ? { value: role.totalStrendth } : null));
  rankBy(zone, rankType.lv, ({ role }) => ({ value: role.level }));
  rankBy(zone, rankType.adventrue, stageOf);
  // The camp number is index + 1, so the order of CAMPS decides whose pets count: jiuli at index 1
  // takes camp 2.
  CAMPS.forEach((type, index) => {
    rankBy(zone, type, (player) => strongestOf(player, index + 1));
  });
};

function stageOf(player: Player) {
  const { level, guanqia } = player.role;
  const stage = isNeighbour(player) ? allRows('zhuxian_601')[level] : table('zhuxian_601')[guanqia];
  return stage ? { value: stage.id } : null;
}

function strongestOf(player: Player, camp: number) {
  const kinds = KINDS.filter((kind) => kind.camp === camp).map(({ id }) => id);
  if (isNeighbour(player)) {
    // The remainder keeps the choice within the list and the same on each call: with 5 kinds, id
    // 13 gives index 3.
    const general = kinds[player.id % kinds.length];
    const [best] = madeUpPets(player);
    return { value: usualPower([{ ...best, general }]), attach: `${general}_0` };
  }
  const own = [...petsOf(player).values()].filter(({ gid }) => kinds.includes(gid));
  const best = own.sort((a, b) => b.strength - a.strength)[0];
  return best ? { value: best.strength, attach: `${best.gid}_${best.guid}` } : null;
}
