import { chooseSome, isMadeUp } from '@zone/arenas/contestants';
import { keepSeasons, seasonOf } from '@zone/arenas/Season';
import { isNeighbour } from '@zone/core/neighbours';
import { type Goods, ITEM, structsOf } from '@zone/goods';
import type { Player } from '@zone/Player';
import { dailyState, playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { hasWon, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { TeQuanType } from '@/core/enums/ComConst';
import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import { rankBy } from '@/player/Rank/Rank.zone';
import { rankType } from '@/player/Rank/RankConst';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { privilegeOf } from '@/player/Vip/Vip.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { JADE, STONES } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  type ArenaEnemyStrut,
  type ArenaReportStrut,
  CS_20203,
  CS_20207,
  CS_20211,
  CS_20213,
  SC_20200,
  SC_20202,
  SC_20204,
  SC_20206,
  SC_20208,
  SC_20210,
  SC_20212,
  SC_20214,
  SC_20216,
} from './TiandiBang.messages';

const SEASON = 3 * 86_400;
const FIRST_SCORE = 1_000;
const SCORE_A_LEVEL = 25;
const PODIUM = 3;
const OFFERED = 3;
/** Opponents come from so many players whose scores are the nearest. */
const NEAREST = 9;
const KEPT_REPORTS = 30;
/** One in so many made-up players has no card. */
const VEILED = 5;
const MERIT = 7;
const WON: readonly Goods[] = [
  [MERIT, 0, 10],
  [STONES, 0, 2_000],
];
const LOST: readonly Goods[] = [[STONES, 0, 500]];

const constant = (id: number) => table('xtcs_206')[id]?.num ?? 0;
const ticketPrice = () => constant(200406);
const ticket = () => constant(200409);
const ticketsADay = () => constant(200412);

const standing = playerState((player) => ({
  score: firstScoreOf(player),
  fightTimes: 0,
  lastFightTime: 0,
  fightTimesReceive: [] as number[],
  levelReceive: [] as number[],
  offered: [] as Player[],
  /** How often opponents have been chosen. */
  turn: 0,
  reports: [] as Values<ArenaReportStrut>[],
}));
const today = dailyState(() => ({ freeTimes: 3, buyTimes: 0, isPaid: false }));

export default (zone: Zone): void => {
  keepSeasons(zone, UIConstEnum.tiandibang, [SEASON], tell, () => endSeason(zone));
  zone.onDay((player) => {
    payForDay(player);
    tell(player);
  });
  setFoe(zone, BuzhenType.Arena, (_, rid) => zone.find(rid));
  rankBy(zone, rankType.hae, (player) => (isRanked(player) ? { value: standing(player).score } : null));
  zone.on(NProtoNum.CS_20201, (player) => tellArena(player));
  zone.on(CS_20203, challenge);
  zone.on(NProtoNum.CS_20205, (player) => player.send(SC_20206, { fightInfo: offerTo(player) }));
  zone.on(CS_20207, buyTickets);
  zone.on(NProtoNum.CS_20209, (player) => player.send(SC_20210, { reportList: standing(player).reports }));
  zone.on(CS_20211, claimMilestone);
  zone.on(CS_20213, claimTier);
};

function tell(player: Player): void {
  const seasonEndTime = seasonEndIn(player.zone);
  player.send(SC_20200, { ...standing(player), ...today(player), seasonEndTime });
}

function tellArena(player: Player): void {
  const { zone } = player;
  player.send(SC_20202, {
    myScore: standing(player).score,
    myRank: rankOf(player),
    seasonEndTime: seasonEndIn(zone),
    rankInfo: podiumOf(zone),
    fightInfo: offerTo(player),
  });
}

const seasonEndIn = (zone: Zone) => seasonOf(zone, UIConstEnum.tiandibang).endOf();

function firstScoreOf(player: Player): number {
  return FIRST_SCORE + (isMadeUp(player) ? player.role.level * SCORE_A_LEVEL : 0);
}

/** Everybody who has fought, the best first. */
function ladderOf({ players }: Zone): Player[] {
  return players.filter(isRanked).sort((a, b) => standing(b).score - standing(a).score);
}

function isRanked(player: Player): boolean {
  return isNeighbour(player) || standing(player).fightTimes > 0;
}

function rankOf(player: Player): number {
  return ladderOf(player.zone).indexOf(player) + 1;
}

function podiumOf(zone: Zone) {
  return ladderOf(zone).slice(0, PODIUM).map(structOf);
}

function structOf(player: Player) {
  const { id: rid, role } = player;
  return {
    rid,
    name: role.name,
    score: standing(player).score,
    strength: role.totalStrendth,
    model: role.modelId,
    isRobot: isMadeUp(player) && rid % VEILED === 0,
    head: role.icon,
    headFrame: role.frame,
  };
}

/** Chooses new opponents. */
function offerTo(player: Player): Values<ArenaEnemyStrut>[] {
  const own = standing(player);
  const distance = (other: Player) => Math.abs(standing(other).score - own.score);
  const nearest = ladderOf(player.zone)
    .filter((other) => other !== player)
    .sort((a, b) => distance(a) - distance(b))
    .slice(0, NEAREST);
  own.offered = chooseSome(nearest, OFFERED, ++own.turn);
  return own.offered.map((other) => ({ ...structOf(other), addScore: gainOf(player, other) }));
}

/** More for a victory over somebody better. */
function gainOf(player: Player, rival: Player): number {
  const ahead = standing(rival).score - standing(player).score;
  return Math.min(50, Math.max(1, 20 + Math.round(ahead / 25)));
}

function challenge(player: Player, { rid }: Of<typeof CS_20203>): void {
  const { zone } = player;
  const own = standing(player);
  const rival = own.offered.find(({ id }) => id === rid);
  if (!rival || !payForFight(player)) return;
  own.fightTimes++;
  own.lastFightTime = zone.time;
  report(player, TaskKind.Battle);
  const gain = gainOf(player, rival);
  const before = podiumOf(zone);
  const battle = recordBattle(zone, ownTeam(player, BuzhenType.Arena), ownTeam(rival, BuzhenType.Arena), {
    system: UIConstEnum.tiandibang,
    details: (isWon) => ({
      fightTimes: own.fightTimes,
      freeTimes: today(player).freeTimes,
      myScoreChange: isWon ? gain : 0,
      enemyScoreChange: isWon ? -gain : 0,
    }),
    rewards: structsOf(WON),
    consolation: structsOf(LOST),
  });
  const isWon = hasWon(battle);
  if (isWon) {
    own.score += gain;
    standing(rival).score -= gain;
  }
  keepReport(player, rival, battle.battleUid, isWon, isWon ? gain : 0);
  keepReport(rival, player, battle.battleUid, !isWon, isWon ? gain : 0);
  player.grant(isWon ? WON : LOST);
  player.send(SC_20204, {});
  tellArena(player);
  player.send(SC_690, battle);
  tell(rival);
  const after = podiumOf(zone);
  if (JSON.stringify(after) !== JSON.stringify(before)) zone.tellAll(SC_20216, { rankInfo: after });
}

/** Free fights first, then a ticket. */
function payForFight(player: Player): boolean {
  if (!today(player).freeTimes) return player.charge([[ITEM, ticket(), 1]]);
  today(player).freeTimes--;
  return true;
}

function keepReport(player: Player, other: Player, reportId = 0, isWon: boolean, changeScore: number): void {
  const { name, icon: head, frame: headFrame, level } = other.role;
  const { time } = player.zone;
  const { reports } = standing(player);
  reports.unshift({ reportId, name, head, headFrame, level, result: Number(isWon), changeScore, time });
  reports.splice(KEPT_REPORTS);
}

function buyTickets(player: Player, { num }: Of<typeof CS_20207>): void {
  const state = today(player);
  const limit = ticketsADay() + privilegeOf(player, TeQuanType.tiandibang);
  if (num < 1 || state.buyTimes + num > limit || !player.charge([[JADE, 0, num * ticketPrice()]])) return;
  state.buyTimes += num;
  player.grant([[ITEM, ticket(), num]]);
  player.send(SC_20208, { buyTimes: state.buyTimes });
}

function claimMilestone(player: Player, { id }: Of<typeof CS_20211>): void {
  const row = table('T_106')[id];
  const { fightTimes, fightTimesReceive } = standing(player);
  if (!row || fightTimes < row.tzcs || fightTimesReceive.includes(id)) return;
  fightTimesReceive.push(id);
  award(player, row.reward);
  player.send(SC_20212, { id });
}

function claimTier(player: Player, { id }: Of<typeof CS_20213>): void {
  const row = Object.values(table('T_107')).find(({ dw }) => Number(dw) === id);
  const { score, levelReceive } = standing(player);
  if (!row || score < Number(row.dcjf) || levelReceive.includes(id)) return;
  levelReceive.push(id);
  award(player, row.reward);
  player.send(SC_20214, { id });
}

/** Yesterday's place is paid on the first visit of a day. */
function payForDay(player: Player): void {
  const state = today(player);
  if (!state.isPaid) payForRank(player, '天地榜每日奖励', table('T_105'));
  state.isPaid = true;
}

function payForRank(player: Player, title: string, ranges: Readonly<Record<string, Row<'T_104'>>>): void {
  const rank = rankOf(player);
  const range = Object.values(ranges).find(({ zxpm, zgpm }) => zxpm <= rank && rank <= zgpm);
  if (range) sendMail(player, { title, content: `你在天地榜位列第${rank}名，特此嘉奖。` }, range.reward);
}

function endSeason(zone: Zone): void {
  for (const player of ladderOf(zone).filter((one) => !isMadeUp(one))) {
    payForRank(player, '天地榜赛季奖励', table('T_104'));
  }
  for (const player of zone.players) {
    Object.assign(standing(player), { score: firstScoreOf(player), levelReceive: [] });
  }
}
