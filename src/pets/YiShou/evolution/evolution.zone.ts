import type { Player } from '@zone/Player';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { SC_774 } from '@/battle/BuZhen/BuZhen.messages';
import { formationOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import type { GeneralStrut } from '@/protocol/structs';
import type { Row } from '@/tables/Tables';
import { CS_545, SC_530, SC_546, SC_10000 } from '../YiShou.messages';
import { addPets, forOwn, petsOf, seatPets, tellStrength } from '../YiShou.zone';

export default (zone: Zone): void => {
  zone.on(CS_545, forOwn(evolve));
};

/** A new pet takes the place of the old one, which is gone: a second request finds nothing. */
function evolve(player: Player, old: GeneralStrut): void {
  const row = Object.values(table('ysjh_209')).find(({ old_hero }) => old_hero === old.gid);
  if (!row || !player.charge(row.cost)) return;
  const [pet] = addPets(player, [{ ...old, gid: row.new_hero, star: starOf(old, row), formState: 0 }]);
  if (!pet) return;
  player.send(SC_10000, { generalBagData: [pet, ...partnersOf(player, pet)] });
  if (old.formState) passSeat(player, old, pet);
  petsOf(player).delete(old.guid);
  player.send(SC_530, { deleteGuid: [old.guid] });
  if (old.formState) player.send(SC_774, formationOf(player, BuzhenType.MainStory));
  tellStrength(player, [pet]);
  player.send(SC_546, { newGuid: pet.guid });
}

/** The stars that the pet has gained come on top of the new kind's first ones. */
function starOf({ gid, star }: GeneralStrut, { new_hero }: Row<'ysjh_209'>): number {
  const [from, to] = [table('yishou_209')[gid], table('yishou_209')[new_hero]];
  return Math.min(to.max_star, to.star + star - from.star);
}

/** A link leads to the new pet from now on. */
function partnersOf(player: Player, pet: GeneralStrut): GeneralStrut[] {
  const partner = petsOf(player).get(pet.linkGuid);
  return partner ? [Object.assign(partner, { linkGuid: pet.guid })] : [];
}

function passSeat(player: Player, from: GeneralStrut, to: GeneralStrut): void {
  const others = [...petsOf(player).values()].filter((pet) => pet !== from && pet.formState);
  const seats = others.map(({ guid, formState }) => [guid, formState] as const);
  seatPets(player, new Map([...seats, [to.guid, from.formState]]));
}
