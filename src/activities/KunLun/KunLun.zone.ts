/*
 * Runs the event for one zone: it starts the main activity with its three tabs, turns reported
 * tasks into points and answers the players' messages. The points lie in the purse, and the pass,
 * the boxes and the ranking read that one balance through `pointsOf`, while `gains` remembers how
 * much a source has given so far. A claim that brings something ends in `tell`, which sends the
 * player the whole state anew. Rows are picked by the running period of `kunlun_zl`, so the tabs
 * follow that activity and not their own.
 */
import { activityState, beginOf, onEnd, periodOf, rowsNow, startActivity } from '@zone/core/activities';
import { isNeighbour } from '@zone/core/neighbours';
import { entryOf, type Prize, pageOf, payAtEnd, placeOf, rank } from '@zone/kit/ladder';
import { PackShop } from '@zone/kit/PackShop';
import { Pass } from '@zone/kit/Pass';
import { Rewards } from '@zone/kit/Rewards';
import type { Player } from '@zone/Player';
import { purse } from '@zone/purse';
import { allRows, goodsIn, numberIn, rowsIn } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import type { TaskKind } from '@/player/Task/TaskKind';
import { claimTasks, keepTasks, onReport, payDone, tellTasks } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { CS_31721, CS_31723, CS_31725, CS_31729, SC_31720, SC_31724, SC_31728 } from './KunLun.messages';
import { ADVANCED, LUXURY, POINTS, SOURCES } from './kunlun';

const { kunlun_zl, kunlun_day, kunlun_active, kunlun_task } = UIConstEnum;
const TERM = { days: 7, from: 15 };
/**
 * The `type` with which CS_31721 asks for boxes; with another value it claims the pass.
 */
const OPEN_BOX = 1;
const DAILY = 1;

/**
 * One state for the period, shared by `gains`, the pass and the boxes.
 */
const state = activityState(kunlun_zl);
/** The points go with their period. */
const gains = state(
  () => ({
    /** What each source has given. */
    given: new Map<TaskKind, number>(),
  }),
  (player) => player.charge([[POINTS, 0, pointsOf(player)]]),
);

/**
 * Callers take the first row as the advanced pass and the second as the luxury one, so the order
 * of the rows in the table matters.
 */
const passesIn = (period: number) =>
  rowsIn(period, allRows('zl_010')).filter(({ cz }) => cz === ADVANCED || cz === LUXURY);
const passesFor = ({ zone }: Player) => passesIn(periodOf(zone, kunlun_zl));

const pass = new Pass({
  name: '昆仑战令',
  state,
  pointsOf,
  offersFor: passesFor,
  stepsFor(player) {
    const [advanced = 0, luxury = 0] = passesFor(player).map(({ id }) => id);
    return rowsNow(player.zone, kunlun_zl, allRows('klzl_614')).map(
      ({ jf: at, reward1: free, reward2, reward3 }) => {
        // The paid rewards are keyed by the id of the pass row that opens them, the same ids that
        // `tracksOf` returns.
        return { at, free, paid: { [advanced]: reward2, [luxury]: reward3 } };
      },
    );
  },
  // The luxury pass opens the advanced one as well.
  tracksOf: ({ id, qs, cz }) => (cz === LUXURY ? passesIn(qs).map((one) => one.id) : [id]),
});

/** For whoever has bought a track: a box for every so many points beyond the pass. */
const boxes = new Rewards({
  name: '昆仑宝箱',
  state,
  reachedBy(player) {
    // Without an open pass nothing counts as beyond, however many points there are. With a last
    // step at 1000 and a box size of 100, 1250 points leave 250 and so two boxes, with ids 1 and
    // 2. Points short of the last step give a negative number, which is raised to 0.
    const beyond = openPasses(player).length ? pointsOf(player) - lastStepIn(player.zone) : 0;
    const count = Math.max(0, Math.floor(beyond / numberIn(Constant.Box)));
    return Array.from({ length: count }, (_, index) => ({ id: index + 1, reward: goodsIn(Constant.Box) }));
  },
});

const gifts = new PackShop(({ zone }) => {
  const qs = periodOf(zone, kunlun_zl);
  const rows = allRows('klzllb_614').filter(({ qishu }) => qishu === qs);
  // `after` chains the gifts in table order: a row names the key of the row before it, and the
  // first names none.
  return rows.map(({ key: id, time: limit, charge: product, award: reward }, index) => {
    return { id, after: rows[index - 1]?.key, limit, period: beginOf(zone, kunlun_zl), product, reward };
  });
}, tell);

