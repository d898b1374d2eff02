/*
 * Keeps the seats of a zone: who sits where, since when and until when, and what that brings.
 * Every seat of all rooms is in one list, which sit and seatStranger add to and endSeat takes
 * from. Gains are not stored but worked out from the elapsed time whenever somebody asks, and are
 * paid when the seat ends. A player's daily time moves into the seat when he sits down, and the
 * unused rest comes back when he gets up. Changes of a room are sent to those who are watching.
 */
import { contestantsOf, isMadeUp } from '@zone/arenas/contestants';
import type { Player } from '@zone/Player';
import { dailyState, loginState, playerState, zoneState } from '@zone/states';
import { allRows, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { HOUR } from '@/core/time/duration';
import { showGains } from '@/player/Bag/Bag.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Constant, MORTAL_SEAT, SEATS } from './constants';
import { earnForPass, hasPass, meritForPass } from './pass.zone';
import { WISDOM } from './rewards';
import {
  CS_10255,
  CS_10273,
  type PlaceInfo,
  SC_10256,
  SC_10260,
  SC_10264,
  SC_10274,
} from './SanHuang.messages';

export interface Place {
  readonly roomId: number;
  readonly index: number;
}

/**
 * A seat is not altered once made: end is fixed on sitting down, and a change means taking the
 * object out of the list and adding another. It is found again by identity, so copies will not do
 * for endSeat.
 */
export interface Seat extends Place {
  readonly holder: Player;
  readonly start: number;
  readonly end: number;
}

/** What a seat has brought, or a part of it. */
export interface Gains {
  readonly merit: number;
  readonly wisdom: number;
}

/** So long everybody may sit each day. */
const DAY_TIME = 8 * HOUR;
/** Made-up players sit at least so long. */
const SHORTEST = 1_800;
const WHOLE = 10_000;
const SEAT_TAKEN = 10_255;
const NO_TIME = 10_256;

/**
 * Table shares are in ten-thousandths: 5,000 becomes 0.5.
 */
export const shareOf = (id: Constant) => numberIn(id) / WHOLE;

const rooms = zoneState((zone) => ({ seats: firstSeats(zone) }));
/**
 * The time that is not in a seat; it is 0 from sitting down until the seat ends.
 */
const today = dailyState(() => ({ left: DAY_TIME }));
/**
 * Apart from the merit of the pass, which counts by period; this total decides the merit level.
 */
const merit = playerState(() => ({ total: 0 }));
/** Only who has opened the mode hears of its changes. */
const audience = loginState(() => ({ isWatching: false }));

export default (zone: Zone): void => {
  zone.on(CS_10255, take);
  zone.on(NProtoNum.CS_10263, leave);
  zone.on(CS_10273, (player, { roomId }) => tellRoom(player, roomId));
};

export function watch(player: Player): void {
  audience(player).isWatching = true;
}

export function seatsIn(zone: Zone): readonly Seat[] {
  return rooms(zone).seats;
}

export function freePlacesIn(zone: Zone): Place[] {
  return allPlaces().filter(({ roomId, index }) => !seatAt(zone, roomId, index));
}

export function seatOf(player: Player): Seat | undefined {
  return rooms(player.zone).seats.find(({ holder }) => holder === player);
}

export function seatAt(zone: Zone, roomId: number, index: number): Seat | undefined {
  // Several players may sit among mortals in one room, so for that index this is merely the first
  // one found.
  return rooms(zone).seats.find((seat) => seat.roomId === roomId && seat.index === index);
}

/** What is left for today, in the seat or without one. */
export function timeOf(player: Player): number {
  const seat = seatOf(player);
  return seat ? seat.end - player.zone.time : today(player).left;
}

export function roomsIn(zone: Zone) {
  return Array.from({ length: numberIn(Constant.Rooms) }, (_, index) => roomIn(zone, index + 1));
}

function roomIn(zone: Zone, roomId: number) {
  const seats = rooms(zone).seats.filter((seat) => seat.roomId === roomId);
  return { roomId, placeInfo: seats.map(structOf) };
}

export function structOf({ index, holder, start, end }: Seat): PlaceInfo {
  const { name, modelId, totalStrendth: strength, icon, frame, level } = holder.role;
  return {
    index,
    hid: holder.id,
    name: `[S${holder.zoneId}]${name}`,
    modelId,
    strength,
    leftTime: end - holder.zone.time,
    startTime: start,
    icon,
    frame,
    level,
  };
}

export function tellRoom(player: Player, roomId: number): void {
  player.send(SC_10274, { roomInfo: roomIn(player.zone, roomId) });
}

export function tellRoomToAll(zone: Zone, roomId: number): void {
  tellWatchers(zone, (player) => tellRoom(player, roomId));
}

function tellWatchers({ players }: Zone, tell: (player: Player) => void): void {
  for (const player of players) if (audience(player).isWatching) tell(player);
}

function take(player: Player, { roomId, placeIndex }: Of<typeof CS_10255>): void {
  const { zone } = player;
  const isSeat =
    roomId >= 1 && roomId <= numberIn(Constant.Rooms) && placeIndex >= 1 && placeIndex <= MORTAL_SEAT;
  if (!isSeat || seatOf(player)) return;
  // The place among mortals cannot be taken away by others, so it skips the check.
  const isTaken = placeIndex !== MORTAL_SEAT && seatAt(zone, roomId, placeIndex);
  if (isTaken || !timeOf(player)) {
    player.refuse(isTaken ? SEAT_TAKEN : NO_TIME);
    tellRoom(player, roomId);
  } else sit(player, roomId, placeIndex);
}

/** Before his time is up the player gets only a part. */
function leave(player: Player): void {
  const seat = seatOf(player);
  if (!seat) return;
  // Only the currency is shown as a gain; endSeat tells the player his merit in a message of its
  // own.
  const { wisdom } = endSeat(seat, shareOf(Constant.EarlyShare));
  showGains(player, wisdom ? [[WISDOM, 0, wisdom]] : []);
  tellRoomToAll(player.zone, seat.roomId);
}

/** Gives the player a free seat for all the time that he has left. */
export function sit(player: Player, roomId: number, index: number): void {
  const { zone } = player;
  // The player must not hold another seat at this point: timeOf would then give that seat's rest,
  // and he would sit twice.
  const leftTime = timeOf(player);
  rooms(zone).seats.push({ roomId, index, holder: player, start: zone.time, end: zone.time + leftTime });
  // The time is in the seat now. Left here as well, it would be counted twice when endSeat adds
  // the rest back.
  today(player).left = 0;
  player.send(SC_10256, { roomId, placeIndex: index, strength: player.role.totalStrendth, leftTime });
  tellRoomToAll(zone, roomId);
}

/** Pays the holder his share of what the seat has brought. */
export function endSeat(seat: Seat, share = 1): Gains {
  const { holder } = seat;
  const { zone } = holder;
  // Worked out before earn raises the merit, on which the bonus depends.
  const paid = partOf(gainsOf(seat), share);
  rooms(zone).seats = rooms(zone).seats.filter((other) => other !== seat);
  // Made-up holders are taken off the list, but have no daily time and are paid nothing; the
  // amount is still returned.
  if (isMadeUp(holder)) return paid;
  const day = today(holder);
  // Getting up after 2 of 5 hours gives 3 back. The lower bound covers a seat whose end has
  // passed, and the upper one keeps the rest from lifting a day above DAY_TIME.
  day.left = Math.min(DAY_TIME, day.left + Math.max(0, seat.end - zone.time));
  earn(holder, paid);
  holder.send(SC_10264, { orderMeritValue: meritForPass(holder) });
  return paid;
}

export function earn(player: Player, gains: Gains): void {
  merit(player).total += gains.merit;
  earnForPass(player, gains.merit);
  if (gains.wisdom) player.grant([[WISDOM, 0, gains.wisdom]]);
}

export function meritOf(player: Player): number {
  return merit(player).total;
}

export function partOf({ merit, wisdom }: Gains, share: number): Gains {
  // Each amount is rounded down by itself: 5 merit split into 0.3 and 0.7 gives 1 and 3.
  return { merit: Math.floor(merit * share), wisdom: Math.floor(wisdom * share) };
}

export function gainsOf({ index, holder, start, end }: Seat): Gains {
  // Time after the end does not count, and only full periods pay. With a period of 600, 1,500
  // seconds are 2 periods; at 10 merit each and a bonus of 0.25 that makes 25.
  const held = Math.min(holder.zone.time, end) - start;
  const periods = Math.floor(held / numberIn(Constant.Period));
  const [merit = 0, wisdom = 0] = table('shwdjt_604')[index]?.reward.map(([, , count]) => count) ?? [];
  return partOf({ merit: merit * periods, wisdom: wisdom * periods }, 1 + bonusOf(holder));
}

/** By the pass, and by the merit level. */
function bonusOf(player: Player): number {
  if (isMadeUp(player)) return 0;
  // Relies on rows that ascend by gd, as the last match is taken for the highest. Below the first
  // threshold there is no level and its part is 0.
  const level = allRows('shwdgdb_604').findLast(({ gd }) => gd <= meritOf(player));
  // The two parts are added, not multiplied: 1,000 from the level and 1,500 from the pass give
  // 0.25.
  return (level?.reward ?? 0) / WHOLE + (hasPass(player) ? shareOf(Constant.Blessing) : 0);
}

/** Guards stay where they are. */
const peopleIn = (zone: Zone) => contestantsOf(zone).filter(({ zoneId }) => zoneId);

/** Not all leave at once. */
const endFor = ({ id, zone }: Player) => zone.time + SHORTEST + ((id * 1_709) % DAY_TIME);

/** Every third seat is free at first; the strongest have the best ones, and the weakest the last ones. */
function firstSeats(zone: Zone): Seat[] {
  // Spreads the people evenly over the taken places: with 16 people and 8 places, every second one
  // sits, and the others remain for waitingIn. The start is set back by SHORTEST, so these seats
  // have already run for a while.
  const people = peopleIn(zone);
  const taken = allPlaces().filter((_, place) => place % 3 !== 2);
  return taken.flatMap((place, order) => {
    const holder = people[Math.floor((order * people.length) / taken.length)];
    return holder ? [{ ...place, holder, start: zone.time - SHORTEST, end: endFor(holder) }] : [];
  });
}

/** All seats that can be robbed, the best ones first. */
function allPlaces(): Place[] {
  // Goes through all rooms before the next index: with 3 rooms, places 0 to 2 are seat 1 of rooms
  // 1 to 3, and place 3 is seat 2 of room 1.
  const count = numberIn(Constant.Rooms);
  return Array.from({ length: SEATS * count }, (_, place) => ({
    roomId: 1 + (place % count),
    index: 1 + Math.floor(place / count),
  }));
}

/** Made-up players who have no seat. */
export function waitingIn(zone: Zone): Player[] {
  return peopleIn(zone).filter((player) => !seatOf(player));
}

export function seatStranger(holder: Player, roomId: number, index: number): void {
  const { zone } = holder;
  // Unlike sit, this touches no daily time. The end comes from the id: id 1 leaves 1,800 + 1,709
  // seconds from now.
  const seat = { roomId, index, holder, start: zone.time, end: endFor(holder) };
  rooms(zone).seats.push(seat);
  tellWatchers(zone, (player) => player.send(SC_10260, { roomId, PlaceInfo: structOf(seat) }));
}
