/*
 * Plays the seven-day screen over both weeks, from targets and points to gifts, locked days and
 * dots. Each test gets a new game and moves it on by reporting tasks to the zone or by setting the
 * opening day. Finished rows are sorted to the top, so many steps tap index 0 and rely on the list
 * being redrawn after each claim. The texts read at the end therefore belong to whichever row has
 * moved there.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { KaiFuQingDianCtrl } from './KaiFuQingDianCtrl';
import { SevenDayView } from './SevenDayView';

const { seven_day, kaifu_qingdian } = UIConstEnum;
const BEAT = 3;
const PAYMENT_SECONDS = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * The order is targets, prizes for points, and then the hub, which gathers them.
 */
const dots = () =>
  [ReddotEnum.seven_task, ReddotEnum.seven_mb, kaifu_qingdian].map((key) => ReddotMgr.getValue(key));

/** The server has been open for so many days. */
async function turnTo(day: number): Promise<void> {
  game.zone.calendar.openDays = day;
  // The client needs a moment to notice the new day; reading at once could still show the old one.
  await game.wait(BEAT);
}

test('finished targets bring points, and these bring prizes', async () => {
  await game.open(seven_day);
  expect([game.read('SevenDayView.list[0]'), game.read('SevenDayView.timeLb')]).toEqual([
    '累计登录1天 1/1 50 10 2 领 取',
    '剩余时间：06天21时',
  ]);
  const { Hatch, QuickIdle, SweepTrial } = TaskKind;
  for (const kind of [Hatch, QuickIdle, SweepTrial]) report(game.player, kind, 20);
  await game.settle();
  for (let target = 0; target < 4; target++) {
    // A claimed target leaves the top, so the same index reaches the next finished one: the login,
    // done from the start, and the three reported kinds.
    await game.tap('SevenDayView.list[0].claimBtn');
    await game.closeRewards();
    await game.wait(1);
  }
  // No target of the day is left to claim, but 40 points are enough for a prize, and that keeps
  // the hub's dot on.
  expect([game.read('SevenDayView.pointsLb'), dots()]).toEqual(['40', [0, 1, 1]]);
  expect(game.read('SevenDayView.list[0]')).toContain('角色等级达到6级');
  await game.tap('SevenDayView.prizeList[0].grid');
  await game.closeRewards();
  expect([KaiFuQingDianCtrl.gInst().sevenData?.rewards, dots()[1]]).toEqual([[11], 0]);
});

test('gifts are free, or cost jade or money, and can be had once', async () => {
  await game.open(seven_day);
  await game.tap('SevenDayView.baseBg.tabList[0]');
  // Takes the last word of a row, which is the label of its button. Labels are written with a
  // space inside, so free reads as its second character alone.
  const gifts = () => [0, 1, 2, 3].map((index) => game.read(`SevenDayView.list[${index}]`).split(' ').pop());
  expect(gifts()).toEqual(['费', '80', '6元', '往']);
  await game.tap('SevenDayView.list[3].goBtn');
  expect(game.sees('FirstRechargeView')).toBe(true);
  await game.tapBeside();
  for (let gift = 0; gift < 3; gift++) {
    await game.tap(`SevenDayView.list[${gift}].buyBtn`);
    await game.wait(PAYMENT_SECONDS);
    await game.closeRewards();
  }
  // The payment for the third gift also finishes the target in the fourth row, which moves to the
  // top to be claimed, and the three bought gifts follow it.
  expect(gifts()).toEqual(['取', '已购买', '已购买', '已购买']);
  expect(game.read('SevenDayView.list[1]')).toContain('限购（1/1）');
});

test.each([
  [3, 3],
  [7, 7],
])('on day %i the first %i days are open', async (day, open) => {
  await turnTo(day);
  await game.open(seven_day);
  const tabs = game
    .get(SevenDayView)
    .dayList.children.map((_, index) => game.get(SevenDayView).dayList.rowAt(index));
  expect(tabs.filter((tab) => tab?.stateCtrl.selectedPage === 'open')).toHaveLength(open);
  await game.tap('SevenDayView.dayList[1]');
  await game.tap('SevenDayView.dayList[3]');
  const isOpen = open > 3;
  // Index 3 is the fourth day. On day 3 it is locked and the choice stays at index 1; on day 7 it
  // is taken.
  expect(game.get(SevenDayView).lastIndex).toBe(isOpen ? 3 : 1);
  // The tip is read only if it is there, as the first condition stops the rest.
  expect(game.sees('FloatTipsView') && game.read('FloatTipsView') === '尚未解锁').toBe(!isOpen);
});

test('the dots follow the chosen day while the screen is open, and then all days', async () => {
  report(game.player, TaskKind.Login);
  await turnTo(2);
  await game.open(seven_day);
  await game.tap('SevenDayView.list[0].claimBtn');
  await game.closeRewards();
  // The first day is chosen and has nothing left, so its dot is out although the second day still
  // waits. Closing the screen brings the dot back.
  expect(dots()[0]).toBe(0);
  await game.tap('SevenDayView.baseBg.btnCloseBase');
  expect(dots()[0]).toBe(1);
});

test('the second week has its own targets, and begins without points or dots of the first', async () => {
  report(game.player, TaskKind.Payment, 3);
  await game.open(seven_day);
  // The claim gives the first week some points, so that the 0 read later shows a new beginning.
  await game.tap('SevenDayView.list[0].claimBtn');
  await game.closeRewards();
  await game.tap('SevenDayView.baseBg.btnCloseBase');
  const hasGiftWaiting = () => ReddotMgr.getValue(ReddotEnum.seven_buy) > 0;
  expect(hasGiftWaiting()).toBe(true);
  await turnTo(8);
  expect(hasGiftWaiting()).toBe(false);
  await game.open(seven_day);
  expect([game.read('SevenDayView.dayList[0]'), game.read('SevenDayView.pointsLb')]).toEqual(['第8天', '0']);
  expect(game.read('SevenDayView.baseBg')).toContain('次周目标');
});

test('who comes every day reaches all that a week asks for in days', async () => {
  // Each day is turned to by itself, so that the player is there on all of them; one jump to day
  // 14 would leave out the visits between.
  for (let day = 2; day <= 14; day++) await turnTo(day);
  const logins = Object.values(Config.kfqd_244).filter(({ qs, rwlx }) => qs === 2 && rwlx === TaskKind.Login);
  const states = logins.map(({ id }) => TaskCtrl.gInst().getTaskData(seven_day, id)?.state);
  // All seven login targets of the second week are finished and still unclaimed.
  expect(states).toEqual(Array(7).fill(TaskState.Done));
});

test('a target for members sends nobody else to the guild', async () => {
  await turnTo(2);
  await game.open(seven_day);
  await game.tap('SevenDayView.dayList[1]');
  // The sixth row lies further down and has to be scrolled to before it is tapped.
  await game.scroll('SevenDayView.list', 400);
  await game.tap('SevenDayView.list[5].goBtn');
  expect(game.read('FloatTipsView')).toBe('未加入宗族');
});
