import { cardFor, chooseSome, contestantsOf, isMadeUp } from '@zone/arenas/contestants';
import { keepSeasons, seasonOf } from '@zone/arenas/Season';
import { type Goods, structsOf } from '@zone/goods';
import type { Player } from '@zone/Player';
import { dailyState, playerState, zoneState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { setFoe } from '@/battle/BuZhen/BuZhen.zone';
import { BuzhenType } from '@/battle/BuZhen/BuzhenType';
import { SC_690 } from '@/battle/Fight/Fight.messages';
import { hasWon, ownTeam, recordBattle } from '@/battle/Fight/Fight.zone';
import { award } from '@/player/Bag/Bag.zone';
import { sendMail } from '@/player/Email/Email.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import type { Values } from '@/protocol/MessageType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  CS_31741,
  CS_31743,
  CS_31745,
  CS_31747,
  CS_31751,
  CS_31753,
  CS_31755,
  CS_31759,
  SC_31740,
  SC_31742,
  SC_31744,
  SC_31746,
  SC_31748,
  SC_31752,
  SC_31754,
  SC_31756,
  SC_31788,
  type XiuLuoReport,
} from './XiuLuoZhanChang.messages';

const { xiuLuoZhanchang_Main: SYSTEM } = UIConstEnum;
const DAY = 86_400;
/** The fights, and then a rest. */
const STAGES = [3 * DAY, 600];
const FIGHTS = 0;
/** 21:00, in seconds after the day's beginning at 08:00. */
const EVENING = 13 * 3_600;
const PODIUM = 3;
const PAGE = 10;
const OFFERED = 5;
const MOST_SWEPT = 5;
const TICKETS_A_DAY = 5;
const KEPT_REPORTS = 30;
/** Somebody attacks a player who has a place, so many seconds after the last time. */
const PEACE = 600;
const MOVED_ON = 31743;
enum Side {
  Attack,
  Defence,
}

const constant = (id: number) => table('xtcs_206')[id];
const goodsIn = (id: number) => (constant(id)?.other ?? []) as GoodsList;
const ticketsFor = (count: number) =>
  goodsIn(212301).map(([type, id, each]): Goods => [type, id, each * count]);

/** Who holds the places, the best first. Players come in with their first victory. */
const ladder = zoneState((zone) => ({ places: contestantsOf(zone) }));

const standing = playerState(() => ({
  historyRank: 0,
  totalTime: 0,
  status: 0,
  ids: [] as number[],
  offered: [] as Player[],
  /** How often opponents have been chosen. */
  turn: 0,
  reports: { [Side.Attack]: [], [Side.Defence]: [] } as Record<Side, Values<XiuLuoReport>[]>,
  attackedAt: 0,
}));
const today = dailyState(() => ({ buyTime: 0, hasTickets: false, isPaid: false }));

export default (zone: Zone): void => {
  keepSeasons(zone, SYSTEM, STAGES, tell, ({ stage }) => {
    if (stage === FIGHTS) ladder(zone).places = contestantsOf(zone);
    else paySeason(zone);
  });
  zone.onDay(tell);
  zone.onBeat(payEvening);
  zone.onBeat(attackNowAndThen);
  setFoe(zone, BuzhenType.xiuluozhanchang, (_, rank) => ladder(zone).places[rank - 1]);
  zone.on(NProtoNum.CS_31757, (player) => {
    giveTickets(player);
    tell(player);
  });
  zone.on(CS_31741, (player, { status }) => tellOpponents(player, status === 1));
  zone.on(CS_31743, challenge);
  zone.on(CS_31745, (player, { type }) => {
    const reports = standing(player).reports[type as Side] ?? [];
    player.send(SC_31746, { type, reports });
  });
  zone.on(CS_31747, tellPage);
  zone.on(CS_31751, skip);
  zone.on(CS_31753, buyTickets);
  zone.on(CS_31755, claim);
  zone.on(CS_31759, avenge);
};

/** The season goes first: without it the client lights no dots. */
function tell(player: Player): void {
  const { zone } = player;
  const season = seasonOf(zone, SYSTEM);
  const { historyRank, totalTime, status, ids, offered } = standing(player);
  if (!offered.length) chooseOpponents(player);
  player.send(SC_31788, { seasonEndTime: season.endOf(FIGHTS), beginTime: season.begin });
  player.send(SC_31740, {
    myRank: rankOf(player),
    buyTime: today(player).buyTime,
    ...{ historyRank, totalTime, status, ids },
    enemys: opponentsOf(player),
    rankList: ladder(zone)
      .places.slice(0, PODIUM)
      .map((holder) => placeOf(player, holder)),
  });
}

