import { pairsOf } from '@zone/arenas/pairsOf';
import type { Player } from '@zone/Player';
import { zoneState } from '@zone/states';
import type { Zone } from '@zone/Zone';
import { ladderOf } from '@/arenas/TiandiBang/ladder.zone';
import { lineUpOf } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { hasWon, recordMatch } from '@/battle/Fight/Fight.zone';
import { BattleType } from '@/core/enums/ComConst';
import { tellBets } from './bets.zone';
import { CS_31109, CS_31111, SC_31110, SC_31112, SC_31118 } from './FengShenBang.messages';
import { Bracket, FINAL, MatchResult, OwnMatches, THIRD_PLACE } from './FengShenBangConst';

export interface Match {
  readonly round: number;
  readonly group: number;
  readonly sides: readonly [Player, Player];
  result: MatchResult;
  reportId: number;
}

const [FIELD, GROUPS, LAST_EIGHT] = [64, 8, 0];
const SEMI_FINAL = 4;
/** The best of a group meet as late as they can. */
const SEEDS = [0, 7, 3, 4, 1, 6, 2, 5];
const [ABOUT_TO_BEGIN, OVER] = [1, 2];

const tournament = zoneState(() => ({
  /** By group; the last eight are that of 0. */
  brackets: new Map<number, Match[]>(),
  /** Those of the present round. */
  current: [] as Match[],
}));

export default (zone: Zone): void => {
  zone.on(CS_31109, (player, { type }) =>
    type === OwnMatches.Fought ? tellOwnMatches(player) : tellBets(player),
  );
  zone.on(CS_31111, (player, { group }) => tellBracket(player, group));
};

/** The first 64 of the score arena take part, spread over the groups. */
export function beginTournament(zone: Zone): void {
  const state = tournament(zone);
  const field = ladderOf(zone).slice(0, FIELD);
  state.brackets.clear();
  for (let group = 1; group <= GROUPS; group++) {
    const players = SEEDS.flatMap((seed) => field[seed * GROUPS + group - 1] ?? []);
    state.brackets.set(group, pair(players, FIELD, group));
  }
  state.current = [...state.brackets.values()].flat();
}

/** The winners of the latest round meet; the losers of the semi-finals fight for the third place. */
export function drawRound(zone: Zone, round: number): void {
  const state = tournament(zone);
  const fought = [...state.brackets.values()].flat();
  const before = (earlier: number) => fought.filter((match) => match.round === earlier);
  if (round <= Bracket.LastEight) {
    const former = before(round === FINAL ? SEMI_FINAL : 2 * round);
    const players = former.map(round === THIRD_PLACE ? loserOf : winnerOf);
    state.current = pair(players, round, 0);
    state.brackets.set(LAST_EIGHT, [...(state.brackets.get(LAST_EIGHT) ?? []), ...state.current]);
    return;
  }
  state.current = [...state.brackets].flatMap(([group, matches]) => {
    const winners = matches.filter((match) => match.round === 2 * round).map(winnerOf);
    const drawn = pair(winners, round, group);
    matches.push(...drawn);
    return drawn;
  });
}

function pair(players: readonly Player[], round: number, group: number): Match[] {
  return pairsOf(players).map((sides, index) => {
    // Both semi-finals are told apart by letters.
    const letter = round === SEMI_FINAL ? index + 1 : group;
    return { round, group: letter, sides, result: MatchResult.Open, reportId: 0 };
  });
}

export function fightRound(zone: Zone): void {
  for (const match of tournament(zone).current) {
    const [one, two] = match.sides;
    const battle = recordMatch(one, two, BuzhenType.fengshenbang, { type: BattleType.fengshenbang });
    match.reportId = battle.battleUid ?? 0;
    match.result = hasWon(battle) ? MatchResult.One : MatchResult.Two;
  }
}

const winnerOf = ({ sides: [one, two], result }: Match) => (result === MatchResult.One ? one : two);
const loserOf = ({ sides: [one, two], result }: Match) => (result === MatchResult.One ? two : one);

/** The match of the round on which everybody can bet: the one whose weaker side is the strongest. */
export function openMatch(zone: Zone): Match | undefined {
  const strength = ({ sides }: Match) => Math.min(...sides.map(({ role }) => role.totalStrendth));
  return tournament(zone).current.toSorted((a, b) => strength(b) - strength(a))[0];
}

/** Everybody who has been beaten for good, and in the end the champion, the best first. */
export function placed(zone: Zone): Player[] {
  const fought = [...tournament(zone).brackets.values()].flat().filter(({ result }) => result);
  const final = fought.filter(({ round }) => round === FINAL);
  const third = fought.filter(({ round }) => round === THIRD_PLACE);
  const others = [8, 16, 32, 64].flatMap((round) =>
    fought.filter((match) => match.round === round).map(loserOf),
  );
  return [...final, ...third].flatMap((match) => [winnerOf(match), loserOf(match)]).concat(others);
}

/** 0 for whoever is still in it, or takes no part. */
export function finalRankOf(player: Player): number {
  const last = matchesOf(player).at(-1);
  if (!last?.result) return 0;
  const hasWon = winnerOf(last) === player;
  if (last.round <= THIRD_PLACE) return 2 * last.round - Number(hasWon);
  if (hasWon || last.round === SEMI_FINAL) return 0;
  const ofRound = [...tournament(player.zone).brackets.values()]
    .flat()
    .filter(({ round }) => round === last.round);
  return last.round / 2 + 1 + ofRound.indexOf(last);
}

function matchesOf(player: Player): Match[] {
  const { brackets } = tournament(player.zone);
  const groups = [...brackets].filter(([group]) => group !== LAST_EIGHT).flatMap(([, matches]) => matches);
  return [...groups, ...(brackets.get(LAST_EIGHT) ?? [])].filter(({ sides }) => sides.includes(player));
}

/** 0 for whoever takes no part. */
export function groupOf(player: Player): number {
  return matchesOf(player)[0]?.group ?? 0;
}

export function structOf({ round, group, sides, result, reportId }: Match) {
  const [oneTeam, twoTeam] = sides.map((side) => {
    return { baseInfo: side.card, team: lineUpOf(side, BuzhenType.fengshenbang) };
  });
  return { round, group, oneTeam, twoTeam, result, reportId };
}

function tellBracket(player: Player, group: number): void {
  const matches = tournament(player.zone).brackets.get(group) ?? [];
  player.send(SC_31112, { group, battleData: matches.map(structOf) });
}

/** All that are played at a time. */
export function tellBrackets(player: Player, type: Bracket): void {
  const { brackets } = tournament(player.zone);
  for (const group of brackets.keys())
    if ((group === LAST_EIGHT) === (type === Bracket.LastEight)) tellBracket(player, group);
}

/** The latest first. */
export function tellOwnMatches(player: Player): void {
  player.send(SC_31110, {
    type: OwnMatches.Fought,
    battleData: matchesOf(player).toReversed().map(structOf),
  });
}

/** The player hears of his match before and after it. */
export function announceMatch(player: Player, isBefore: boolean): void {
  const match = tournament(player.zone).current.find(({ sides }) => sides.includes(player));
  if (match) player.send(SC_31118, { type: isBefore ? ABOUT_TO_BEGIN : OVER, battleData: structOf(match) });
}
