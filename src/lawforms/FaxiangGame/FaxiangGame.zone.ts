/*
 * Keeps the score on the server and pays out what it earns. A start marks the player as playing,
 * and a result or a skip adds its points to the day, the season and the tasks. The day's points
 * open boxes, which are mailed if left over at the day's end, while the season's points carry the
 * pass. State therefore lives in three spans: lasting, daily and by season. Resets and the pass
 * itself are sold through the payment kit.
 */
import { sell } from '@zone/core/payments';
import { mailRest } from '@zone/kit/mailRest';
import { FREE, Pass } from '@zone/kit/Pass';
import type { Player } from '@zone/Player';
import { dailyState, periodStates, playerState } from '@zone/states';
import { allRows, goodsIn, numberIn, table } from '@zone/tables';
import type { Zone } from '@zone/Zone';
import { award } from '@/player/Bag/Bag.zone';
import { TaskKind } from '@/player/Task/TaskKind';
import { keepTasks, recordsOf, report } from '@/player/Task/taskBook.zone';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import type { GoodsList } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { passOn } from '@/tables/passOn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { mostPoints, rulesIn } from './CatchRules';
import { Constant } from './constants';
import { CS_10477, SC_10470, SC_10478, SC_10482, SC_10484, SC_10486, SC_10488 } from './FaxiangGame.messages';

const { faxiang_game_task } = UIConstEnum;
const NO_SEASON = -1;

const games = playerState(() => ({ best: 0, isPlaying: false }));
const today = dailyState(
  () => ({ points: 0, boxes: [] as number[], isReset: false, isOver: false }),
  (player, day) => {
    // Set before mailing, so that a reset paid for after the day's end can tell that its boxes
    // must go by mail.
    day.isOver = true;
    mailBoxes(player, day);
  },
);
type Day = ReturnType<typeof today>;

/**
 * Keyed by the season's id, so a new season starts with no points. NO_SEASON stands in when no
 * season is running.
 */
const seasonal = periodStates(({ zone }) => seasonIn(zone)?.id ?? NO_SEASON);
const season = seasonal(() => ({ points: 0 }));
const pass = new Pass({
  name: '斗法战令',
  state: seasonal,
  pointsOf: (player) => season(player).points,
  offersFor: ({ zone }) => [seasonIn(zone)].filter((one) => one !== undefined),
  stepsFor: ({ zone }) =>
    allRows('slzl_618').map(({ cs: at, reward: free, reward2 }) => {
      // The paid track carries the season's id as its key, the same id that hasPass asks for.
      return { at, free, paid: { [seasonIn(zone)?.id ?? NO_SEASON]: reward2 } };
    }),
});

export default (zone: Zone): void => {
  zone.onDay(tell);
  zone.on(NProtoNum.CS_10471, (player) => {
    games(player).isPlaying = true;
    player.send(NProtoNum.SC_10472);
  });
  zone.on(CS_10477, finish);
  zone.on(NProtoNum.CS_10479, skip);
  zone.on(NProtoNum.CS_10481, openBoxes);
  zone.on(NProtoNum.CS_10483, claimPass);
  pass.serve(zone, (player) => player.send(SC_10486, { orderBuyState: Number(hasPass(player)) }));
  sell(zone, {
    // The day's state is part of the offer, so the reset acts on the day it was ordered for, even
    // if another has begun.
    rowsFor: (player) => [{ product: numberIn(Constant.ResetProduct), day: today(player) }],
    product: 'product',
    canBuy: (_, { day }) => !day.isReset,
    give: (player, { day }) => resetBoxes(player, day),
  });
  const tasks = allRows('slrw_618').map(({ key: id, tab, type: kind, cs, rewards: reward }) => {
    return { id, kind, goal: cs[0] ?? 0, reward, isDaily: tab === 1 };
  });
  keepTasks(zone, faxiang_game_task, () => tasks);
};

const seasonIn = ({ calendar }: Zone) => passOn(calendar.openDays, PassKind.FaxiangGame, allRows('zl_010'));

function hasPass(player: Player): boolean {
  return pass.isOpen(player, seasonIn(player.zone)?.id ?? NO_SEASON);
}

