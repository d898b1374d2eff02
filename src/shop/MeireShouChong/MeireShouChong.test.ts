/*
 * Follows the daily recharge from payment to claim, and the way from the popup to the recharge
 * screen. The first test walks through a whole day and on to a later one, and reads after its
 * steps whether the dot is lit and whether the city still has the icon.
 */
import { startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { MeireShouChongVo } from './MeireShouChongVo';

const { MeiRe_ShouChong } = UIConstEnum;
const [PRODUCT_FOR_6, PRODUCT_FOR_68] = [1, 3];
const BEAT = 3;

test('what is paid in a day brings three rewards, and a new day begins anew', async () => {
  const game = await startGame();
  // Buys on the zone side, then lets the game settle and closes the rewards, so that the popup can
  // be read and tapped again.
  const pay = async (product: number) => {
    buy(game.player, product);
    await game.settle();
    await game.closeRewards();
  };
  const state = () => [ReddotMgr.getValue(MeiRe_ShouChong), CustomActCtrl.gInst().hasIcon(MeiRe_ShouChong)];
  await game.open(MeiRe_ShouChong);
  expect([game.read('MeireShouChongView.txt_desc'), ...state()]).toEqual(['累计充值:0/6', 0, true]);

  await pay(PRODUCT_FOR_6);
  expect([game.read('MeireShouChongView.txt_desc'), ...state()]).toEqual(['累计充值:6/6', 1, true]);
  await game.tap('MeireShouChongView.btn_lingqu');
  expect([game.read('ViewReward'), ...state()]).toEqual([expect.stringContaining('60'), 0, true]);
  await game.tapBeside();

  // Together with the 6 from before this makes 74, enough for both offers that are left, 30 and
  // 68.
  await pay(PRODUCT_FOR_68);
  for (const tab of [1, 2]) {
    await game.tap(`MeireShouChongView.btn_touch${tab}`);
    await game.tap('MeireShouChongView.btn_lingqu');
    await game.tapBeside();
  }
  expect(state()).toEqual([0, false]);

  // Day 8 brings the later offers, whose third asks for 98. Nothing is paid or claimed yet, so the
  // icon returns without a dot.
  game.zone.calendar.openDays = 8;
  await game.wait(BEAT);
  expect([MeireShouChongVo.gInst().getcfgRawardArr()[2]?.lced, ...state()]).toEqual([98, 0, true]);
});

test('the way to pay leads from the offer to the recharge screen', async () => {
  const game = await startGame();
  await game.open(MeiRe_ShouChong);
  await game.tap('MeireShouChongView.btn_qianwang');
  expect([game.sees('MeireShouChongView'), game.sees('RechargeView')]).toEqual([false, true]);
});
