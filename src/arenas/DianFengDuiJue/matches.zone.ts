/*
 * Runs the matches on the server: it finds a rival, takes the ticket, fights the whole match at
 * once and then hands out its fights one at a time. A request passes through `findOpponent` and
 * `begin`, which stores the match in `history` and settles the scores; `playNext` later works
 * through `coming`, and `playRecorded` reads the kept matches. The module and `tell.zone` import
 * each other, which works because each uses the other's names just inside functions that run after
 * loading.
 */
import { crossCard } from '@zone/arenas/contestants';
import { seasonOf } from '@zone/arenas/Season';
import { keepLatest } from '@zone/kit/keepLatest';
import { Tickets } from '@zone/kit/Tickets';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { goodsIn, numberIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import {
  CS_31761,
  CS_31769,
  CS_31779,
  SC_31762,
  SC_31768,
  SC_31776,
  SC_31778,
  type TopBattleRecord,
} from './DianFengDuiJue.messages';
import { entryOf, rankOf, rivalOf, scoreAfter, standingOf } from './ladder.zone';
import { TEAM_LIMITS } from './teamLimits';
import { tell } from './tell.zone';

type Fight = Values<SC_690>;

/**
 * The record goes to the client as a line of the history, while the fights stay here until one is
 * asked for again.
 */
interface Match {
  readonly record: Values<TopBattleRecord>;
  readonly fights: readonly Fight[];
}

const SYSTEM = UIConstEnum.DianFengDuiJue_Main;
const [NO_TEAMS, SEASON_OVER] = [31_767, 31_769];
const BOUGHT_A_DAY = 10;
const VICTORIES = 2;
const KEPT_MATCHES = 20;
const VIRTUE = AttrNameConst.gong_de;
/** What winners and losers get. */
const [WINNERS, LOSERS] = [20, 10];
/** The results of a match and of its fights. */
const [WON, LOST] = [1, 2];

const tickets = new Tickets({
  ticket: () => goodsIn(Constant.Ticket),
  price: () => goodsIn(Constant.TicketPrice)[0]?.[2] ?? 0,
  forSale: () => BOUGHT_A_DAY,
  free: () => numberIn(Constant.FreeADay),
});
export const today = dailyState(() => ({ count: 0 }));
const history = playerState(() => ({
  matches: [] as Match[],
  /** What is left of the present match, beginning with the fight that was sent last. */
  coming: [] as Fight[],
  /** Over which line that went. */
  line: null as Player['connection'],
}));

export default (zone: Zone): void => {
  // A purchase that fails gets no answer from here.
  zone.on(CS_31761, (player, { count }) => {
    if (tickets.buy(player, count)) player.send(SC_31762, ticketsOf(player));
  });
  zone.on(NProtoNum.CS_31767, findOpponent);
  zone.on(CS_31769, playNext);
  zone.on(NProtoNum.CS_31775, (player) => {
    player.send(SC_31776, { records: history(player).matches.map(({ record }) => record) });
  });
  zone.on(CS_31779, playRecorded);
};

/** What is left of them today. */
export function ticketsOf(player: Player) {
  return { freeCount: tickets.freeOf(player), canBuyCount: BOUGHT_A_DAY - tickets.boughtBy(player) };
}

function findOpponent(player: Player): void {
  const rival = rivalOf(player);
  // Checks the teams as they would fight, after the cut to their limits; a single empty one is
  // enough to refuse.
  const hasTeams = TEAM_LIMITS.every((_, team) => teamOf(player, team).warriors.length);
  if (seasonOf(player.zone, SYSTEM).stage) player.refuse(SEASON_OVER);
  else if (!hasTeams) player.refuse(NO_TEAMS);
  else if (rival && tickets.payFight(player)) begin(player, rival);
}

/** The whole match is fought at once, and shown fight by fight. */
function begin(player: Player, rival: Player): void {
  player.send(SC_31768, { freeCount: tickets.freeOf(player), playerData: entryOf(rival) });
  today(player).count++;
  standingOf(player).challenges++;
  report(player, TaskKind.Battle);
  const match = fightMatch(player, rival);
  keepLatest(history(player).matches, match, KEPT_MATCHES);
  // The fights are copied because `playNext` shifts them out of `coming`, which would otherwise
  // empty the match kept for replays. The null line marks that nothing has been sent yet.
  Object.assign(history(player), { coming: [...match.fights], line: null });
  // Must follow `fightMatch`, which works out the new scores from the standings as they were;
  // settled earlier, the match would count twice in what its last fight shows.
  settle(player, rival, match.record.win === 1);
}

function settle(player: Player, rival: Player, isWon: boolean): void {
  const [own, other] = [player, rival].map(standingOf);
  if (!own || !other) return;
  own.score = scoreAfter(own.score, isWon);
  // The best score never falls, and the rewards for tiers rest on it.
  own.best = Math.max(own.best, own.score);
  other.score = scoreAfter(other.score, !isWon);
  player.grant([[VIRTUE, 0, isWon ? WINNERS : LOSERS]]);
}

function fightMatch(player: Player, rival: Player): Match {
  const { time } = player.zone;
  const { name, icon, frame } = rival.role;
  const results: number[] = [];
  const count = (result: number) => results.filter((other) => other === result).length;
  const isDecided = () => [WON, LOST].some((result) => count(result) === VICTORIES);
  const details = (hasWon: boolean) => {
    // Built before the new result is added, so it tells how the match stood when the fight began.
    // With a victory, a defeat and a victory the three fights carry 0_0_0, 1_0_0 and 1_2_0.
    const result = TEAM_LIMITS.map((_, index) => results[index] ?? 0).join('_');
    results.push(hasWon ? WON : LOST);
    const fight = { key: time, index: results.length, enemy: { name, icon, frame }, result };
    if (!isDecided()) return fight;
    // Just the deciding fight carries the outcome and both new scores.
    return {
      ...fight,
      final_result: hasWon ? WON : LOST,
      score: scoreAfter(standingOf(player).score, hasWon),
      enemy_score: scoreAfter(standingOf(rival).score, !hasWon),
    };
  };
  const fights: Fight[] = [];
  // The number of results picks the next team, and `details` is what adds to them, so the loop
  // ends only if `recordBattle` calls it. Two victories are needed, hence the third fight decides
  // at the latest: after 1, 2 any result makes a pair.
  while (!isDecided()) {
    const [own, enemy] = [player, rival].map((side) => teamOf(side, results.length));
    if (own && enemy) fights.push(recordBattle(player.zone, own, enemy, { system: SYSTEM, details }));
  }
  const win = Number(count(WON) === VICTORIES);
  return { record: { time, win, attacker: crossCard(player), defence: crossCard(rival) }, fights };
}

function teamOf(player: Player, team: number) {
  const seated = ownTeam(player, BuzhenType.dianFengDuiJue, team);
  // Cuts a copy, from the front: of five pets seated in the second team, the first three fight.
  return { ...seated, warriors: seated.warriors.slice(0, TEAM_LIMITS[team]) };
}

/**
 * What the match has changed is told before its last fight, whose result shows it. Over a new line the latest fight is
 * sent again: it may have been lost with the former one.
 */
function playNext(player: Player): void {
  const own = history(player);
  // With fights A and B, the first call sends A, the next on the same line drops A and sends B,
  // and a third finds nothing left.
  if (own.line === player.connection) own.coming.shift();
  own.line = player.connection;
  const [fight, ...later] = own.coming;
  if (!fight) return;
  if (!later.length) {
    const { score, best } = standingOf(player);
    player.send(SC_31778, { score, myRank: rankOf(player), historyScore: best });
    tell(player);
  }
  player.send(SC_690, fight);
}

function playRecorded(player: Player, { key, index }: Of<typeof CS_31779>): void {
  const match = history(player).matches.find(({ record }) => record.time === key);
  // Fights are numbered from 1 on. An unknown key or number finds nothing, and the request is
  // passed over.
  const fight = match?.fights[index - 1];
  // The mark goes into a copy, so the stored fight stays as it was.
  if (fight) player.send(SC_690, { ...fight, record: 1 });
}
