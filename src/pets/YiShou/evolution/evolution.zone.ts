import type { Player } from '@zone/Player';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { SC_774 } from '@/battle/BuZhen/BuZhen.messages';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import type { GeneralStrut } from '@/protocol/structs';
import { CS_545, SC_546, SC_10000 } from '../YiShou.messages';
import { forOwn, introduce, tellStrength } from '../YiShou.zone';

export default (zone: Zone): void => {
  zone.on(CS_545, forOwn(evolve));
};

/** The pet keeps its stars and its id, and with it whatever it wears, is linked to and takes part in. */
function evolve(player: Player, pet: GeneralStrut): void {
  const row = allRows('ysjh_209').find(({ old_hero }) => old_hero === pet.gid);
  if (!row || !player.charge(row.cost)) return;
  pet.gid = row.new_hero;
  tellStrength(player, [pet]);
  introduce(player, [pet]);
  player.send(SC_10000, { generalBagData: [pet] });
  if (pet.formState) player.send(SC_774, formationOf(player, BuzhenType.MainStory));
  player.send(SC_546, { newGuid: pet.guid });
}
