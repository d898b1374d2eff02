/*
 * Plays the treasure bowl through a started game and checks purse, labels and red dot along the
 * way: free and paid claims, the renewal on a new day, and what is shown when a claim can't be
 * made.
 */
import { startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';

const [JADE, STONES] = [4, 5];
const BEAT = 3;

test('the bowl yields once for free and then for jade, more with each VIP level', async () => {
  const game = await startGame();
  const purse = () => [JADE, STONES].map((currency) => RoleCtrl.gInst().getMoneyNum(currency));
  const [jade = 0, stones = 0] = purse();
  const dot = () => ReddotMgr.getValue(UIConstEnum.jbp);
  game.player.role.vipLevel = 1;
  await game.open(UIConstEnum.jbp);
  // The new role's level lies in the first band, which yields 1800 * 2 = 3600. The label leaves
  // out the VIP bonus.
  expect([game.read('JbpView.amountLb1'), game.read('JbpView.claimBtn1'), dot()]).toEqual([
    'x3600',
    '领取',
    1,
  ]);
  await game.tap('JbpView.claimBtn1');
  await game.tapBeside();
  // VIP level 1 adds a tenth: 3600 * 1.1 = 3960, and 7200 * 1.1 = 7920 for the second claim below.
  expect([purse(), game.read('JbpView.claimBtn1'), dot()]).toEqual([[jade, stones + 3960], '已领取', 0]);
  await game.tap('JbpView.claimBtn1');
  expect(purse()).toEqual([jade, stones + 3960]);
  await game.tap('JbpView.claimBtn2');
  await game.tapBeside();
  expect([purse(), game.read('JbpView.usesLb2')]).toEqual([[jade - 20, stones + 3960 + 7920], '剩余:1']);

  game.zone.calendar.openDays = 2;
  await game.wait(BEAT);
  expect([game.read('JbpView.usesLb2'), dot()]).toEqual(['剩余:2', 1]);
});

test('when nothing is left one hears so, and before that what is missing', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.jbp);
  await game.tap('JbpView.claimBtn3');
  await game.tapBeside();
  await game.tap('JbpView.claimBtn3');
  expect(game.read('FloatTipsView')).toBe('无剩余次数');
  // Takes all the jade, so the next tap fails on the price although no claim is left either.
  game.player.charge([[JADE, 0, RoleCtrl.gInst().getMoneyNum(JADE)]]);
  await game.settle();
  await game.tap('JbpView.claimBtn3');
  expect(game.read('ItemTips')).toContain('仙玉');
  expect(game.read('JbpView.usesLb3')).toBe('剩余:0');
});
