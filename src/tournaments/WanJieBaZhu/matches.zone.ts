/*
 * Runs the tournament of a zone: it picks the field, draws four groups, fights round after round
 * down to one champion and answers the requests about all this. The state of a zone holds the
 * drawn matches by round and the points by player. A match carries its own fights, and wins and
 * winner are counted from them whenever needed, so there is no stored result that could disagree.
 * drawGroups has to come first, as it resets the state; each call of fightRound then fights the
 * latest round and draws the next.
 */
import { contestantsOf, isMadeUp } from '@zone/arenas/contestants';
import { pairsOf } from '@zone/arenas/pairsOf';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { formationOf, hasTeamFor } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { hasWon, recordMatch } from '@/battle/Fight/Fight.zone';
import { NProtoNum } from '@/protocol/NProtoNum';
import { CS_10387, CS_10393, SC_10374, SC_10376, SC_10388, SC_10392, SC_10394 } from './WanJieBaZhu.messages';

/** A match of up to three fights. */
interface Match {
  /**
   * Counts from 1 within one draw, so it is unique only together with the round and, for groups,
   * the group.
   */
  readonly id: number;
  /**
   * The order stays fixed, as the messages list players and wins in it.
   */
  readonly sides: readonly [Player, Player];
  readonly fights: { readonly recordId: number; readonly winnerId: number }[];
}

const ZONES = 8;
const PLAYERS = 4;
const GROUPS = 4;
/**
 * Eight players make 4, 2 and then 1 match, which leaves one winner for each group.
 */
const GROUP_ROUNDS = 3;
const TO_WIN = 2;
/**
 * The type by which a request asks for a match of the finals; any other type is looked up in the
 * groups.
 */
const FINALS = 2;
/**
 * For each fight won, not each match: a result of 2:1 gives 20 to the winner and 10 to the loser.
 */
const POINTS = 10;

/** By round: for groups their matches, for the finals all of them. */
const draws = zoneState(() => ({
  groups: [] as Match[][][],
  finals: [] as Match[][],
  points: new Map<Player, number>(),
}));

export default (zone: Zone): void => {
  zone.on(NProtoNum.CS_10373, (player) => {
    // Always sends three rounds, with empty ones for those not drawn yet, whereas the finals below
    // send only the rounds that exist.
    const rounds = Array.from({ length: GROUP_ROUNDS }, (_, round) => draws(zone).groups[round] ?? []);
    const roundInfo = rounds.map((round) => ({
      fightGroupInfo: Array.from({ length: GROUPS }, (_, group) => {
        return { fightGroupId: group + 1, pkInfo: (round[group] ?? []).map(pkOf) };
      }),
    }));
    player.send(SC_10374, { roundInfo });
  });
  zone.on(NProtoNum.CS_10375, (player) => {
    player.send(SC_10376, {
      finalRoundInfo: draws(zone).finals.map((round) => ({ pkInfo: round.map(pkOf) })),
    });
  });
  zone.on(NProtoNum.CS_10391, tellRanks);
  zone.on(CS_10393, (player, { fightGroupId }) => {
    const matches = draws(zone).groups.map((round) => round[fightGroupId - 1] ?? []);
    // Latest round first, so whoever came further stands higher. Matches without a winner yet drop
    // out.
    const winners = matches.toReversed().flatMap((round) => round.flatMap((match) => winnerOf(match) ?? []));
    // The set keeps the first mention of a player. With A winning the third round, A and C the
    // second and A, B, C and D the first, the order becomes A, C, B, D.
    const awmZoneTop = [...new Set(winners)].map(({ role: { name }, zoneId: zoneid }) => ({ name, zoneid }));
    player.send(SC_10394, { awmZoneTop });
  });
  zone.on(CS_10387, (player, { type, round, fightGroupId, pkId }) => {
    const { groups, finals } = draws(zone);
    // Rounds and groups count from 1 in the message and from 0 here.
    const ofRound = type === FINALS ? finals[round - 1] : groups[round - 1]?.[fightGroupId - 1];
    const match = ofRound?.find(({ id }) => id === pkId);
    // A request for an unknown match gets no answer at all.
    if (!match) return;
    const [winNum1, winNum2] = match.sides.map((side) => winsOf(match, side));
    player.send(SC_10388, {
      winNum1,
      winNum2,
      recordInfo: match.fights,
      playerInfo: match.sides.map(personOf),
      pkData: match.sides.map(pkDataOf),
    });
  });
};

/** Eight of different zones meet in each group. */
export function drawGroups(zone: Zone): void {
  const teams = [...fieldOf(zone).values()];
  const state = draws(zone);
  // Must be emptied, because fightRound takes any round of finals as a sign that the groups are
  // done.
  state.finals = [];
  state.points.clear();
  // The first group gets the best of each zone, the second the next best, and so on, so players of
  // one zone cannot meet within a group. A zone with fewer than four is left out of the later
  // groups.
  const groups = Array.from({ length: GROUPS }, (_, group) => teams.flatMap((team) => team[group] ?? []));
  state.groups = [groups.map(matchesOf)];
}

