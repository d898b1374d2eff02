/*
 * Plays the KunLun event through a whole game, zone and screens together: a test grants points or
 * reports deeds, waits for the messages, taps what a player would tap and reads the texts, the
 * ctrl and the red dots. A fresh game with its activities begun stands before each test. Many
 * expected numbers follow from the KunLun tables: steps of 250 points up to 3000, and a box of 500
 * beyond them.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, endActivity, restartActivity } from '@zone/core/activities';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY } from '@/core/time/duration';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { TaskKind } from '@/player/Task/TaskKind';
import { report } from '@/player/Task/taskBook.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { getItemCount } from '@/ui/widgets/common/costs';
import { SC_31720 } from './KunLun.messages';
import { KunLunCtrl, Track } from './KunLunCtrl';
import { KunLunRankView } from './KunLunRankView';
import { KunLunZlView } from './KunLunZlView';
import { POINTS } from './kunlun';

const { kunlun_zl, kunlun_day, kunlun_active, kunlun_task, kunlun_rank } = UIConstEnum;
const BOX_REWARD = 1102;
const VOUCHER = 101;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
});

/**
 * The dot of a tab is kept under the tab's id with _1 behind it; any value above 0 means lit.
 */
const isLit = (tab: UIConstEnum) => ReddotMgr.getValue(`${tab}_1`) > 0;

test('deeds bring points up to their limit, and points the steps of the pass', async () => {
  report(game.player, TaskKind.Hatch, 10);
  report(game.player, TaskKind.Hatch, 100);
  await game.settle();
  // The source stops at 1200 points, however many hatchings are reported.
  expect([getItemCount(POINTS), isLit(kunlun_zl)]).toEqual([1200, true]);
  await game.open(kunlun_active);
  expect(game.read('KunLunActiveView.list')).toContain('已获得:1200/1200');
  await game.open(kunlun_zl);
  await game.tap('KunLunZlView.getBtn');
  await game.tapBeside();
  // 1200 points pass four steps of 250, so 1000 is claimed. The fifth step at 1250 is out of
  // reach, and the dot goes out.
  expect([KunLunCtrl.gInst().actData?.rewardPoint, isLit(kunlun_zl)]).toEqual([1000, false]);
});

test('beyond the pass a box fills, which opens for who has bought a track and claimed all', async () => {
  game.player.grant([[POINTS, 0, 3600]]);
  await game.open(kunlun_zl);
  // 3600 points are 600 more than the last step at 3000, and the box takes 500.
  expect(game.read('KunLunZlView.barlb')).toBe('600/500');
  await game.tap('KunLunZlView.boxBtn');
  // With no track bought, the tap shows the tips of an item instead of opening the box.
  expect(game.sees('ItemTips')).toBe(true);
  await game.tapBeside();
  await game.tap('KunLunZlView.luxuryBtn');
  await game.tap('ViewComAlert.okBt');
  await game.wait(2);
  await game.tapBeside();
  // Only the luxury track was ordered, yet it unlocks the advanced one too.
  expect([Track.Advanced, Track.Luxury].map((track) => KunLunCtrl.gInst().isUnlocked(track))).toEqual([
    true,
    true,
  ]);
  await game.tap('KunLunZlView.boxBtn');
  expect(game.read('FloatTipsView')).toMatch(/请先领完战令奖励！$/);
  await game.tap('KunLunZlView.getBtn');
  await game.tapBeside();
  // Counted after the pass is claimed, so that the difference holds the box alone. Opening it uses
  // up 500 of the 600 points.
  const boxes = getItemCount(BOX_REWARD);
  await game.tap('KunLunZlView.boxBtn');
  await game.tapBeside();
  expect([getItemCount(BOX_REWARD) - boxes, game.read('KunLunZlView.barlb')]).toEqual([1, '100/500']);
});

test('a track that is paid for while the player is asked is not ordered again', async () => {
  await game.open(kunlun_zl);
  await game.tap('KunLunZlView.luxuryBtn');
  const { actData, jinjieZl, luxuryZl } = KunLunCtrl.gInst();
  // The news of the purchase comes in while the alert is still open. The spy is set after it and
  // before the tap, so it sees just what okBt does.
  game.player.send(SC_31720, { ...actData, hasOrder: [jinjieZl, luxuryZl] });
  await game.settle();
  const order = vi.spyOn(RoleCtrl.gInst(), 'CS_135');
  await game.tap('ViewComAlert.okBt');
  expect(order).not.toHaveBeenCalled();
});

test('gifts are taken one after another', async () => {
  await game.open(kunlun_day);
  expect(isLit(kunlun_day)).toBe(true);
  await game.tap('KunLunDayView.list[1].doBtn');
  expect(game.read('FloatTipsView')).toBe('请先购买或领取上一档奖励');
  await game.tap('KunLunDayView.list[0].doBtn');
  await game.tapBeside();
  // The second gift costs money, so nothing is free to take and the dot goes out. Once it is
  // bought, the free third one lights the dot again.
  expect([KunLunCtrl.gInst().giftPlace, isLit(kunlun_day)]).toEqual([2, false]);
  await game.tap('KunLunDayView.list[1].doBtn');
  await game.wait(2);
  expect([KunLunCtrl.gInst().giftPlace, isLit(kunlun_day)]).toEqual([3, true]);
});

