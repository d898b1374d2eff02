import { isMadeUp } from '@zone/arenas/contestants';
import { type Goods, gather, times } from '@zone/goods';
import { gainsOf } from '@zone/kit/strengthen';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { allRows, table } from '@zone/tables';
import { Turn, type Zone } from '@zone/Zone';
import { hundun_realm } from '@/core/enums/ComConst';
import { award } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { GeneralStrut } from '@/protocol/structs';
import { takeAllOff } from '@/spirits/YuanShen/slots.zone';
import type { AttributeList } from '@/tables/attributeLists';
import { JADE } from '@/tables/GoodsList';
import { inParts } from '@/tables/inParts';
import { rowIn } from '@/tables/rowIn';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { tellSkins } from '../YiShouSkin/YiShouSkin.zone';
import { Collected } from './Collected';
import { powerOf } from './growth';
import { kindCalled } from './kinds';
import { type OwnedPet, STARTING_PETS } from './startingPets';
import { CS_543, SC_500, SC_506, SC_508, SC_530, SC_540, SC_542, SC_544, SC_10000 } from './YiShou.messages';

type Growth = Pick<GeneralStrut, 'level' | 'stageLevel'>;

const FIRST_ID = 10_001;
const LEVELS_A_STEP = 40;
const WHOLE = 10_000;
/** A kind that others evolve into is stronger than they are, whatever it does in a team. */
const GAIN_OF_EVOLUTION = 1.25;
const MOST_TOLD = 150;
/** The percentage of an attribute has the attribute's id + 100. */
const PERCENTAGES = 100;
/** Attributes beyond life, attack and defence, of which stars give some: the first ones most. */
const SPECIALS = [205, 206, 207, 208, 209, 210, 211, 212, 401, 402, 215, 216, 217, 218, 403, 404];

/** What newcomers own, and of which kinds they have taken the pictorial's reward. */
const welcome = zoneState(() => ({ pets: STARTING_PETS, rewardsTaken: [] as readonly Beast[] }));

/** A player's pets, by their ids. */
export const petsOf = playerState(({ zone }) => new Map(welcome(zone).pets.map(startingPet)));

export const kindOf = ({ gid }: GeneralStrut) => rowIn(table('yishou_209'), gid);

/** Such a pet grows along with the one that it is linked to. */
export const isChaosPet = (pet: GeneralStrut): boolean => kindOf(pet).zhenying >= hundun_realm;

/** No id comes twice, also not that of a pet that is gone. */
const ids = playerState(({ zone }) => ({ latest: FIRST_ID + welcome(zone).pets.length - 1 }));

/** The levels that pets have had from the first: nobody has paid for them. */
export const levelsGiven = playerState(() => new Map<number, number>());

/** The kinds that a player has ever had, with their rewards in the pictorial. */
export const collected = playerState((player) => {
  const kinds = [...petsOf(player).values()].map(({ gid }) => gid);
  const taken = welcome(player.zone).rewardsTaken.map(kindCalled);
  return new Map(
    kinds.map((kind) => [kind, taken.includes(kind) ? Collected.RewardTaken : Collected.RewardWaits]),
  );
});

export default (zone: Zone): void => {
  // The role tells its power, which nobody has counted before the first visit.
  zone.onEnter((player) => {
    workOut(player, petsOf(player).values());
    player.role.totalStrendth = strengthOfTeam(player);
  }, Turn.World);
  zone.onEnter((player) => {
    tellSkins(player);
    for (const generalBagData of inParts(petsOf(player).values(), MOST_TOLD))
      player.send(SC_500, { generalBagData });
    const states = [...collected(player)].map(([gid, rewardState]) => ({ gid, rewardState }));
    player.send(SC_542, { manualRewardGid: states });
  });
  zone.on(CS_543, takeReward);
};

/** Lets newcomers of this zone begin with other pets. */
export function welcomeWith(zone: Zone, pets: readonly OwnedPet[], rewardsTaken: readonly Beast[]): void {
  Object.assign(welcome(zone), { pets, rewardsTaken });
}

function startingPet([beast, level, star, more]: OwnedPet, index: number) {
  const guid = FIRST_ID + index;
  return [
    guid,
    GeneralStrut.create({ guid, gid: kindCalled(beast), ...grownTo(level), star, ...more }),
  ] as const;
}

