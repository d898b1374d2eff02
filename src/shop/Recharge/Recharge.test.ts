/*
 * Plays purchases of jade through the real page and through the zone, and compares what the player
 * then sees. Buying by a tap follows the player's way through the page, while calling `buy` lets a
 * payment arrive at a moment the test chooses, such as in the middle of a battle. Each test starts
 * a game of its own, so product 1 is a first purchase every time.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { BagCtrl } from '@/player/Bag/BagCtrl';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const PRODUCT = 1;
const VOUCHER = 101;
const PAYING_SECONDS = 2;
const ANNOUNCED_SECONDS = 3;

// The first purchase fills the bar of 60 and raises the level, so the bar starts again at 0 of
// 300. The second adds 60, not 63: the gift brings no VIP progress.
test('jade, the VIP bar and the mark of the first purchase change before the player’s eyes', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.recharge);
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const page = () => [game.read('RechargeView.list[0]'), game.read('RechargeView.expBar')];
  const before = jade();
  expect(page()).toEqual(['60仙玉 +60 6元 首充', '0/60']);
  // Jade is counted from the start of the test: 60 doubled is 120, then 60 and a gift of 3 make
  // 183.
  for (const [gained, shown] of [
    [120, ['60仙玉 额外赠 3 6元', '0/300']],
    [183, ['60仙玉 额外赠 3 6元', '60/300']],
  ] as const) {
    await game.tap('RechargeView.list[0]');
    await game.wait(PAYING_SECONDS);
    await game.closeRewards();
    expect([jade() - before, page()]).toEqual([gained, shown]);
  }
});

// Product 1 costs 6, so 4 of the 10 vouchers are left, and it counts as bought just as if money
// had been paid.
test('vouchers that cover the price are spent, once the player agrees', async () => {
  const game = await startGame();
  game.player.grant([[1, VOUCHER, 10]]);
  await game.open(UIConstEnum.recharge);
  await game.tap('RechargeView.list[0]');
  expect(game.read('ViewComAlert')).toContain('是否消耗6代金券购买');
  await game.tap('ViewComAlert.okBt');
  expect([BagCtrl.gInst().getItemCount(VOUCHER), RoleCtrl.gInst().rechargeData[1]]).toEqual([4, true]);
});

test('the page shows what has changed while it was closed', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.recharge);
  await game.tap('ActComView.baseBg.btnCloseBase');
  // Written straight into the data, without an event, so that only opening the page again can
  // bring it to the screen.
  Object.assign(RoleCtrl.gInst().roleData ?? {}, { vipLevel: 10, vip_exp: 70 });
  await game.open(UIConstEnum.recharge);
  expect([game.read('RechargeView.lvLb'), game.read('RechargeView.expBar')]).toEqual(['10', '已满级']);
});

// The reward has to wait until the battle's own result is dismissed.
test('what is paid late covers no battle, and is shown when the player has left it', async () => {
  const game = await startGame();
  await beginBattle(game);
  buy(game.player, PRODUCT);
  await game.settle();
  expect([game.sees('FightSkin'), game.sees('ViewReward')]).toEqual([true, false]);
  await game.skipBattle();
  await game.tap('ComChalRewardView.btn_sure');
  expect(game.read('ViewReward')).toContain('120');
});

test('who pays while a battle goes on below sees at once what that has brought', async () => {
  const game = await startGame();
  await beginBattle(game);
  await game.open(UIConstEnum.recharge);
  buy(game.player, PRODUCT);
  await game.settle();
  expect(game.read('ViewReward')).toContain('120');
});

/**
 * Leaves the player inside a running battle. The level and the stage come first, since the
 * challenge is tapped on the screen they lead to.
 */
async function beginBattle(game: Game): Promise<void> {
  game.player.setLevel(7);
  leadTo(game.player, 2001);
  await game.settle();
  await game.tap('MainLineChalView.btn_challenge');
  await game.tap('BuzhenView.btn_challenge');
  await game.wait(ANNOUNCED_SECONDS);
}