/** The latest round is fought, and the next one drawn. */
export function fightRound(zone: Zone): void {
  // A full tournament takes five calls: three for the groups, one for the semifinals and one for
  // the final.
  const state = draws(zone);
  if (state.finals.length) {
    const winners = fightAll(zone, state.finals.at(-1) ?? []);
    // The final leaves one winner, so nothing more is drawn.
    if (winners.length > 1) state.finals.push(matchesOf(winners));
    return;
  }
  const winners = (state.groups.at(-1) ?? []).map((matches) => fightAll(zone, matches));
  // The length counts the round just fought. At 1 and 2 another group round follows; at 3 the four
  // winners go into the finals together.
  if (state.groups.length < GROUP_ROUNDS) state.groups.push(winners.map(matchesOf));
  else state.finals.push(matchesOf(winners.flat()));
}

export function championOf(zone: Zone): Player | undefined {
  // The second round of the finals holds just the final. Before it is drawn or decided the result
  // is undefined.
  const final = draws(zone).finals[1]?.[0];
  return final && winnerOf(final);
}

/** Everybody with points, the best first. */
export function rankedIn(zone: Zone): [Player, number][] {
  // Copied into an array, so sorting leaves the state alone. Equal points keep the order in which
  // they were first entered, and losers without a win are listed with 0.
  return [...draws(zone).points].sort(([, a], [, b]) => b - a);
}

export function zonesIn(zone: Zone): [number, number][] {
  // Players with 50 and 30 points from one zone give it 80.
  const sums = new Map<number, number>();
  for (const [{ zoneId }, points] of draws(zone).points) sums.set(zoneId, (sums.get(zoneId) ?? 0) + points);
  return [...sums].sort(([, a], [, b]) => b - a);
}

function tellRanks(player: Player): void {
  const { zone } = player;
  player.send(SC_10392, {
    zonePointRankInfo: zonesIn(zone).map(([zoneid, point]) => ({ zoneid, point })),
    heroPointRankInfo: rankedIn(zone).map(([{ role }, point]) => ({ name: role.name, point })),
  });
}

function matchesOf(players: readonly Player[]): Match[] {
  return pairsOf(players).map((sides, index) => ({ id: index + 1, sides, fights: [] }));
}

function fightAll(zone: Zone, matches: readonly Match[]): Player[] {
  const { points } = draws(zone);
  return matches.map((match) => {
    // Ends after two or three fights, since each one adds a win to one side or the other.
    while (!winnerOf(match)) fight(match);
    // Adds to earlier rounds, so a round may pass through here only once or its points would count
    // twice.
    for (const side of match.sides) points.set(side, (points.get(side) ?? 0) + POINTS * winsOf(match, side));
    return winnerOf(match) as Player;
  });
}

function fight({ sides: [one, two], fights }: Match): void {
  const battle = recordMatch(one, two, BuzhenType.wanjiebazhu);
  // This push is what lets the loop in fightAll end.
  fights.push({ recordId: battle.battleUid ?? 0, winnerId: (hasWon(battle) ? one : two).id });
}

const winsOf = ({ fights }: Match, side: Player) =>
  fights.filter(({ winnerId }) => winnerId === side.id).length;
/**
 * An exact comparison is enough, as no fight follows once a side has two wins.
 */
const winnerOf = (match: Match) => match.sides.find((side) => winsOf(match, side) === TO_WIN);

function pkOf(match: Match) {
  const playerInfo = match.sides.map((side) => ({ ...personOf(side), winNum: winsOf(match, side) }));
  return { pkId: match.id, playerInfo };
}

/** As the messages of the tournament show a player, always with his zone. */
export function personOf(player: Player) {
  const { name, icon, frame, level, totalStrendth: strength, militaryRank: stage } = player.role;
  return { hid: player.id, name, icon, frame, level, strength, stage, zoneid: player.zoneId };
}

/** The best players of eight zones. Those of the own zone who have seated a team for it come first. */
export function fieldOf(zone: Zone): Map<number, Player[]> {
  // Made-up players of the own zone get no precedence, but can still enter among the contestants.
  const own = zone.players.filter(
    (player) => !isMadeUp(player) && hasTeamFor(player, BuzhenType.wanjiebazhu),
  );
  // The set is needed because a player may be both in own and among the contestants. Players with
  // a zone id of 0 are dropped.
  const strongest = [...new Set([...own, ...contestantsOf(zone)])]
    .filter(({ zoneId }) => zoneId)
    .sort((a, b) => Number(own.includes(b)) - Number(own.includes(a)) || powerOf(b) - powerOf(a));
  const field = new Map<number, Player[]>();
  for (const player of strongest) {
    const team = field.get(player.zoneId) ?? [];
    // A ninth zone is turned away, but a zone already in can still fill up to four. As the players
    // come sorted, each team ends up with its strongest, apart from the precedence of the own
    // ones.
    if ((team.length || field.size < ZONES) && team.length < PLAYERS)
      field.set(player.zoneId, [...team, player]);
  }
  return field;
}

export const powerOf = ({ role }: Player) => role.totalStrendth;

/** The team that a player has saved. */
export function pkDataOf(player: Player) {
  const { teamList, magicWeaponStruct } = formationOf(player, BuzhenType.wanjiebazhu);
  // Only the first team counts; without one the list is empty. Skin fields are added just where
  // the feature has them.
  const showTeamStrut = (teamList[0]?.pointData ?? []).map(({ general: gid, feature }) => ({
    gid,
    starLevel: feature?.star,
    ...(feature && 'skin' in feature ? { skinId: feature.skin, skinStarLevel: feature.skinStar } : {}),
  }));
  return { showTeamStrut, magicWeaponStruct };
}
