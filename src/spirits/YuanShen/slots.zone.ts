/*
 * Answers the requests by which pets put on, take off and take over spirits. Who wears what is
 * recorded on the spirit, as pairs of pet and slot in `generalWear`, so the content of a slot is
 * found by searching the player's spirits. `putOn` and `takeOff` change that record and send the
 * message for it, and a take-over rewrites the entry in place. The handlers tell the pets'
 * strength last, once the record is final. Slots for spirits and for books share this code and
 * differ in their replies and in what opens them.
 */
import type { Player } from '@zone/Player';
import { allRows, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { forOwn, petsOf, tellStrength } from '@/pets/YiShou/YiShou.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GeneralStrut, OriginalSpiritInfo } from '@/protocol/structs';
import type { AttributeList } from '@/tables/attributeLists';
import { rowIn } from '@/tables/rowIn';
import { refining } from './refining.zone';
import {
  CS_10107,
  CS_10109,
  CS_10111,
  CS_10113,
  CS_10115,
  CS_10517,
  CS_10519,
  CS_10521,
  CS_10523,
  CS_10525,
  SC_10108,
  SC_10110,
  SC_10116,
  SC_10518,
  SC_10520,
  SC_10526,
} from './YuanShen.messages';
import { activeSpirit, spiritsOf } from './YuanShen.zone';

const { hp_max, att } = AttrNameConst;
/**
 * A spirit of power 100 gives 100 / 2 * 10 = 500 life and 100 / 2 = 50 attack.
 */
const LIFE_OF_A_POINT = 10;
const NOT_ACTIVE = 10_101;
const LOCKED = 10_102;
const NONE_FREE = 10_103;

/**
 * The values of `cwlx` in the slot table, so Books must stay 2.
 */
enum Slots {
  Spirits = 1,
  Books,
}

/** What pets wear. */
export default (zone: Zone): void => {
  // Both requests of a pair share a handler; whether the answer is the one for spirits or for
  // books follows from the slot's row, not from the request.
  for (const request of [CS_10107, CS_10517]) zone.on(request, forOwn(wear));
  for (const request of [CS_10109, CS_10519]) zone.on(request, forOwn(leave));
  for (const request of [CS_10115, CS_10525]) zone.on(request, takeOver);
  zone.on(CS_10111, forOwn(fill(Slots.Spirits, NProtoNum.SC_10112)));
  zone.on(CS_10521, forOwn(fill(Slots.Books, NProtoNum.SC_10522)));
  zone.on(CS_10113, forOwn(empty(Slots.Spirits, NProtoNum.SC_10114)));
  zone.on(CS_10523, forOwn(empty(Slots.Books, NProtoNum.SC_10524)));
};

/** What a pet wears brings power: life for one half of it, attack for the other. */
export function wornGains(player: Player, { guid }: GeneralStrut): AttributeList[] {
  const worn = [...spiritsOf(player).values()].filter((spirit) => isWornBy(spirit, guid));
  return worn.map((spirit) => [
    [hp_max, (powerOf(spirit) / 2) * LIFE_OF_A_POINT],
    [att, powerOf(spirit) / 2],
  ]);
}

/** A pet that leaves its player leaves the spirits behind. */
export function takeAllOff(player: Player, guid: number): void {
  // Goes through the slots of both kinds; empty ones are passed over by `takeOff`. Strength isn't
  // told here.
  for (const { yswz } of allRows('yscw_108')) takeOff(player, guid, yswz);
}

function powerOf({ osId }: OriginalSpiritInfo): number {
  return rowIn(table('ysjcdj_110'), osId).ljzl;
}

function isWornBy({ generalWear }: OriginalSpiritInfo, pet: number): boolean {
  return generalWear.some(({ guid }) => guid === pet);
}

/**
 * `cdrs` limits how many pets wear the spirit at once: with 2, a third is turned away.
 */
function hasRoom({ osId, generalWear }: OriginalSpiritInfo): boolean {
  return generalWear.length < rowIn(table('ysjcdj_110'), osId).cdrs;
}

function isOpen(player: Player, { star }: GeneralStrut, post: number): boolean {
  const slot = table('yscw_108')[post];
  if (!slot) return false;
  // A spirit slot opens by the stars of the pet itself, a book slot by the player's refining
  // stage, so the latter opens for all pets of the player together.
  return slot.cwlx === Slots.Spirits ? star >= slot.xytj : refining(player).stage >= slot.lscs;
}

function slotsOf(kind: Slots): number[] {
  const slots = allRows('yscw_108').filter(({ cwlx }) => cwlx === kind);
  return slots.map(({ yswz }) => yswz);
}

function wornAt(player: Player, guid: number, post: number): OriginalSpiritInfo | undefined {
  return [...spiritsOf(player).values()].find(({ generalWear }) =>
    generalWear.some((wear) => wear.guid === guid && wear.post === post),
  );
}

/** Refuses when the spirit or the slot can't be used. */
function usable(
  player: Player,
  pet: GeneralStrut,
  osId: number,
  post: number,
): OriginalSpiritInfo | undefined {
  const spirit = activeSpirit(player, osId);
  if (!spirit) player.refuse(NOT_ACTIVE);
  else if (!isOpen(player, pet, post)) player.refuse(LOCKED);
  else if (!isWornBy(spirit, pet.guid)) return spirit;
  return undefined;
}

function wear(player: Player, pet: GeneralStrut, { osId, post }: Of<typeof CS_10107>): void {
  const spirit = usable(player, pet, osId, post);
  if (!spirit || !hasRoom(spirit)) return;
  putOn(player, pet.guid, spirit, post);
  tellStrength(player, [pet]);
}

function leave(player: Player, pet: GeneralStrut, { post }: Of<typeof CS_10109>): void {
  takeOff(player, pet.guid, post);
  tellStrength(player, [pet]);
}

/** What was in the slot is taken off first. */
function putOn(player: Player, guid: number, spirit: OriginalSpiritInfo, post: number): void {
  // Must come before the push, as `wornAt` would otherwise find two spirits for one slot.
  takeOff(player, guid, post);
  spirit.generalWear.push({ guid, post });
  player.send(isBook(post) ? SC_10518 : SC_10108, { guid, osId: spirit.osId, post });
}

function takeOff(player: Player, guid: number, post: number): void {
  const spirit = wornAt(player, guid, post);
  if (!spirit) return;
  // Filtering by pet alone is enough, because a pet has at most one entry on a spirit. Other
  // wearers keep theirs.
  spirit.generalWear = spirit.generalWear.filter((wear) => wear.guid !== guid);
  player.send(isBook(post) ? SC_10520 : SC_10110, { guid, osId: spirit.osId, post });
}

function isBook(post: number): boolean {
  return rowIn(table('yscw_108'), post).cwlx === Slots.Books;
}

function takeOver(player: Player, { robGuid, osId, post, beRobGuid }: Of<typeof CS_10115>): void {
  const [pet, other] = [robGuid, beRobGuid].map((guid) => petsOf(player).get(guid));
  const spirit = pet && usable(player, pet, osId, post);
  // The entry of the pet that gives the spirit up; without one there is nothing to take over. Room
  // isn't checked, since the number of wearers stays the same.
  const wear = spirit?.generalWear.find(({ guid }) => guid === beRobGuid);
  if (!pet || !other || !spirit || !wear) return;
  // Clears whatever the taking pet had in the slot. That is another spirit, as `usable` has ruled
  // this one out, so `wear` still belongs to the list of `spirit` afterwards.
  takeOff(player, robGuid, post);
  Object.assign(wear, { guid: robGuid, post });
  player.send(isBook(post) ? SC_10526 : SC_10116, { robGuid, osId: spirit.osId, post, beRobGuid });
  tellStrength(player, [pet, other]);
}

/** Puts the strongest spirits that are free into the empty slots. */
function fill(kind: Slots, reply: NProtoNum) {
  return (player: Player, pet: GeneralStrut): void => {
    const slots = slotsOf(kind).filter(
      (post) => isOpen(player, pet, post) && !wornAt(player, pet.guid, post),
    );
    // Strongest first, and no more than there are empty slots: five free spirits and three slots
    // leave the best three. With two spirits, the first two slots are filled and the third stays
    // empty.
    const free = [...spiritsOf(player).values()]
      .filter((spirit) => spirit.activateState && hasRoom(spirit) && !isWornBy(spirit, pet.guid))
      .sort((a, b) => powerOf(b) - powerOf(a))
      .slice(0, slots.length);
    // Also reached when no slot is open and empty, since the slice then keeps nothing. The loop
    // does nothing in that case, and the reply is still sent.
    if (!free.length) player.refuse(NONE_FREE);
    for (const [place, spirit] of free.entries()) putOn(player, pet.guid, spirit, rowIn(slots, place));
    tellStrength(player, [pet]);
    player.send(reply);
  };
}

function empty(kind: Slots, reply: NProtoNum) {
  return (player: Player, pet: GeneralStrut): void => {
    // Takes off the slots of this kind and leaves those of the other. The strength is told once
    // after the loop, not for each slot.
    for (const post of slotsOf(kind)) takeOff(player, pet.guid, post);
    tellStrength(player, [pet]);
    player.send(reply);
  };
}