const grownTo = (level: number): Growth => ({ level, stageLevel: Math.floor((level - 1) / LEVELS_A_STEP) });

/** Gives a player one new pet for each kind named. */
export function grantPets(player: Player, kinds: readonly number[], level = 1): void {
  const fields = kinds.map((gid) => ({ gid, ...grownTo(level), star: table('yishou_209')[gid]?.star }));
  tellStrength(player, addPets(player, fields));
}

/** The pets get ids of their own. */
export function addPets(player: Player, fields: readonly Partial<GeneralStrut>[]): GeneralStrut[] {
  const pets = petsOf(player);
  const added = fields.map((own) => {
    const guid = ++ids(player).latest;
    const pet = GeneralStrut.create({ ...own, guid });
    pets.set(guid, pet);
    levelsGiven(player).set(guid, pet.level);
    return pet;
  });
  introduce(player, added);
  return added;
}

/** Tells of pets that are new, or of another kind than before. */
export function introduce(player: Player, pets: readonly GeneralStrut[]): void {
  for (const pet of pets) {
    if (!collected(player).has(pet.gid)) collected(player).set(pet.gid, Collected.RewardWaits);
  }
  workOut(player, pets);
  const news = pets.map(({ star: starLevel, ...pet }) => ({ ...pet, starLevel }));
  for (const generalUpdateInfo of inParts(news, MOST_TOLD)) player.send(SC_508, { generalUpdateInfo });
}

/** Nobody loses a pet that is locked, linked or seated, nor one pet twice. */
export function mayGive(player: Player, ids: readonly number[]): boolean {
  const areOwned = ids.every((id) => petsOf(player).has(id));
  return new Set(ids).size === ids.length && areOwned && !keptOf(player, ids);
}

/** The first of the pets that stays with the player: it is locked, linked or deployed. */
export function keptOf(player: Player, ids: readonly number[]): GeneralStrut | undefined {
  const pets = ids.flatMap((id) => petsOf(player).get(id) ?? []);
  return pets.find(({ lockState, linkGuid, formState }) => lockState || linkGuid || formState);
}

/** What the pets wear and what their levels have cost stays with the player. */
export function removePets(player: Player, deleteGuid: readonly number[]): void {
  const refund = deleteGuid.flatMap((id) => {
    const pet = petsOf(player).get(id);
    takeAllOff(player, id);
    petsOf(player).delete(id);
    return pet ? costSince(pet, grownTo(levelsGiven(player).get(id) ?? 1)) : [];
  });
  player.send(SC_530, { deleteGuid });
  award(player, refund, false);
}

/** What has led a pet to its level and its step. */
export function costOfLevels({ level, stageLevel }: Growth): Goods[] {
  const { rebornReturn } = rowIn(table('yssj_209'), level);
  const { itemReturn } = rowIn(table('ysjie_209'), stageLevel);
  return gather([...rebornReturn, ...itemReturn]).filter(([, , count]) => count);
}

/** What has led a pet further than it was then. */
export function costSince(pet: GeneralStrut, former: Growth): Goods[] {
  return gather([...costOfLevels(pet), ...times(costOfLevels(former), -1)]);
}

/** Tells the pets' new attributes and powers, as has to be done after each change of what makes them strong. */
export function tellStrength(player: Player, pets: Iterable<GeneralStrut> = petsOf(player).values()): void {
  if (isMadeUp(player)) return;
  const grown = [...pets];
  const followers = followersOf(player, grown);
  const changed = [...new Set([...grown, ...followers])];
  workOut(player, changed);
  if (followers.length) player.send(SC_10000, { generalBagData: followers });
  for (const generalAttrList of inParts(changed, MOST_TOLD)) player.send(SC_506, { generalAttrList });
  tellPower(player);
}

/** A linked chaos pet has the level and the stars of its partner, whenever that one grows. */
function followersOf(player: Player, pets: readonly GeneralStrut[]): GeneralStrut[] {
  return pets.flatMap(({ linkGuid, level, stageLevel, star }) => {
    const pet = petsOf(player).get(linkGuid);
    if (!pet || !isChaosPet(pet)) return [];
    const isBehind = pet.level !== level || pet.stageLevel !== stageLevel || pet.star !== star;
    return isBehind ? Object.assign(pet, { level, stageLevel, star }) : [];
  });
}

