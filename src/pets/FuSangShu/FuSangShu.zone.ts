/*
 * Answers the hub's requests on the server's side: smelting, raising stars, dismissing,
 * decomposing and re-cultivating, plus the choice to dismiss pets as they hatch. Each handler
 * checks the request first and changes the player's goods or pets afterwards, so that a refused
 * request leaves them as they were. The answer goes out last, once goods and pets have changed.
 * keepHatched and returnsOf are exported for use elsewhere and share the same tables and limits.
 */
import { gather, ITEM, times } from '@zone/goods';
import type { Player } from '@zone/Player';
import { Refusal } from '@zone/Refusal';
import { playerState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { Constant as FuHuaConstant } from '@/draws/FuHua/constants';
import { award } from '@/player/Bag/Bag.zone';
import { takePieces } from '@/player/Equip/Equip.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GeneralStrut } from '@/protocol/structs';
import { rowIn } from '@/tables/rowIn';
import { withRows } from '@/tables/withRows';
import { PetCost } from '../YiShou/PetCost';
import { CS_519, SC_520, SC_10000 } from '../YiShou/YiShou.messages';
import {
  addPets,
  costSince,
  forOwn,
  keptOf,
  kindOf,
  mayGive,
  petsOf,
  removePets,
  tellStrength,
} from '../YiShou/YiShou.zone';
import { Constant } from './constants';
import {
  CS_363,
  CS_1371,
  CS_1373,
  CS_1375,
  CS_1379,
  SC_1372,
  SC_1374,
  SC_1376,
  SC_1378,
  SC_1380,
} from './FuSangShu.messages';

const PET_IN_USE = 101304;
const NO_PET = 101305;
const NO_PIECE = 101306;
const RAISED_FROM = 4;

/**
 * The text of this refusal has a {0}, so refuse must be given a name to put there.
 */
declare module '@zone/Refusal' {
  interface Places {
    [PET_IN_USE]: [pet: string];
  }
}

/**
 * Kept for each player, with the choice off at first; 1 means on.
 */
const hub = playerState(() => ({ dismissesHatched: 0 }));

export default (zone: Zone): void => {
  // The client learns the stored choice on entering, before it asks for anything.
  zone.onEnter((player) => player.send(SC_1378, { state: hub(player).dismissesHatched }));
  zone.on(CS_1375, (player, { state }) => {
    hub(player).dismissesHatched = Number(state > 0);
    player.send(SC_1376, { result: 1 });
  });
  zone.on(CS_363, smelt);
  zone.on(CS_1371, raiseStars);
  zone.on(CS_1373, dismiss);
  zone.on(CS_1379, decompose);
  zone.on(CS_519, forOwn(recultivate));
};

function smelt(player: Player, { equipIdList }: Of<typeof CS_363>): void {
  if (!equipIdList.length) {
    player.refuse(NO_PIECE);
    return;
  }
  // The pieces are taken first, and what they give follows from the kinds that come back: the
  // kind's row names its tier, and the tier's row the goods.
  const kinds = takePieces(player, equipIdList);
  const gains = kinds.flatMap(
    (kind) => rowIn(table('zbpztz_208'), rowIn(table('equip_208'), kind).tz).ronglian,
  );
  if (gains.length) award(player, gains);
  player.send(NProtoNum.SC_364);
}

/**
 * All groups succeed or none does. Every check comes before the first star is raised, since
 * nothing here could be undone.
 */
function raiseStars(player: Player, { generalUpgrade }: Of<typeof CS_1371>): void {
  // A guid that the player does not own drops out, and the Set merges one named twice; in both
  // cases fewer mains than groups remain and the request is refused. Two groups with the same main
  // give 1 against 2.
  const mains = generalUpgrade.flatMap(({ guid }) => petsOf(player).get(guid) ?? []);
  const given = generalUpgrade.flatMap(({ lossList }) => lossList.flatMap(({ guid }) => guid));
  // A pet cannot be raised in one group and used up in another.
  const isGiven = mains.some(({ guid }) => given.includes(guid));
  const areMains = new Set(mains).size === generalUpgrade.length;
  if (
    isGiven ||
    !areMains ||
    !generalUpgrade.every((one) => isGroup(player, one)) ||
    !mayGive(player, given)
  ) {
    refuseUse(player, given);
    return;
  }
  // Raised before the answer, which sends these same objects with their new stars.
  for (const pet of mains) pet.star++;
  removePets(player, given);
  player.send(SC_1372, { upgradeResult: mains });
  tellStrength(player, mains);
}

function refuseUse(player: Player, pets: readonly number[]): void {
  // Names a pet that is in use if there is one; for other reasons the general refusal must do.
  const kept = keptOf(player, pets);
  if (kept) player.refuse(PET_IN_USE, kindOf(kept).name);
  else player.refuse(Refusal.Failed);
}

function isGroup(player: Player, { guid, lossList }: Of<typeof CS_1371>['generalUpgrade'][number]): boolean {
  // Turns the guids into pets, with the main one in a list of its own. Unknown guids vanish and a
  // missing list counts as empty, so the lengths checked below fail.
  const [main, kin = [], camp = []] = [[guid], ...lossList.map((loss) => loss.guid)].map((ids) =>
    ids.flatMap((id) => petsOf(player).get(id) ?? []),
  );
  const [pet] = main ?? [];
  return (
    pet !== undefined &&
    [pet, ...kin, ...camp].every(({ star }) => star === RAISED_FROM) &&
    kin.length === 2 &&
    kin.every(({ gid }) => gid === pet.gid) &&
    camp.length === 5 &&
    camp.every((other) => kindOf(other).zhenying === kindOf(pet).zhenying)
  );
}

function dismiss(player: Player, { guidList }: Of<typeof CS_1373>): void {
  if (!guidList.length) {
    player.refuse(NO_PET);
    return;
  }
  const most = numberIn(Constant.MostStars);
  // For an unknown guid the stars become NaN, which is never greater, so turning it down is left
  // to mayGive.
  if (!mayGive(player, guidList) || guidList.some((id) => Number(petsOf(player).get(id)?.star) > most)) {
    refuseUse(player, guidList);
    return;
  }
  const each = goodsIn(FuHuaConstant.GainOfAPet);
  removePets(player, guidList);
  award(player, gather(guidList.flatMap(() => each)));
  player.send(SC_1374, {});
}

/** Dismisses pets of few stars as soon as they hatch, if the player wishes it, and gives the other kinds. */
export function keepHatched(player: Player, kinds: readonly number[]): readonly number[] {
  if (!hub(player).dismissesHatched) return kinds;
  const most = numberIn(Constant.MostStars);
  // Judged by the stars in the kind's row, as there is no pet yet. A kind that hatched twice
  // stands in the list twice and is paid for twice.
  const released = kinds.filter((kind) => rowIn(table('yishou_209'), kind).star <= most);
  award(
    player,
    released.flatMap(() => goodsIn(FuHuaConstant.GainOfAPet)),
    false,
  );
  return kinds.filter((kind) => !released.includes(kind));
}

function decompose(player: Player, { sysType, itemStruct }: Of<typeof CS_1379>): void {
  // Entries without a row are missing from the result, which the comparison of lengths below
  // notices.
  const given = withRows(itemStruct, table('fbspfj_250'), ({ configId }) => configId);
  const isAllowed = given.every(([{ num }, { sxxt }]) => sxxt === sysType && num > 0);
  if (!isAllowed || given.length < itemStruct.length) return;
  // Charged before anything is given; if the player cannot pay, nothing follows.
  if (!player.charge(itemStruct.map(({ configId, num }) => [ITEM, configId, num]))) return;
  // The first entry of a reward is the one that counts, multiplied by the number given: 4 pieces
  // at 50 stones make 200.
  const gains = given.flatMap(([{ num }, { reward }]) => times(reward.slice(0, 1), num));
  if (gains.length) award(player, gains);
  player.send(SC_1380, {});
}

/** The pet falls back to the stars that nothing is given back for. */
function recultivate(player: Player, pet: GeneralStrut): void {
  // The table has 6, the fewest stars that can be re-cultivated, so 5 are kept.
  const kept = numberIn(Constant.FewestStars) - 1;
  if (pet.star <= kept) return;
  if (pet.linkGuid) {
    refuseUse(player, [pet.guid]);
    return;
  }
  if (!player.charge(goodsIn(Constant.TrainingPrice))) return;
  // The level stays unless it is above what the kept stars allow.
  const level = Math.min(pet.level, rowIn(table('ysstar_209'), kept).level_max);
  // Must come before the reset below, which wipes the stars, steps and level that the refund is
  // reckoned from.
  const { pets, items } = returnsOf(pet, level);
  Object.assign(pet, { star: kept, level, godLevel: [], potencyList: [] });
  const returned = addPets(player, pets);
  player.grant(items);
  tellStrength(player, [pet, ...returned]);
  player.send(SC_10000, { generalBagData: [pet] });
  player.send(SC_520, {
    itemStruct: items.map(([type, configId, num]) => ({ type, configId, num })),
    gid: pets.map(({ gid }) => gid),
  });
}

/** What its stars have cost, the immortal steps towards the next one, and the levels above the one that it keeps. */
export function returnsOf(pet: GeneralStrut, level: number) {
  // A pet of 15 stars that has taken step 2 looks up row 1602. The star's own row already holds
  // the sum of all before.
  const steps = pet.godLevel.map((step) => rowIn(table('ysxj_209'), 100 * (pet.star + 1) + step));
  const rows = [rowIn(table('ysstar_209'), pet.star), ...steps];
  const pets = rows
    .flatMap(({ return_hero }) => return_hero)
    .flatMap(([cost, star, count]) =>
      Array.from({ length: count }, () => ({ gid: kindFor(pet, cost), star, level: 1 })),
    );
  // Compares the pet with a copy at the lower level, so the pet itself stays untouched here.
  const levels = costSince(pet, { ...pet, level });
  const items = gather([...rows.flatMap(({ return_item }) => return_item), ...levels]);
  return { pets, items: items.filter(([, , count]) => count) };
}

/** Of the same kind, or the first that there is of its camp. */
function kindFor(pet: GeneralStrut, cost: PetCost): number {
  // The first row of the camp in the table's order decides, so the same cost gives back the same
  // kind every time, not the kinds that were really used up.
  const { zhenying: camp } = kindOf(pet);
  const kinds = allRows('yishou_209');
  return cost === PetCost.SameKind
    ? pet.gid
    : (kinds.find(({ zhenying }) => zhenying === camp)?.ID ?? pet.gid);
}
