import { type Goods, gather, ITEM } from '@zone/goods';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import type { GeneralStrut } from '@/protocol/structs';
import { PetCost } from '../YiShou/PetCost';
import { CS_519, SC_520, SC_10000 } from '../YiShou/YiShou.messages';
import { addPets, forOwn, tellStrength } from '../YiShou/YiShou.zone';
import { CS_1375, CS_1379, SC_1376, SC_1378, SC_1380 } from './FuSangShu.messages';

const PET_IN_USE = 101304;
const FIRST_STAR = 101003;
const PRICE = 101004;

const hub = playerState(() => ({ dismissesHatched: 0 }));

export default (zone: Zone): void => {
  zone.onEnter((player) => player.send(SC_1378, { state: hub(player).dismissesHatched }));
  zone.on(CS_1375, (player, { state }) => {
    hub(player).dismissesHatched = Number(state > 0);
    player.send(SC_1376, { result: 1 });
  });
  zone.on(CS_1379, decompose);
  zone.on(CS_519, forOwn(recultivate));
};

function decompose(player: Player, { sysType, itemStruct }: Of<typeof CS_1379>): void {
  const given = itemStruct.map(({ configId, num }) => ({ row: table('fbspfj_250')[configId], num }));
  if (!given.every(({ row, num }) => row?.sxxt === sysType && num > 0)) return;
  if (!player.charge(itemStruct.map(({ configId, num }) => [ITEM, configId, num]))) return;
  const gains = given.flatMap(({ row, num }) =>
    row.reward.slice(0, 1).map(([type, id, each]) => [type, id, each * num] as const),
  );
  if (gains.length) award(player, gains);
  player.send(SC_1380, {});
}

/** The pet falls back to the stars that nothing is given back for. */
function recultivate(player: Player, pet: GeneralStrut): void {
  const kept = table('xtcs_206')[FIRST_STAR].num - 1;
  if (pet.star <= kept) return;
  if (pet.linkGuid) {
    player.refuse(PET_IN_USE);
    return;
  }
  if (!player.charge(table('xtcs_206')[PRICE].other as readonly Goods[])) return;
  const { pets, items } = returnsOf(pet);
  const level = Math.min(pet.level, table('ysstar_209')[kept].level_max);
  Object.assign(pet, { star: kept, level, godLevel: [], potencyList: [] });
  addPets(player, pets);
  player.grant(items);
  tellStrength(player, [pet]);
  player.send(SC_10000, { generalBagData: [pet] });
  player.send(SC_520, {
    itemStruct: items.map(([type, configId, num]) => ({ type, configId, num })),
    gid: pets.map(({ gid }) => gid),
  });
}

/** What its stars have cost, and the immortal steps towards the next one. */
function returnsOf(pet: GeneralStrut) {
  const steps = pet.godLevel.map((step) => table('ysxj_209')[100 * (pet.star + 1) + step]);
  const rows = [table('ysstar_209')[pet.star], ...steps];
  const pets = rows
    .flatMap(({ return_hero }) => return_hero)
    .flatMap(([cost, star, count]) =>
      Array.from({ length: count }, () => ({ gid: kindFor(pet, cost), star, level: 1 })),
    );
  return { pets, items: gather(rows.flatMap(({ return_item }) => return_item)) };
}

/** Of the same kind, or the first that there is of its camp. */
function kindFor({ gid }: GeneralStrut, cost: PetCost): number {
  const camp = table('yishou_209')[gid].zhenying;
  const kinds = Object.values(table('yishou_209'));
  return cost === PetCost.SameKind ? gid : (kinds.find(({ zhenying }) => zhenying === camp)?.ID ?? gid);
}
