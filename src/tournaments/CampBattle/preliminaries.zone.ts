/*
 * Plays the preliminary matches of the camps. On the zone's beat each entrant is first given an
 * opponent near his own place and then, when the time has come, fights him. The outcome goes into
 * the points of both entrants and into the records of both players. Drawing an opponent and
 * keeping a result also send the new state to the client, which can ask for the same messages
 * itself.
 */
import { keepLatest } from '@zone/kit/keepLatest';
import type { Player } from '@zone/Player';
import { playerState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { hasWon, recordMatch } from '@/battle/Fight/Fight.zone';
import type { Values } from '@/protocol/MessageType';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type CampBattleData, CS_31655, SC_31654, SC_31656, SC_31662 } from './CampBattle.messages';
import { EStatus, MatchResult } from './CampBattleConst';
import { campOf, entrants, placesIn, rankOf, teamOf } from './camps.zone';
import { statusOf } from './stages.zone';

/** Between two matches, and how long a result stands before the next opponent comes. */
const PAUSE = 120;
const RESULT = 6;
/**
 * The first match has no result before it to show, so it follows its draw sooner than the later
 * ones.
 */
const FIRST = 20;
/**
 * A defeat earns points as well, so whoever fights more often gains even by losing.
 */
const [WIN, LOSS] = [30, 10];

/** The player's matches, the latest first, and when the next one begins. */
const records = playerState(() => ({
  foe: null as Player | null,
  time: 0,
  fought: [] as Values<CampBattleData>[],
}));

export default (zone: Zone): void => {
  zone.onBeat(goOn);
  zone.on(NProtoNum.CS_31653, tellMatch);
  zone.on(NProtoNum.CS_31661, (player) => {
    // The client gets the oldest match first; toReversed makes a copy, so the record keeps its own
    // order.
    player.send(SC_31662, { battleData: records(player).fought.toReversed() });
  });
  zone.on(CS_31655, tellRanks);
  setFoe(zone, BuzhenType.campBattle, (player) => records(player).foe ?? undefined);
};

function tellRanks(player: Player, { camp }: { readonly camp: number }): void {
  const ranks = placesIn(player.zone, camp).map(({ rank, value, player: one }) => {
    return { rank, playerInfo: one.card, value: value - 1 };
  });
  const point = entrants(player.zone).get(player)?.points ?? 0;
  player.send(SC_31656, { ranks, myRank: rankOf(player), point });
}

function tellMatch(player: Player): void {
  const { foe, time, fought } = records(player);
  const [latest] = fought;
  // An opponent already drawn goes before the latest result. With neither, the coming match is
  // sent with null as its second team.
  const coming = { type: EStatus.haixuan, oneTeam: teamOf(player), twoTeam: foe && teamOf(foe) };
  player.send(SC_31654, { startTime: time, campBattleData: foe || !latest ? coming : latest });
}

/** The next match begins as its time comes; some seconds after it the next opponent is known. */
function goOn(player: Player): void {
  const { zone } = player;
  const record = records(player);
  if (statusOf(zone) !== EStatus.haixuan || !entrants(zone).has(player)) {
    // Time 0 makes the next preliminaries start afresh with the short wait. The fought matches
    // survive the knock-out and are emptied only when a new sign-up begins.
    Object.assign(record, { foe: null, time: 0 });
    if (statusOf(zone) === EStatus.signUpIng) record.fought = [];
    return;
  }
  // After a fight at 1000 the next is due at 1120, and from 1120 - 120 + 6 = 1006 on an opponent
  // is drawn, so the result stands for 6 seconds. With time 0 the draw comes on the first beat.
  if (record.foe && zone.time >= record.time) fight(player, record.foe);
  else if (!record.foe && zone.time >= record.time - PAUSE + RESULT) draw(player);
}

/** Somebody near the player's place. */
function draw(player: Player): void {
  const record = records(player);
  const camp = campOf(player);
  const places = placesIn(player.zone, camp);
  const own = places.findIndex((place) => place.player === player);
  // The distance goes 1, 2, 3 and round again as matches are added, so that the opponents vary. At
  // index 1 with step 2 there is no index -1, so index 3 is taken; if that is empty too, foe stays
  // null and a later beat tries again.
  const step = 1 + (record.fought.length % 3);
  record.foe = (places[own - step] ?? places[own + step])?.player ?? null;
  if (!record.time) record.time = player.zone.time + FIRST;
  tellMatch(player);
  tellRanks(player, { camp });
}

function fight(player: Player, foe: Player): void {
  const { zone } = player;
  const battle = recordMatch(player, foe, BuzhenType.campBattle);
  // The foe is cleared before the result is kept, or tellMatch would send the old pairing instead
  // of the result. The opponent's own pairing and time stay as they are.
  Object.assign(records(player), { foe: null, time: zone.time + PAUSE });
  count(player, hasWon(battle));
  count(foe, !hasWon(battle));
  keep(player, foe, hasWon(battle), battle.battleUid);
  keep(foe, player, !hasWon(battle), battle.battleUid);
}

function count(player: Player, isWon: boolean): void {
  const entrant = entrants(player.zone).get(player);
  if (!entrant) return;
  entrant[isWon ? 'wins' : 'losses']++;
  entrant.points += isWon ? WIN : LOSS;
}

/** Each sees himself first. */
function keep(player: Player, foe: Player, isWon: boolean, reportId?: number): void {
  // The owner of the record is always team one, so One means that he won; the same battle is kept
  // with opposite results for the two players.
  keepLatest(records(player).fought, {
    type: EStatus.haixuan,
    reportId,
    oneTeam: teamOf(player),
    twoTeam: teamOf(foe),
    result: isWon ? MatchResult.One : MatchResult.Two,
  });
  tellMatch(player);
}