test('who keeps his vouchers after all is asked again', async () => {
  await game.open(kunlun_day);
  // The paid gift can be bought only after the free one before it is taken.
  await game.tap('KunLunDayView.list[0].doBtn');
  await game.tapBeside();
  game.player.grant([[1, VOUCHER, 1000]]);
  // Both rounds need the alert to come up: if the first refusal were remembered, the second would
  // find no cancelBt to tap.
  for (const _ of ['first', 'again']) {
    await game.wait(1);
    await game.tap('KunLunDayView.list[1].doBtn');
    await game.tap('ViewComAlert.cancelBt');
  }
});

test('a further period begins at nothing, and what the former one still owes comes by mail', async () => {
  await game.open(kunlun_day);
  await game.tap('KunLunDayView.list[0].doBtn');
  await game.tapBeside();
  // These points reach all twelve steps, but nothing is claimed, so the pass still owes its
  // rewards when the activity ends.
  game.player.grant([[POINTS, 0, 3600]]);
  await game.wait(2);
  endActivity(game.zone, kunlun_zl);
  await game.wait(2);
  const titles = [...EmailCtrl.gInst().emailDic.values()].map(({ data }) => data.title);
  // Other mails may lie before these, so only the last two are compared, and their order counts.
  expect(titles.slice(-2)).toEqual(['昆仑积分排行奖励', '昆仑战令']);
  restartActivity(game.zone, kunlun_zl, {});
  await game.settle();
  expect([KunLunCtrl.gInst().giftPlace, getItemCount(POINTS)]).toEqual([1, 0]);
});

test('a dot that fails keeps no news from the panels', async () => {
  await game.open(kunlun_zl);
  const failure = new Error('no dot');
  const log = vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  // Replaces the setter for all dots: the key of the pass throws, the others do nothing. It is set
  // after the screen has opened, so that the failure meets only the news of the points.
  const dots = vi.spyOn(ReddotMgr, 'setValue').mockImplementation((key) => {
    if (key === `${kunlun_zl}_1`) throw failure;
  });
  // Runs also when an expect fails, so the mocks don't reach the next test.
  onTestFinished(() => {
    log.mockRestore();
    dots.mockRestore();
  });
  game.player.grant([[POINTS, 0, 300]]);
  await game.settle();
  expect(log).toHaveBeenCalledWith('战令红点设置失败', failure);
  expect(game.read('KunLunZlView.scoreLb')).toBe('300');
});

test('daily tasks begin anew in the morning, challenges go on', async () => {
  report(game.player, TaskKind.Hatch, 2);
  await game.open(kunlun_task);
  await game.tap('KunLunTaskView.dayTaskBtn');
  await game.tap('KunLunTaskView.list[2].getBtn');
  await game.tapBeside();
  // 40 points are the award of the task, the other 40 come from the two hatchings as a source.
  expect([getItemCount(POINTS), isLit(kunlun_task)]).toEqual([80, false]);
  game.zone.calendar.time += DAY;
  await game.wait(2);
  await game.tap('KunLunTaskView.dayTaskBtn');
  expect(game.read('KunLunTaskView.list[2].titleLb')).toBe('孵化异兽(0/2)');
  await game.tap('KunLunTaskView.challengeBtn');
  expect(game.read('KunLunTaskView.list[1].titleLb')).toBe('累计孵化异兽(2/30)');
});

test('the ranking grows by pages up to its last place, and its first ones wait for enough points', async () => {
  await game.open(kunlun_rank);
  const view = game.get(KunLunRankView);
  // Without points the player has no place, though the first page already lists its ten places.
  expect([view.list.numItems, game.read('KunLunRankView.myItem.indexLb')]).toEqual([10, '未上榜']);
  expect(game.read('KunLunRankView.list[0]')).toContain('虚位以待 3000积分可上榜');
  game.player.grant([[POINTS, 0, 3600]]);
  await game.tap('KunLunRankView.rewardBtn');
  // The fourth row stands for a range, as places 4 to 10 share one reward.
  expect(game.read('KunLunRankView.list[3].indexLb')).toBe('4-10');
  await game.tap('KunLunRankView.rankBtn');
  expect(game.read('KunLunRankView.list[0].scoreLb')).toBe('3600');
  // Four more pages of ten fill the 50 places; the rounds after that show that the list grows no
  // further.
  for (let page = 1; page < 8; page++) {
    view.list.scroll.toEnd();
    await game.settle();
  }
  expect(view.list.numItems).toBe(50);
});

test('a free place of a period that the page doesn’t know yet names no points', async () => {
  // No row of the ranking table has period 99, so there is no limit to name.
  KunLunCtrl.gInst().curQs = 99;
  await game.open(kunlun_rank);
  expect(game.read('KunLunRankView.list[0]')).toMatch(/虚位以待$/);
});

test('the pass opens at the last step that is claimed, with what comes next below it', async () => {
  game.player.grant([[POINTS, 0, 1500]]);
  await game.open(kunlun_zl);
  await game.tap('KunLunZlView.getBtn');
  await game.tapBeside();
  const { list } = game.get(KunLunZlView);
  // 1500 points are six steps of 250, and the sixth row has index 5. Its top has to lie right
  // where the list is scrolled to.
  expect(list.rowAt(5)?.y).toBe(list.scroll.position);
});