export default (zone: Zone): void => {
  startActivity(zone, kunlun_zl, tell, TERM);
  // The tabs run for the same term but have nothing of their own to tell; the state goes out with
  // the main activity.
  for (const tab of [kunlun_day, kunlun_active, kunlun_task]) startActivity(zone, tab, () => {}, TERM);
  // Ladder and prizes are passed as functions, so they are worked out when asked for and not when
  // the zone starts.
  payAtEnd(
    zone,
    kunlun_zl,
    '昆仑积分排行',
    () => ladderIn(zone),
    () => prizesIn(zone),
  );
  // Points are settled only where they have begun.
  zone.onBeat(gains);
  keepTasks(zone, kunlun_task, tasksNow);
  onEnd(zone, kunlun_zl, () => payDone(zone, kunlun_task));
  onReport(zone, earn);
  zone.on(CS_31721, (player, { type }) => (type === OPEN_BOX ? openBoxes(player) : claimPass(player)));
  zone.on(CS_31723, tellRanks);
  zone.on(CS_31725, (player, { rewardGift }) => gifts.take(player, rewardGift));
  // Sources that have given nothing are left out, and the view counts them as 0.
  zone.on(NProtoNum.CS_31727, (player) =>
    player.send(SC_31728, { sourceValue: [...gains(player).given].map(([key, value]) => ({ key, value })) }),
  );
  zone.on(CS_31729, (player, { taskId }) => {
    if (claimTasks(player, kunlun_task, taskId).length) tellTasks(player, kunlun_task);
  });
  pass.serve(zone, tell);
  gifts.serve(zone);
};

function pointsOf(player: Player): number {
  return purse.count(player, POINTS);
}

function tell(player: Player): void {
  const [advanced = 0, luxury = 0] = passesFor(player).map(({ id }) => id);
  // `rewardPoint` joins the free track and the boxes in one number: steps claimed up to 1000 and
  // two boxes of 100 make 1200. The client subtracts it from the points to see whether another box
  // is full.
  player.send(SC_31720, {
    qs: periodOf(player.zone, kunlun_zl),
    actId: kunlun_zl,
    hasOrder: openPasses(player),
    rewardPoint: pass.claimedUpTo(player) + boxes.claimedOf(player).length * numberIn(Constant.Box),
    rewardPointPub: pass.claimedUpTo(player, advanced),
    rewardPointPubPub: pass.claimedUpTo(player, luxury),
    hasRewardGift: gifts.takenBy(player),
  });
}

function tasksNow({ zone }: Player) {
  return rowsNow(zone, kunlun_zl, allRows('klzlrw_614')).map(
    ({ key: id, kind, cs: goal, award: reward, type }) => {
      return { id, kind, goal, reward, isDaily: type === DAILY };
    },
  );
}

/** Each source gives points up to its limit. */
function earn(player: Player, kind: TaskKind, times: number): void {
  // Tasks that are no source, and reports outside a period, bring nothing.
  const source = SOURCES.find((one) => one.kind === kind);
  if (!source || !periodOf(player.zone, kunlun_zl)) return;
  const { given } = gains(player);
  const before = given.get(kind) ?? 0;
  // With 10 points a time, 3 times, a limit of 50 and 40 already given, the smaller of 30 and 10
  // is granted. At the limit this comes to 0 and the report is dropped.
  const points = Math.min(source.points * times, source.limit - before);
  if (points <= 0) return;
  given.set(kind, before + points);
  player.grant([[POINTS, 0, points]]);
}

function claimPass(player: Player): void {
  if (pass.claim(player).length) tell(player);
}

function openPasses(player: Player): number[] {
  // The empty array drops a closed pass from the result.
  return passesFor(player).flatMap(({ id }) => (pass.isOpen(player, id) ? id : []));
}

/**
 * Takes the last row as the highest step, so the rows must rise by `jf`; 0 when the period has
 * none.
 */
function lastStepIn(zone: Zone): number {
  return rowsNow(zone, kunlun_zl, allRows('klzl_614')).at(-1)?.jf ?? 0;
}

/** The pass goes before them. */
function openBoxes(player: Player): void {
  // The free track must be claimed to its last step first; until then `claimAll` is not even
  // called.
  if (pass.claimedUpTo(player) >= lastStepIn(player.zone) && boxes.claimAll(player)) tell(player);
}

/**
 * A neighbour is ranked by level in place of points: level 50 counts as 1500.
 */
const countOf = (player: Player) => (isNeighbour(player) ? player.role.level * 30 : pointsOf(player));

function prizesIn(zone: Zone): Prize[] {
  return rowsNow(zone, kunlun_zl, allRows('klzlph_614')).map(({ s_rank, b_rank, limit, award: reward }) => {
    return { places: [s_rank, b_rank], least: limit, reward };
  });
}

/**
 * Ranked afresh from the zone's players at every call, so two pages asked for at different times
 * may come from different standings.
 */
const ladderIn = (zone: Zone) => rank(zone.players, countOf, prizesIn(zone));

function tellRanks(player: Player, { page }: Of<typeof CS_31723>): void {
  const ladder = ladderIn(player.zone);
  const own = placeOf(ladder, player);
  player.send(SC_31724, { page, ranks: pageOf(ladder, page).map(entryOf), myRank: own && entryOf(own) });
}
