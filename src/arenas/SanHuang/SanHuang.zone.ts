/*
 * Answers for the seats on the side of the zone and keeps the rooms busy. A request registers the
 * player as a watcher and sends his whole state, which a new day sends as well. Each beat first
 * ends the seats whose time is up and then, at a steady pace, lets a made-up player leave or
 * arrive. Seats, robberies and passes have their own modules; what is kept here is the turn of
 * this coming and going.
 */
import { isMadeUp } from '@zone/arenas/contestants';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { passOf } from './pass.zone';
import { historyOf, robsOf } from './robs.zone';
import { SC_10252 } from './SanHuang.messages';
import {
  endSeat,
  freePlacesIn,
  meritOf,
  type Place,
  roomsIn,
  seatOf,
  seatStranger,
  seatsIn,
  tellRoomToAll,
  timeOf,
  waitingIn,
  watch,
} from './seats.zone';

/** So many seconds after each other made-up players come and go. */
const PACE = 15;

/**
 * One state for each zone. The turn decides both whether somebody leaves or comes and who it is.
 */
const life = zoneState(({ time }) => ({ changedAt: time, turn: 0 }));

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(NProtoNum.CS_10251, (player) => {
    watch(player);
    tell(player);
  });
  zone.onBeat(() => {
    endOldSeats(zone);
    letPeopleChange(zone);
  });
};

/** The player's whole state, and all rooms. */
function tell(player: Player): void {
  const { zone, zoneId } = player;
  const seat = seatOf(player);
  // Sent as both times, the one of the seat and the one left today.
  const time = timeOf(player);
  player.send(SC_10252, {
    roomId: seat?.roomId,
    placeIndex: seat?.index,
    leftTime: time,
    totalLeftTime: time,
    meritValue: meritOf(player),
    serverSection: [zoneId],
    roomInfo: roomsIn(zone),
    ...robsOf(player),
    ...historyOf(player),
    ...passOf(player),
  });
}

/** Somebody else takes the place of a made-up player. */
function endOldSeats(zone: Zone): void {
  // The filter makes a list of its own, so seats can be ended while it is gone through.
  for (const seat of seatsIn(zone).filter(({ end }) => end <= zone.time)) {
    const { holder } = seat;
    endSeat(seat);
    tellRoomToAll(zone, seat.roomId);
    // A made-up holder is followed at once by another on the same place. A real player gets his
    // whole state, from which he learns that he has no seat.
    if (isMadeUp(holder)) letCome(zone, seat);
    else tell(holder);
  }
}

function letPeopleChange(zone: Zone): void {
  const state = life(zone);
  if (zone.time < state.changedAt + PACE) return;
  state.changedAt = zone.time;
  state.turn++;
  // Odd turns free a seat and even ones fill one, so the first change is a departure and the
  // number of holders stays about level.
  if (state.turn % 2) {
    const leaving = pick(
      zone,
      seatsIn(zone).filter(({ holder }) => isMadeUp(holder)),
    );
    if (leaving) endSeat(leaving);
    if (leaving) tellRoomToAll(zone, leaving.roomId);
  } else letCome(zone, pick(zone, freePlacesIn(zone)));
}

function letCome(zone: Zone, place: Place | undefined): void {
  const holder = pick(zone, waitingIn(zone));
  // With nobody waiting or no free place, the turn passes without a change.
  if (holder && place) seatStranger(holder, place.roomId, place.index);
}

/** Another one each turn. */
function pick<T>(zone: Zone, choices: readonly T[]): T | undefined {
  // Uses no chance, so the same turn and list give the same choice: of five, turn 3 takes index 1
  // and turn 4 index 3. An empty list gives undefined, since the remainder by 0 is no index.
  return choices[(life(zone).turn * 7) % choices.length];
}
