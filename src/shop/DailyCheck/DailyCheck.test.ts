/*
 * Plays the sign-in through a started game: a claim, the offer to pay, a payment and the second
 * claim, then a double tap against slow answers. The last test checks the arithmetic of the bar by
 * itself.
 */
import { startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { streakProgress } from './streakProgress';

const PRODUCT = 23102;

test('today’s reward is claimed once, and once more after a payment', async () => {
  const game = await startGame();
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const dot = () => ReddotMgr.getValue(UIConstEnum.daily_check);
  const before = jade();
  await game.open(UIConstEnum.welfare_hall);
  expect([dot(), game.read('DailyCheckView.daysLb')]).toEqual([1, '1 天']);
  await game.tap('DailyCheckView.list[0]');
  expect([jade() - before, dot()]).toEqual([50, 0]);
  await game.tapBeside();

  await game.tap('DailyCheckView.list[0]');
  expect(game.read('ViewComAlert')).toContain('当前充值任意金额可额外领取一次奖励');
  await game.tapBeside();
  buy(game.player, PRODUCT);
  await game.settle();
  await game.closeRewards();
  // Read after the payment's own rewards are closed, so what the payment brought stays out of the
  // difference below.
  const richer = jade();
  expect(dot()).toBe(1);
  // The second pass taps a cell that is used up: the jade stays at 50 above richer, so nothing is
  // paid out again.
  for (let time = 0; time < 2; time++) {
    await game.tap('DailyCheckView.list[0]');
    await game.tapBeside();
    expect([jade() - richer, dot()]).toEqual([50, 0]);
  }
});

test('who taps again before the answer is here claims, and reads no explanation', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.welfare_hall);
  // With the answer held back, the second tap meets a cell that still shows the day as ready.
  game.delayAnswers(1000);
  await game.doubleTap('DailyCheckView.list[0]');
  await game.wait(2);
  expect([game.sees('ViewReward'), game.sees('ItemTips')]).toEqual([true, false]);
});

test('the bar of days in a row jumps across the rewards that stand on it', async () => {
  await startGame();
  const rewards = Object.values(Config.mrqdjl_114).slice(0, 3);
  // 5 days lie halfway between 3 and 7, so they give 40 + 0.5 * 22 = 51.
  const shown = [0, 2, 3, 5, 7, 11, 15, 20].map((days) => Math.round(streakProgress(rewards, days)));
  expect(shown).toEqual([0, 17, 40, 51, 76, 87, 100, 100]);
});