function rankOf(player: Player): number {
  return ladder(player.zone).places.indexOf(player) + 1;
}

function placeOf(viewer: Player, holder: Player) {
  return { rank: rankOf(holder), playerData: cardFor(viewer, holder) };
}

/** Players who have no place yet stand behind everybody. */
function standOf(player: Player): number {
  return rankOf(player) || ladder(player.zone).places.length + 1;
}

/** Three who are better, if there are, and the others behind the player. */
function chooseOpponents(player: Player): void {
  const { places } = ladder(player.zone);
  const own = standOf(player) - 1;
  const reach = Math.max(OFFERED, Math.ceil(own / 3));
  const state = standing(player);
  state.turn++;
  const isPlaced = places[own] === player;
  const better = chooseSome(places.slice(Math.max(0, own - reach), own), isPlaced ? 3 : OFFERED, state.turn);
  const behind = places.slice(own + 1, own + 1 + reach);
  state.offered = [...better, ...chooseSome(behind, OFFERED - better.length, state.turn)];
}

function opponentsOf(player: Player) {
  return standing(player)
    .offered.map((opponent) => placeOf(player, opponent))
    .sort((a, b) => a.rank - b.rank);
}

function tellOpponents(player: Player, others: boolean): void {
  if (others || !standing(player).offered.length) chooseOpponents(player);
  player.send(SC_31742, { enemys: opponentsOf(player) });
}

function tellPlace(player: Player): void {
  const { historyRank, totalTime } = standing(player);
  player.send(SC_31744, { myRank: rankOf(player), totalTime, historyRank });
}

function tellPage(player: Player, { page }: Of<typeof CS_31747>): void {
  const { places } = ladder(player.zone);
  const rankStruct = (holder: Player) => ({ rank: rankOf(holder), playerInfo: cardFor(player, holder) });
  player.send(SC_31748, {
    page,
    ranks: places.slice((page - 1) * PAGE, page * PAGE).map(rankStruct),
    myRank: rankOf(player) ? rankStruct(player) : null,
  });
}

const isRunning = ({ zone }: Player) => seasonOf(zone, SYSTEM).stage === FIGHTS;

function challenge(player: Player, { rank, sweep }: Of<typeof CS_31743>): void {
  const rival = ladder(player.zone).places[rank - 1];
  if (!isRunning(player)) return;
  if (!rival || !standing(player).offered.includes(rival)) player.refuse(MOVED_ON);
  else if (sweep) sweepPast(player, rival);
  else fight(player, rival);
}

/** Up to five victories at once over somebody behind the player. */
function sweepPast(player: Player, rival: Player): void {
  const own = rankOf(player);
  const held = [5, 4, 3, 2, 1].find((count) => player.canPay(ticketsFor(count))) ?? 1;
  const count = Math.min(MOST_SWEPT, held);
  if (!own || own > rankOf(rival) || !player.charge(ticketsFor(count))) return;
  standing(player).totalTime += count;
  award(
    player,
    goodsIn(212307).map(([type, id, each]): Goods => [type, id, each * count]),
  );
  tellPlace(player);
  tellOpponents(player, true);
}

function fight(player: Player, rival: Player): void {
  if (rival === player || !player.charge(ticketsFor(1))) return;
  const { zone } = player;
  const before = standOf(player);
  const target = rankOf(rival);
  const { name, icon, frame } = rival.role;
  standing(player).totalTime++;
  report(player, TaskKind.Battle);
  const battle = recordBattle(zone, teamOf(player), teamOf(rival), {
    system: SYSTEM,
    details: (isWon) => ({
      enemy: { name, icon, frame },
      ...(isWon && target < before && { rank: target }),
    }),
    rewards: structsOf(goodsIn(212307)),
    consolation: structsOf(goodsIn(212307)),
  });
  settle(player, rival, battle);
  player.grant(goodsIn(212307));
  player.send(SC_690, battle);
  tellPlace(player);
  tellOpponents(player, true);
}

const teamOf = (player: Player) => ownTeam(player, BuzhenType.xiuluozhanchang);

