import { ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { SC_774 } from '@/battle/BuZhen/BuZhen.messages';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { showGains } from '@/player/Bag/Bag.zone';
import type { GeneralStrut } from '@/protocol/structs';
import { rowIn } from '@/tables/rowIn';
import { returnsOf } from '../../FuSangShu/FuSangShu.zone';
import { CS_545, SC_546, SC_10000 } from '../YiShou.messages';
import { addPets, forOwn, introduce, tellStrength } from '../YiShou.zone';

export default (zone: Zone): void => {
  zone.on(CS_545, forOwn(evolve));
};

/**
 * The pet keeps its id, and with it whatever it wears, is linked to and takes part in. It begins with the first stars
 * of its new kind, and what the others have cost comes back.
 */
function evolve(player: Player, pet: GeneralStrut): void {
  const row = allRows('ysjh_209').find(({ old_hero }) => old_hero === pet.gid);
  if (!row || !player.charge(row.cost)) return;
  const { pets, items } = returnsOf(pet, pet.level);
  const { ID: gid, star } = rowIn(table('yishou_209'), row.new_hero);
  Object.assign(pet, { gid, star, godLevel: [], potencyList: [] });
  tellStrength(player, [pet, ...addPets(player, pets)]);
  player.grant(items);
  showGains(player, [...pets.map((one) => [ITEM, one.gid, 1] as const), ...items], false);
  introduce(player, [pet]);
  player.send(SC_10000, { generalBagData: [pet] });
  if (pet.formState) player.send(SC_774, formationOf(player, BuzhenType.MainStory));
  player.send(SC_546, { newGuid: pet.guid });
}