/** Serves a request for one of the player's own pets. */
export function forOwn<T extends { readonly guid: number }>(
  serve: (player: Player, pet: GeneralStrut, request: T) => void,
): (player: Player, request: T) => void {
  return (player, request) => {
    const pet = petsOf(player).get(request.guid);
    if (pet) serve(player, pet, request);
  };
}

/** Seats pets in the formation of the main line, by their ids; all others leave it. */
export function seatPets(player: Player, seats: ReadonlyMap<number, number>): void {
  const pets = [...petsOf(player).values()];
  for (const pet of pets) pet.formState = seats.get(pet.guid) ?? 0;
  player.send(SC_540, {
    generalSiteRefresh: pets.map(({ guid, formState }) => ({ guid, fmSite: formState })),
  });
  tellPower(player);
}

/** Of the pets that are seated on the main line. */
function strengthOfTeam(player: Player): number {
  return strengthOf(teamOf(player));
}

function teamOf(player: Player): GeneralStrut[] {
  return [...petsOf(player).values()].filter(({ formState }) => formState);
}

function strengthOf(pets: readonly GeneralStrut[]): number {
  return pets.reduce((sum, { strength }) => sum + strength, 0);
}

/** How much of his power a player owes to a system. */
export function powerFrom(player: Player, system: number): number {
  const rest = teamOf(player).map((pet) => ({ ...pet }));
  workOut(player, rest, system);
  return strengthOfTeam(player) - strengthOf(rest);
}

/** The role's power is its team's. */
function tellPower(player: Player): void {
  const power = strengthOfTeam(player);
  if (power !== player.role.totalStrendth) player.setPower(power);
}

/** A pet as it would be with other stars. */
export function withStars(player: Player, pet: GeneralStrut, star: number): GeneralStrut {
  const raised = { ...pet, star };
  workOut(player, [raised]);
  return raised;
}

/** The strength of pets: their own, and what all that the player has raised gives them. */
function workOut(player: Player, pets: Iterable<GeneralStrut>, without?: number): void {
  const gainsFor = gainsOf(player, without);
  for (const pet of pets) {
    const gains = gainsFor(pet);
    const main = ownAttributes(pet).map(([attrKey, value]) => {
      const share = 1 + (gains.get(attrKey + PERCENTAGES) ?? 0) / WHOLE;
      return { attrKey, attrValue: Math.round(value * share + (gains.get(attrKey) ?? 0)) };
    });
    const specials = SPECIALS.map((attrKey, index) => {
      return { attrKey, attrValue: pet.star * (60 - 3 * index) + (gains.get(attrKey) ?? 0) };
    });
    pet.attrList = [...main, ...specials];
    pet.strength = powerOf(main.map(({ attrValue }) => attrValue));
  }
}

/** Life, attack and the two defences by level, step and stars. */
function ownAttributes(pet: GeneralStrut): AttributeList {
  const calling = table('yishou_209')[pet.gid]?.zhiye ?? 1;
  const level = table('yssj_209')[pet.level]?.[`attr${calling}`] ?? [];
  const step = table('ysjie_209')[pet.stageLevel]?.[`attr${calling}`] ?? [];
  const growth = growthOf(pet);
  return level.map(([id, value], place) => [id, value * growth + (step[place]?.[1] ?? 0)]);
}

/** What its stars make of a pet, with the immortal steps towards the next one, and its evolution. */
function growthOf({ gid, star, godLevel }: GeneralStrut): number {
  const steps = godLevel.map((step) => table('ysxj_209')[100 * (star + 1) + step]?.client_xishu ?? 0);
  const gains = [table('ysstar_209')[star]?.per_client ?? 0, ...steps];
  const growth = gains.reduce((sum, gain) => sum + gain / WHOLE, 1);
  return isEvolved(gid) ? growth * GAIN_OF_EVOLUTION : growth;
}

/** Whether pets of the kind only come from others. */
export function isEvolved(kind: number): boolean {
  return allRows('ysjh_209').some(({ new_hero }) => new_hero === kind);
}

function takeReward(player: Player, { gid }: Of<typeof CS_543>): void {
  if (collected(player).get(gid) !== Collected.RewardWaits) return;
  collected(player).set(gid, Collected.RewardTaken);
  award(player, [[JADE, 0, table('yishou_209')[gid]?.pic ?? 0]], false);
  player.send(SC_544, { gid });
}
