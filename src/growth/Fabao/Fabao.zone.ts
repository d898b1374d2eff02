/*
 * Keeps which artefact stands in each of a player's places and answers the requests that change
 * this. A place missing from the map is still closed, 0 marks one that is open but empty, and any
 * other value is the id of the artefact in it. Places open on entering and on later beats, and
 * they are not removed again. The other parts of the zone get the artefacts for battles through
 * artefactsOf.
 */
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import { allRows } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { MagicWeaponStruct } from '@/protocol/structs';
import {
  CS_10311,
  CS_10313,
  SC_10300,
  SC_10312,
  SC_10314,
  SC_10316,
  SC_10318,
  SC_10320,
} from './Fabao.messages';
import { GIFT, isAwakened, ownedBy, progressOf, strengthOf } from './growing.zone';
import { PlaceCondition } from './PlaceCondition';

/** The artefact in each open place, or 0. A newcomer wields his from the first battle on. */
const placesOf = playerState(() => new Map<number, number>([[1, GIFT]]));

export default (zone: Zone): void => {
  zone.onEnter(tell);
  zone.onBeat(openPlaces);
  zone.on(CS_10311, (player, { weaponId, post }) => {
    // Comparing with 0 refuses two cases at once: a place that is taken holds an id, and one that
    // is closed yields undefined. A refused request gets no answer.
    if (!ownedBy(player).has(weaponId) || isPlaced(player, weaponId) || placesOf(player).get(post) !== 0)
      return;
    placesOf(player).set(post, weaponId);
    player.send(SC_10312, { weaponId, post });
  });
  zone.on(CS_10313, (player, { weaponId, post }) => {
    // An id of 0 has to be refused first, as it would match an empty place.
    if (!weaponId || placesOf(player).get(post) !== weaponId) return;
    placesOf(player).set(post, 0);
    player.send(SC_10314, { weaponId, post });
  });
  zone.on(NProtoNum.CS_10315, fillPlaces);
  zone.on(NProtoNum.CS_10317, (player) => {
    // Setting a key that exists adds no entry, so the loop ends and the places stay open.
    for (const post of placesOf(player).keys()) placesOf(player).set(post, 0);
    player.send(SC_10318, { fightWeapon: fightWeaponOf(player) });
  });
};

/** What the player takes along into battles. */
export function artefactsOf(player: Player): MagicWeaponStruct[] {
  // An id that ownedBy does not know is dropped, which is how the 0 of an empty place falls out.
  // The test is for undefined, so an artefact with 0 stars still comes along.
  return [...placesOf(player).values()].flatMap((weaponId) => {
    const starLevel = ownedBy(player).get(weaponId)?.star;
    return starLevel === undefined ? [] : { weaponId, starLevel };
  });
}

function tell(player: Player): void {
  // New places are entered before the message is built, so fightWeapon already contains them and
  // the next beat does not announce them again.
  for (const post of newPlaces(player)) placesOf(player).set(post, 0);
  const owned = [...ownedBy(player)];
  player.send(SC_10300, {
    magicWeaponInfo: owned.map(([weaponId, artefact]) => ({
      weaponId,
      stageLevel: artefact.stage,
      stageProcessInfo: progressOf(artefact),
      starLevel: artefact.star,
      starStage: artefact.steps,
      strength: strengthOf(weaponId, artefact),
    })),
    fightWeapon: fightWeaponOf(player),
    weaponManualInfo: owned.flatMap(([weaponId, { manual }]) =>
      manual === undefined ? [] : { weaponId, manualLevel: manual },
    ),
  });
}

function fightWeaponOf(player: Player) {
  return [...placesOf(player)].map(([post, weaponId]) => ({ post, weaponId }));
}

function isPlaced(player: Player, id: number): boolean {
  return [...placesOf(player).values()].includes(id);
}

/** The strongest of those at home come along. */
function fillPlaces(player: Player): void {
  // Those already placed are left out before the loop starts, so none can end up in two places.
  const atHome = [...ownedBy(player)]
    .filter(([id]) => !isPlaced(player, id))
    .sort(([a, first], [b, second]) => strengthOf(b, second) - strengthOf(a, first));
  // Only empty places are filled, in the order in which they were opened. With strengths of 300,
  // 500 and 100 at home and two places empty, 500 goes into the first and 300 into the second.
  // Once nobody is left, a place keeps its 0.
  for (const [post, weaponId] of placesOf(player)) {
    if (!weaponId) placesOf(player).set(post, atHome.shift()?.[0] ?? 0);
  }
  player.send(SC_10316, { fightWeapon: fightWeaponOf(player) });
}

/**
 * Runs on every beat, so it sends something only when a place has really opened.
 */
function openPlaces(player: Player): void {
  const post = newPlaces(player);
  for (const place of post) placesOf(player).set(place, 0);
  if (post.length) player.send(SC_10320, { post });
}

/**
 * Finds the places that are still closed and whose conditions are all met. At level 40 with three
 * awakened artefacts, the table's places 1, 2, 3 and 6 are reached; place 1 is open from the
 * start, so a newcomer to that level gets 2, 3 and 6.
 */
function newPlaces(player: Player): number[] {
  const awakened = [...ownedBy(player)].filter(([id, { star }]) => isAwakened(id, star)).length;
  const reached = { [PlaceCondition.Level]: player.role.level, [PlaceCondition.Awakened]: awakened };
  return allRows('fbczjs_250')
    .filter(
      ({ id, jstj }) => !placesOf(player).has(id) && jstj.every(([kind, value]) => reached[kind] >= value),
    )
    .map(({ id }) => id);
}
