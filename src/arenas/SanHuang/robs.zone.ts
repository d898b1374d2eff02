/*
 * Lets players fight for seats that others hold, and lets waiting made-up players attack the
 * holders in turn. Both ways run the battle first, then takeGains splits what the seat has brought
 * and ends it, then settle writes the records, and only then may the place be filled again. Robs
 * left, the battle records and the list of robbers are kept per player, while the seats themselves
 * belong to the seats module. A lost attack moves nothing and leaves the seat as it is.
 */
import { times } from '@zone/goods';
import { keepLatest } from '@zone/kit/keepLatest';
import { matchesFor } from '@zone/kit/matchesFor';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { formationOf, setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { hasWon, recordMatch } from '@/battle/Fight/Fight.zone';
import { MINUTE } from '@/core/time/duration';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { Constant, MORTAL_SEAT } from './constants';
import {
  CS_10253,
  CS_10257,
  CS_10261,
  type RecordInfo,
  type RevengeInfo,
  SC_10254,
  SC_10258,
  SC_10260,
  SC_10262,
  SC_10266,
  SC_10268,
} from './SanHuang.messages';
import {
  earn,
  endSeat,
  type Gains,
  gainsOf,
  partOf,
  type Seat,
  seatAt,
  seatOf,
  seatStranger,
  shareOf,
  sit,
  structOf,
  tellRoom,
  tellRoomToAll,
  timeOf,
  waitingIn,
} from './seats.zone';

const ROBS_A_DAY = 3;
/** Somebody attacks a player who holds a seat, so many seconds after the last time. */
const PEACE = 600;
/** They come in turn. */
const RIVALS = 5;
const WHOLE = 10_000;
const NOTHING: Gains = { merit: 0, wisdom: 0 };
const HOLDER_GONE = 10_257;
const { sanhuang } = BuzhenType;

/**
 * robTimes counts down with each rob and goes up with purchases, while hasBuyNum only grows and is
 * what the buying limit is checked against.
 */
const today = dailyState(() => ({ robTimes: ROBS_A_DAY, hasBuyNum: 0 }));
/**
 * attackedAt begins at the current time and not at 0, so a fresh player has the full PEACE before
 * the first attack.
 */
const history = playerState(({ zone }) => ({
  /** The latest first. */
  records: [] as Values<RecordInfo>[],
  robbers: [] as Values<RevengeInfo>[],
  wasRobbed: false,
  attackedAt: zone.time,
  attacks: 0,
}));

export default (zone: Zone): void => {
  setFoe(zone, sanhuang, (_, id) => zone.find(id));
  zone.on(CS_10253, show);
  zone.on(CS_10257, rob);
  zone.on(CS_10261, buy);
  zone.onBeat(attackNowAndThen);
};

export const robsOf = (player: Player) => today(player);

/** What the client has to know of earlier battles; that the player was robbed while he was away only once. */
export function historyOf(player: Player) {
  // The flag is copied before it is cleared, as the answer must still carry the old value.
  const state = history(player);
  const beRobTips = Number(state.wasRobbed);
  state.wasRobbed = false;
  return { recordInfo: state.records.toReversed(), revengeInfo: state.robbers, beRobTips };
}

/** The seat, unless somebody else has it by now. */
function heldSeat(player: Player, roomId: number, index: number, hid: number): Seat | undefined {
  // Seats among mortals are turned away even if the holder matches. On failure the player also
  // gets the room anew, so his picture of it is corrected; callers need only stop.
  const seat = seatAt(player.zone, roomId, index);
  if (seat?.holder.id === hid && index !== MORTAL_SEAT) return seat;
  player.refuse(HOLDER_GONE);
  tellRoom(player, roomId);
  return undefined;
}

function show(player: Player, { roomId, placeIndex, hid }: Of<typeof CS_10253>): void {
  const seat = heldSeat(player, roomId, placeIndex, hid);
  if (!seat) return;
  const [team] = formationOf(seat.holder, sanhuang).teamList;
  const showTeamStrut = team?.pointData.map(({ general: gid, feature }) => ({
    gid,
    starLevel: feature?.star,
  }));
  const { merit, wisdom } = gainsOf(seat);
  player.send(SC_10254, { roomId, placeIndex, hid, showTeamStrut, meritValue: merit, itemNum: wisdom });
}

function buy(player: Player, { buyNum }: Of<typeof CS_10261>): void {
  const state = today(player);
  // The limit is tested before charge runs, so a refused amount costs nothing. With a limit of 5
  // and 3 already bought, 2 more pass and 3 do not; zero and negative amounts fail at once.
  const isForSale = buyNum > 0 && state.hasBuyNum + buyNum <= numberIn(Constant.MostRobsBought);
  if (!isForSale || !player.charge(times(goodsIn(Constant.RobPrice), buyNum))) return;
  state.hasBuyNum += buyNum;
  state.robTimes += buyNum;
  player.send(SC_10262, state);
}

/** The client expects these messages in this order. */
function rob(player: Player, { roomId, placeIndex, beRobHid, robPlaceState }: Of<typeof CS_10257>): void {
  const { zone } = player;
  const seat = heldSeat(player, roomId, placeIndex, beRobHid);
  const state = today(player);
  if (!seat || seat.holder === player || isSafe(seat) || !state.robTimes) return;
  // The attempt is spent before the battle, so a defeat costs one as well.
  state.robTimes--;
  report(player, TaskKind.Battle);
  const battle = recordMatch(player, seat.holder, sanhuang);
  const isWon = hasWon(battle);
  player.send(SC_10258, { robTimes: state.robTimes, roomId, beRobHid: isWon ? beRobHid : 0 });
  // Must come before changeSeat, because it takes the old holder off the place that the player is
  // about to get.
  const moved = isWon ? takeGains(player, seat) : NOTHING;
  // The seat has left the zone's list by now, but the object still describes the old holder;
  // leftTime is set to 0 to show that his time there is over.
  if (isWon) player.send(SC_10260, { roomId, PlaceInfo: { ...structOf(seat), leftTime: 0 } });
  if (isWon && robPlaceState) changeSeat(player, seat);
  settle(player, seat, battle, moved);
  player.grant(goodsIn(Constant.BattleRewards));
  player.send(SC_690, battle);
  if (isWon) tellRoomToAll(zone, roomId);
}

function isSafe({ start, holder }: Seat): boolean {
  return holder.zone.time < start + MINUTE * numberIn(Constant.SafeMinutes);
}

/** Ends a seat; a share of what it has brought goes to the robber. */
function takeGains(robber: Player, seat: Seat): Gains {
  // The share is the middle of a range in ten-thousandths: 2,000 and 4,000 give 0.3, so of 100
  // merit 30 go to the robber and 70 to the holder. Without a table row the share is 0 and the
  // holder keeps everything.
  const [from = 0, to = 0] = table('xtcs_206')[Constant.RobbedShare]?.other[0] ?? [];
  const share = (Number(from) + Number(to)) / 2 / WHOLE;
  // Worked out before endSeat, which pays the holder: his new merit could lift his level and with
  // it the bonus in gainsOf.
  const moved = partOf(gainsOf(seat), share);
  endSeat(seat, 1 - share);
  earn(robber, moved);
  return moved;
}

/** Who sits already leaves his seat for it. */
function changeSeat(player: Player, { roomId, index }: Seat): void {
  // The old seat has to end first, since that gives its unused time back to the day, and timeOf
  // then reads it for the new seat. With no time left the player does not sit, and the won place
  // stays empty.
  const own = seatOf(player);
  if (own) {
    endSeat(own, shareOf(Constant.EarlyShare));
    tellRoomToAll(player.zone, own.roomId);
  }
  if (timeOf(player)) sit(player, roomId, index);
}

function settle(attacker: Player, seat: Seat, battle: Values<SC_690>, moved: Gains): void {
  const { holder: defender } = seat;
  const isWon = hasWon(battle);
  // Both sides get the same record; only attackState differs, 1 for the attacker and 0 for the
  // defender.
  const record = {
    rpPlayerInfo: [attacker, defender].map(cardOf),
    winnerId: (isWon ? attacker : defender).id,
    meritValue: moved.merit,
    itemNum: moved.wisdom,
    recordUid: battle.battleUid,
  };
  for (const player of [attacker, defender]) {
    const own = { ...record, attackState: Number(player === attacker) };
    keepLatest(history(player).records, own, numberIn(Constant.MostRecords));
    player.send(SC_10266, { recordInfo: own });
  }
  // The lists of robbers change only after a victory. The defender is struck from the attacker's
  // list, and the attacker is entered in the defender's.
  if (!isWon) return;
  forgive(attacker, defender);
  remember(attacker, seat);
}

/** What somebody has robbed is paid back. */
function forgive(player: Player, { id }: Player): void {
  const { robbers } = history(player);
  const avenged = robbers.find(({ hid }) => hid === id);
  if (!avenged) return;
  // Removing one entry is enough, because remember does not enter the same robber twice.
  robbers.splice(robbers.indexOf(avenged), 1);
  player.send(SC_10268, { revengeInfo: avenged });
}

/** Whoever was robbed knows by whom. */
function remember(robber: Player, { holder, roomId, index }: Seat): void {
  const state = history(holder);
  // Set before the check for a known robber, so that a repeated robbery is also reported to a
  // holder who was away. Once true it stays so until historyOf clears it.
  state.wasRobbed ||= !holder.connection;
  if (state.robbers.some(({ hid }) => hid === robber.id)) return;
  const revengeInfo = { ...cardOf(robber), roomId, placeIndex: index };
  state.robbers.push(revengeInfo);
  holder.send(SC_10268, { revengeInfo });
}

function cardOf({ id: hid, role }: Player) {
  const { name, icon, frame, level, totalStrendth: strength } = role;
  return { hid, name, icon, frame, level, strength };
}

/** Somebody who waits for a seat, and is a match, wants the player's. */
function attackNowAndThen(player: Player): void {
  const { zone } = player;
  const seat = seatOf(player);
  const state = history(player);
  if (!seat || seat.index === MORTAL_SEAT || isSafe(seat) || zone.time < state.attackedAt + PEACE) return;
  // Noted even if no rival turns up, so the next try waits the full PEACE again.
  state.attackedAt = zone.time;
  const rivals = matchesFor(player, waitingIn(zone), RIVALS);
  // The counter goes up first: with five rivals the picks are 1, 2, 3, 4, 0 and so on. With none,
  // the remainder is NaN, the lookup gives undefined, and no attack takes place.
  const rival = rivals[++state.attacks % rivals.length];
  if (rival) attack(rival, seat);
}

function attack(rival: Player, seat: Seat): void {
  const { holder, roomId, index } = seat;
  const battle = recordMatch(rival, holder, sanhuang);
  const isRobbed = hasWon(battle);
  // takeGains is an argument here, so the seat has ended before settle begins. The watchers then
  // get the room without the old holder, and after that the rival's new place.
  settle(rival, seat, battle, isRobbed ? takeGains(rival, seat) : NOTHING);
  if (!isRobbed) return;
  tellRoomToAll(holder.zone, roomId);
  seatStranger(rival, roomId, index);
}
