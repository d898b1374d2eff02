/*
 * Runs the knockout of each camp on the server, from the draw to the rewards, along with the bets
 * on it. drawBracket starts a run and endRound then has to be called once for each round, in
 * order, because each call appends the matches of the next. A match is known by its index in its
 * camp's list, and bets, rounds and rewards all rely on that index. Clients ask for a bracket,
 * place a bet or ask for the champions, and after each round the real players are told anew.
 */
import { isMadeUp } from '@zone/arenas/contestants';
import { pairsOf } from '@zone/arenas/pairsOf';
import { keepTold } from '@zone/kit/keepTold';
import type { Player } from '@zone/Player';
import { playerState, zoneState } from '@zone/states';
import { goodsIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { hasWon, recordMatch } from '@/battle/Fight/Fight.zone';
import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { rowIn } from '@/tables/rowIn';
import { CS_31657, CS_31659, SC_31658, SC_31660, SC_31664 } from './CampBattle.messages';
import { ALL_CAMPS, FINAL, MatchResult, ROUNDS } from './CampBattleConst';
import { campOf, entrants, hasFought, placesIn, rankOf, teamOf } from './camps.zone';
import { Constant } from './constants';
import { openRound } from './stages.zone';

/**
 * The sides are fixed by the draw; result and reportId are filled in by fight().
 */
interface Match {
  readonly sides: readonly [Player, Player];
  result: MatchResult;
  reportId: number;
}

const BETS_OVER = 31_659;
/** The best eight by their places, as they meet. */
const PAIRS = [
  [0, 7],
  [3, 4],
  [1, 6],
  [2, 5],
] as const;

/** By camp. */
const brackets = zoneState(() => new Map<number, Match[]>());
/**
 * Not cleared by a new draw, so the champions of the last run can be shown until the next final of
 * their camp replaces them.
 */
const champions = zoneState(() => new Map<number, Player>());
/** The side that a player has backed, by match, and the run whose overlords he has seen. */
const bets = playerState(() => ({ sides: new Map<number, 1 | 2>(), hasNews: false }));

export default (zone: Zone): void => {
  zone.on(CS_31657, (player, { camp }) => tellBracket(player, camp));
  zone.on(CS_31659, bet);
  keepTold(
    zone,
    (player) => betsIn(zone, campOf(player)),
    (player) => tellBracket(player, campOf(player)),
  );
  zone.on(NProtoNum.CS_31663, (player) => {
    const state = bets(player);
    const winner = [...champions(zone)].map(([camp, { card: baseInfo }]) => ({ camp, baseInfo }));
    // The sign is 1 only for the first request after a final; the flag is cleared right after.
    player.send(SC_31664, { sign: Number(state.hasNews), winner });
    state.hasNews = false;
  });
};

/** The preliminaries are over: the best eight of each camp go on. */
export function drawBracket(zone: Zone): void {
  // Match indexes start again at 0 with each run, so an old bet would count for the new match with
  // the same index.
  for (const player of zone.players) bets(player).sides.clear();
  for (const camp of ALL_CAMPS) {
    const best = placesIn(zone, camp).map(({ player }) => player);
    const pairs = PAIRS.map(([one, two]) => [best[one], best[two]] as [Player, Player]);
    brackets(zone).set(camp, pairs.map(matchOf));
  }
}

const matchOf = (sides: readonly [Player, Player]): Match => ({
  sides,
  result: MatchResult.Open,
  reportId: 0,
});

/** The matches of a round are fought, bets are paid, and the winners meet. */
export function endRound(zone: Zone, round: number): void {
  const indexes = ROUNDS[round]?.matches ?? [];
  // All camps fight before anybody is paid, since bets need the results and the rewards need the
  // champion.
  for (const camp of ALL_CAMPS) {
    const matches = brackets(zone).get(camp) ?? [];
    const winners = indexes.flatMap((index) => {
      const match = matches[index];
      return match ? fight(match) : [];
    });
    // Appending gives the new matches their indexes: the four winners of matches 0 to 3 meet in 4
    // and 5, and the winners of those in 6.
    matches.push(...pairsOf(winners).map(matchOf));
    const [champion] = winners;
    // The first winner is a champion only if this round holds the final; in earlier rounds he is
    // just the winner of the first match.
    if (indexes.includes(FINAL) && champion) champions(zone).set(camp, champion);
  }
  for (const player of zone.players.filter((one) => !isMadeUp(one))) {
    payBet(player, indexes);
    if (indexes.includes(FINAL)) payRun(player);
    tellBracket(player, campOf(player));
  }
}

function fight(match: Match): Player {
  const [one, two] = match.sides;
  const battle = recordMatch(one, two, BuzhenType.campBattle);
  match.reportId = battle.battleUid ?? 0;
  match.result = hasWon(battle) ? MatchResult.One : MatchResult.Two;
  return hasWon(battle) ? one : two;
}

function payBet(player: Player, indexes: readonly number[]): void {
  const matches = brackets(player.zone).get(campOf(player)) ?? [];
  for (const index of indexes) {
    // A player without a bet on this match gets nothing, not even the consolation for a lost one.
    const side = bets(player).sides.get(index);
    // Compares a side with a result directly, which works because sides 1 and 2 are also the
    // values of MatchResult.One and Two.
    if (side)
      award(player, goodsIn(side === matches[index]?.result ? Constant.BetWon : Constant.BetLost), false);
  }
}

/** Whoever has signed up is paid for how far he has come. */
function payRun(player: Player): void {
  // Set before the check below, so those who did not sign up also get to see the new champions.
  bets(player).hasNews = true;
  if (!entrants(player.zone).has(player)) return;
  const { name, jl } = rowIn(table('zqzy_611'), tierOf(player));
  sendMail(player, { title: '阵营战奖励', content: `你在阵营战中获得${name}，特此嘉奖。` }, jl);
}

/** The row of the rewards: by the last match, or by the place in the preliminaries; the last one for who missed these. */
function tierOf(player: Player): number {
  const camp = campOf(player);
  // His last match shows how far he came, as only winners appear in a later one. Somebody beaten
  // in match 2 gets row 4, in match 5 row 3, and in the final row 2.
  const last = (brackets(player.zone).get(camp) ?? []).findLastIndex(({ sides }) => sides.includes(player));
  if (last < 0 && !hasFought(player)) return 7;
  if (last < 0) return rankOf(player) <= 16 ? 5 : 6;
  if (last === FINAL) return champions(player.zone).get(camp) === player ? 1 : 2;
  return last > 3 ? 3 : 4;
}

/** All bets on the matches of a camp. */
const betsIn = ({ players }: Zone, camp: number) =>
  players.filter((player) => campOf(player) === camp).flatMap((player) => [...bets(player).sides]);

function structOf({ sides, result, reportId }: Match, index: number, player: Player, camp: number) {
  const type = Number(Object.keys(ROUNDS).find((round) => ROUNDS[Number(round)]?.matches.includes(index)));
  // Bets are stored by index alone, and every camp has the same indexes, so another camp's bracket
  // must not show them.
  const backed = camp === campOf(player) ? bets(player).sides.get(index) : undefined;
  const made = betsIn(player.zone, camp);
  const stake = goodsIn(Constant.BetPrice)[0]?.[2] ?? 0;
  const [oneTeam, twoTeam] = sides.map((one, side) => {
    const isBacked = backed === side + 1;
    const isLost = result !== MatchResult.Open && result !== backed;
    // With a stake of 10 on side 1, the first team shows 10 while the match is open or won and -10
    // once side 2 has won; the second team shows 0 throughout.
    const mySupport = isBacked ? (isLost ? -stake : stake) : 0;
    return {
      ...teamOf(one),
      mySupport,
      supportNum:
        Math.round(one.role.totalStrendth / 900) +
        made.filter(([match, other]) => match === index && other === side + 1).length,
    };
  });
  return { type, oneTeam, twoTeam, result, reportId };
}

function tellBracket(player: Player, camp: number): void {
  const matches = brackets(player.zone).get(camp) ?? [];
  const battleData = matches.map((match, index) => structOf(match, index, player, camp));
  player.send(SC_31658, { camp, battleData });
}

/** One bet a round, before its deadline, for exactly the price. */
function bet(player: Player, { camp, index, num, teamId }: Of<typeof CS_31659>): void {
  const match = brackets(player.zone).get(camp)?.[index];
  // Without an open round the list is empty, and so every bet is refused.
  const ofRound = ROUNDS[openRound(player.zone)]?.matches ?? [];
  const price = goodsIn(Constant.BetPrice);
  const { sides } = bets(player);
  // Looks at the whole round, not just at this match: in a round of matches 4 and 5, a bet on 4
  // rules out one on 5.
  const isAllowed =
    camp === campOf(player) && ofRound.includes(index) && !ofRound.some((one) => sides.has(one));
  if (!match || !isAllowed || num !== price[0]?.[2] || (teamId !== 1 && teamId !== 2)) {
    player.refuse(BETS_OVER);
    return;
  }
  // Charged after all checks and before the bet is stored, so a refused bet costs nothing and an
  // unpaid one does not count.
  if (!player.charge(price)) return;
  sides.set(index, teamId);
  // Built after the bet is stored, so the answer already includes it in the support.
  player.send(SC_31660, { index, battleData: structOf(match, index, player, camp) });
}