/** A victory over somebody better swaps both. */
function settle(attacker: Player, defender: Player, battle: Values<SC_690>): void {
  const isWon = hasWon(battle);
  const { places } = ladder(attacker.zone);
  const [own, other] = [places.indexOf(attacker), places.indexOf(defender)];
  if (isWon && (own < 0 || own > other)) {
    places[other] = attacker;
    if (own < 0) places.push(defender);
    else places[own] = defender;
  }
  for (const player of [attacker, defender]) {
    const state = standing(player);
    const rank = rankOf(player);
    state.historyRank = Math.min(state.historyRank || rank, rank || state.historyRank);
  }
  keepReport(attacker, Side.Attack, attacker, defender, battle, isWon);
  keepReport(defender, Side.Defence, attacker, defender, battle, !isWon);
  defender.send(NProtoNum.SC_31790);
  tellPlace(defender);
}

function keepReport(
  player: Player,
  side: Side,
  attacker: Player,
  defender: Player,
  { battleUid }: Values<SC_690>,
  isWon: boolean,
): void {
  const reports = standing(player).reports[side];
  reports.unshift({
    time: player.zone.time,
    result: Number(isWon),
    report: battleUid,
    playerData: cardFor(player, attacker),
    enemyData: cardFor(player, defender),
  });
  reports.splice(KEPT_REPORTS);
}

/** Only who has beaten the player. */
function avenge(player: Player, { hid }: Of<typeof CS_31759>): void {
  const defeats = standing(player).reports[Side.Defence].filter(({ result }) => !result);
  const rival = defeats.some(({ playerData }) => playerData?.rid === hid) && player.zone.find(hid);
  if (rival && isRunning(player)) fight(player, rival);
}

/** The next one behind a player wants his place. */
function attackNowAndThen(player: Player): void {
  const { zone } = player;
  const rank = rankOf(player);
  const state = standing(player);
  state.attackedAt ||= zone.time;
  if (!rank || !isRunning(player) || zone.time < state.attackedAt + PEACE) return;
  state.attackedAt = zone.time;
  const rival = ladder(zone).places.slice(rank).find(isMadeUp);
  if (rival) settle(rival, player, recordBattle(zone, teamOf(rival), teamOf(player), { system: SYSTEM }));
}

function skip(player: Player, { status }: Of<typeof CS_31751>): void {
  const state = standing(player);
  if (state.totalTime < (constant(212308)?.num ?? 0)) return;
  state.status = Number(status === 1);
  player.send(SC_31752, { status: state.status });
}

/** Some are free every day. */
function giveTickets(player: Player): void {
  const state = today(player);
  if (state.hasTickets) return;
  state.hasTickets = true;
  player.grant(ticketsFor(TICKETS_A_DAY));
}

function buyTickets(player: Player, { buyTime }: Of<typeof CS_31753>): void {
  const state = today(player);
  const limit = constant(212303)?.num ?? 0;
  const price = constant(212302)?.num ?? 0;
  if (buyTime < 1 || state.buyTime + buyTime > limit) return;
  if (!player.charge([[JADE, 0, buyTime * price]])) return;
  state.buyTime += buyTime;
  player.grant(ticketsFor(buyTime));
  player.send(SC_31754, { totalTime: standing(player).totalTime, buyTime: state.buyTime });
}

function claim(player: Player, { id }: Of<typeof CS_31755>): void {
  const band = table('xlzcpm_615')[id];
  const { historyRank, ids } = standing(player);
  if (!band || !historyRank || historyRank > band.up || ids.includes(id)) return;
  ids.push(id);
  award(player, band.cj_award);
  player.send(SC_31756, { ids });
}

function payEvening(player: Player): void {
  const state = today(player);
  if (state.isPaid || player.zone.time % DAY < EVENING) return;
  state.isPaid = true;
  payForRank(player, '修罗战场每日奖励', ({ d_award }) => d_award);
}

function paySeason(zone: Zone): void {
  for (const player of zone.players) {
    if (!isMadeUp(player)) payForRank(player, '修罗战场赛季奖励', (band) => band.award);
  }
}

function payForRank(player: Player, title: string, awardOf: (band: Row<'xlzcpm_615'>) => GoodsList): void {
  const rank = rankOf(player);
  const band = Object.values(table('xlzcpm_615')).find(({ low, up }) => low <= rank && rank <= up);
  if (band) sendMail(player, { title, content: `你在修罗战场位列第${rank}名，特此嘉奖。` }, awardOf(band));
}
