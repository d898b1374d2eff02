import { periodOf, startActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import type { Player } from '@zone/Player';
import { purse } from '@zone/purse';
import { playerState } from '@zone/states';
import { table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import type { TaskKind } from '@/player/Task/TaskKind';
import { claimTasks, keepTasks, onReport, tellTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CS_31721, CS_31723, CS_31725, CS_31729, SC_31720, SC_31724, SC_31728 } from './KunLun.messages';
import { ADVANCED, LUXURY, POINTS, SOURCES } from './kunlun';

const { kunlun_zl, kunlun_day, kunlun_active, kunlun_task } = UIConstEnum;
const TERM = { days: 7, from: 15 };
const OPEN_BOX = 1;
const BOX = 212_201;
const PAGE = 10;
const DAILY = 1;

const states = playerState(() => ({
  passes: new Set<number>(),
  /** Up to which points each track is claimed. */
  claimed: [0, 0, 0],
  gifts: [] as number[],
  /** What each source has given. */
  given: new Map<TaskKind, number>(),
}));

export default (zone: Zone): void => {
  startActivity(zone, kunlun_zl, tell, TERM);
  for (const tab of [kunlun_day, kunlun_active, kunlun_task]) startActivity(zone, tab, () => {}, TERM);
  zone.onDay((player) => {
    if (periodOf(zone, kunlun_zl)) tell(player);
  });
  keepTasks(zone, kunlun_task, tasksNow);
  onReport(zone, earn);
  zone.on(CS_31721, (player, { type }) => (type === OPEN_BOX ? openBox(player) : claimPass(player)));
  zone.on(CS_31723, tellRanks);
  zone.on(CS_31725, takeGift);
  zone.on(NProtoNum.CS_31727, (player) =>
    player.send(SC_31728, { sourceValue: [...states(player).given].map(([key, value]) => ({ key, value })) }),
  );
  zone.on(CS_31729, (player, { taskId }) => {
    if (claimTasks(player, kunlun_task, taskId).length) tellTasks(player, kunlun_task);
  });
  zone.onPurchase(deliver);
};

const rowsNow = <T extends { readonly qs: number }>(zone: Zone, rows: Readonly<Record<number, T>>): T[] =>
  Object.values(rows).filter(({ qs }) => qs === periodOf(zone, kunlun_zl));

const pointsOf = (player: Player): number => purse.count(player, POINTS);

function tell(player: Player): void {
  const { passes, claimed, gifts } = states(player);
  const [rewardPoint, rewardPointPub, rewardPointPubPub] = claimed;
  player.send(SC_31720, {
    ...{ qs: periodOf(player.zone, kunlun_zl), actId: kunlun_zl, hasOrder: [...passes] },
    ...{ rewardPoint, rewardPointPub, rewardPointPubPub, hasRewardGift: gifts },
  });
}

function tasksNow({ zone }: Player) {
  return rowsNow(zone, table('klzlrw_614')).map(({ key: id, kind, cs: goal, award: reward, type }) => {
    return { id, kind, goal, reward, isDaily: type === DAILY };
  });
}

/** Each source gives points up to its limit. */
function earn(player: Player, kind: TaskKind, times: number): void {
  const source = SOURCES.find((one) => one.kind === kind);
  if (!source || !periodOf(player.zone, kunlun_zl)) return;
  const { given } = states(player);
  const before = given.get(kind) ?? 0;
  const points = Math.min(source.points * times, source.limit - before);
  if (points <= 0) return;
  given.set(kind, before + points);
  player.grant([[POINTS, 0, points]]);
}

/** Each track pays what lies between its last claim and the points. */
function claimPass(player: Player): void {
  const { claimed, passes } = states(player);
  const [advanced = 0, luxury = 0] = passRows(player).map(({ id }) => id);
  const isOpen = [true, passes.has(advanced), passes.has(luxury)];
  const reached = rowsNow(player.zone, table('klzl_614')).filter(({ jf }) => jf <= pointsOf(player));
  const rewards = [0, 1, 2].flatMap((track) => {
    if (!isOpen[track]) return [];
    const steps = reached.filter(({ jf }) => jf > (claimed[track] ?? 0));
    claimed[track] = steps.at(-1)?.jf ?? claimed[track] ?? 0;
    return steps.flatMap(({ reward1, reward2, reward3 }) => [reward1, reward2, reward3][track] ?? []);
  });
  if (!rewards.length) return;
  award(player, rewards);
  tell(player);
}

function passRows({ zone }: Player): Row<'zl_010'>[] {
  return rowsNow(zone, table('zl_010')).filter(({ cz }) => cz === ADVANCED || cz === LUXURY);
}

/** A box for every so many points beyond the pass. */
function openBox(player: Player): void {
  const { num, other } = table('xtcs_206')[BOX];
  const { claimed, passes } = states(player);
  const last = rowsNow(player.zone, table('klzl_614')).at(-1)?.jf ?? 0;
  const from = Math.max(last, claimed[0] ?? 0);
  const boxes = Math.floor((pointsOf(player) - from) / num);
  if (!passes.size || boxes < 1 || (claimed[0] ?? 0) < last) return;
  claimed[0] = from + boxes * num;
  award(player, Array.from({ length: boxes }, () => other as Row<'klzl_614'>['reward1']).flat());
  tell(player);
}

const countOf = (player: Player) => (isNeighbour(player) ? player.role.level * 30 : pointsOf(player));

/** The first places stay free until somebody has the points that they take. */
function tellRanks(player: Player, { page }: Of<typeof CS_31723>): void {
  const limits = rowsNow(player.zone, table('klzlph_614')).map(({ limit }) => limit);
  let rank = 0;
  const ranked = player.zone.players
    .filter((one) => countOf(one) > 0)
    .sort((a, b) => countOf(b) - countOf(a))
    .map((one) => {
      const value = countOf(one);
      do rank++;
      while (value < (limits[rank - 1] ?? 0));
      return { rank, value, playerInfo: one.card };
    });
  const myRank = ranked.find(({ playerInfo }) => playerInfo.rid === player.id);
  player.send(SC_31724, { page, ranks: ranked.filter((one) => Math.ceil(one.rank / PAGE) === page), myRank });
}

function nextGift(player: Player): Row<'klzllb_614'> | undefined {
  const place = new Set(states(player).gifts).size + 1;
  const period = periodOf(player.zone, kunlun_zl);
  return Object.values(table('klzllb_614')).find(({ qishu, paixu }) => qishu === period && paixu === place);
}

function takeGift(player: Player, { rewardGift }: Of<typeof CS_31725>): void {
  const gift = nextGift(player);
  if (gift?.free && gift.key === rewardGift) give(player, gift);
}

function give(player: Player, gift: Row<'klzllb_614'>): void {
  states(player).gifts.push(gift.key);
  award(player, gift.award);
  tell(player);
}

/** The luxury pass opens the advanced one as well. */
function deliver(player: Player, chargeId: number): void {
  const gift = Object.values(table('klzllb_614')).find(({ charge }) => charge === chargeId);
  if (gift) give(player, gift);
  const passes = passRows(player);
  const bought = passes.findIndex(({ cz }) => cz === chargeId);
  if (bought < 0) return;
  for (const { id } of passes.slice(0, bought + 1)) states(player).passes.add(id);
  tell(player);
}