function tell(player: Player): void {
  const { calendar } = player.zone;
  const { id = NO_SEASON, jsts = 0 } = seasonIn(player.zone) ?? {};
  const { points, boxes, isReset } = today(player);
  player.send(SC_10470, {
    point: season(player).points,
    hisPoint: games(player).best,
    dailyPoint: points,
    boxId: boxes,
    orderRewardId: stepsAt(pass.claimedOf(player)),
    orderHighRewardId: stepsAt(pass.claimedOf(player, id)),
    orderBuyState: Number(hasPass(player)),
    orderEndTime: calendar.beginOf(jsts + 1),
    dailyBuyState: Number(isReset),
  });
}

/** The rows of the steps that take so many points. */
function stepsAt(points: readonly number[]): number[] {
  // The pass knows its steps by their points, the client by their ids; this turns one into the
  // other.
  return allRows('slzl_618').flatMap(({ id, cs }) => (points.includes(cs) ? id : []));
}

/** Each round counts once, and brings no more than it can. */
function finish(player: Player, { copyPoint }: Of<typeof CS_10477>): void {
  const game = games(player);
  if (!game.isPlaying) return;
  // Cleared before anything is counted, so a result that is sent twice finds no open round.
  game.isPlaying = false;
  // A round of 30 seconds with a piece every 270 ms has at most 112 pieces, each worth up to 20
  // and doubled: 4,480. Negative results count as 0.
  const points = Math.max(0, Math.min(mostPoints(rulesIn(table('xtcs_206'))), copyPoint));
  game.best = Math.max(game.best, points);
  count(player, points);
  player.send(SC_10478, {
    point: season(player).points,
    hisPoint: game.best,
    dailyPoint: today(player).points,
    battlePoint: points,
  });
}

function count(player: Player, points: number): void {
  // Season and day grow by the same amount. A skip comes through here as well and counts as one
  // round, whatever number of points it brings.
  today(player).points += points;
  season(player).points += points;
  report(player, TaskKind.PlayLawGame);
  report(player, TaskKind.ScoreInLawGame, points);
}

/** Brings today's points up to where there is nothing more to skip. */
function skip(player: Player): void {
  const missing = numberIn(Constant.SkipLimit) - today(player).points;
  // Relies on the last task being the lasting count of rounds; without a record it is 0.
  const practice = recordsOf(player, faxiang_game_task).at(-1)?.progress ?? 0;
  const canSkip = hasPass(player) && practice >= numberIn(Constant.SkipProgress);
  if (!canSkip || missing <= 0) return;
  count(player, missing);
  award(player, goodsIn(Constant.SkipReward));
  // A skip has no result message of its own, so the whole state is sent again.
  tell(player);
}

function openBoxes(player: Player): void {
  const goods = takeBoxes(today(player));
  if (!goods.length) return;
  award(player, goods);
  // Sent after takeBoxes has added the new keys, because the message carries the full list and not
  // only the boxes just opened.
  player.send(SC_10482, { boxId: today(player).boxes });
}

/** Opens those that the day's points have filled. */
function takeBoxes({ points, boxes }: Day): GoodsList {
  const full = allRows('sljf_618').filter(({ key, fs }) => fs <= points && !boxes.includes(key));
  // Marks the boxes in the day's own array before their goods are handed out, so a second call
  // finds none of them.
  boxes.push(...full.map(({ key }) => key));
  return full.flatMap(({ jl }) => jl);
}

function mailBoxes(player: Player, day: Day): void {
  mailRest(player, '斗法宝箱', takeBoxes(day));
}

/** The boxes of the day on which it was ordered can be opened once more. */
function resetBoxes(player: Player, day: Day): void {
  day.boxes = [];
  day.isReset = true;
  award(player, goodsIn(Constant.ResetGift));
  // The mail at the day's end has already gone out by then, so the reopened boxes are sent right
  // away. Otherwise the player may open them until the day ends.
  if (day.isOver) mailBoxes(player, day);
  else player.send(SC_10488, { dailyBuyState: 1, dailyPoint: day.points });
}

function claimPass(player: Player): void {
  const gifts = pass.claim(player);
  if (!gifts.length) return;
  // Splits one claim by track, as the message lists free and paid steps apart.
  const stepsOn = (isWanted: (track: number) => boolean) =>
    stepsAt(gifts.filter(({ track }) => isWanted(track)).map(({ at }) => at));
  player.send(SC_10484, {
    rewardId: stepsOn((track) => track === FREE),
    highRewardId: stepsOn((track) => track !== FREE),
  });
}
