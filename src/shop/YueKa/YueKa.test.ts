/*
 * Plays the monthly cards through from payment to claim, renewal and the next day, checking the
 * texts on screen and the red dot together.
 */
import { startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { YueKaCtrl } from './YueKaCtrl';

const PRODUCT_FOR_30 = 2;
const BEAT = 3;

test('what is paid makes a card active, which gives something once a day for thirty days', async () => {
  const game = await startGame();
  const dot = () => ReddotMgr.getValue(UIConstEnum.yue_ka);
  await game.open(UIConstEnum.yue_ka);
  expect([game.read('YueKaView.bar0'), game.read('YueKaView.bar1'), dot()]).toEqual(['0/30', '0/98', 0]);
  // One payment counts towards both cards: it fills the 30 of card 1 and brings card 2 to 30 of
  // 98.
  buy(game.player, PRODUCT_FOR_30);
  await game.settle();
  await game.closeRewards();
  expect([game.read('YueKaView.daysLb0'), game.read('YueKaView.bar1'), dot()]).toEqual([
    '剩余天数：30天',
    '30/98',
    1,
  ]);
  await game.tap('YueKaView.claimBtn0');
  expect([game.read('ViewReward'), dot()]).toEqual([expect.stringContaining('120'), 0]);
  await game.tapBeside();
  expect(game.read('YueKaView.claimedImg0')).toBe('今日已领取');

  buy(game.player, PRODUCT_FOR_30);
  await game.settle();
  await game.closeRewards();
  // The new term starts at the end of the old one, but a little time has passed, so just under 60
  // days rounds down to 59.
  expect([game.read('YueKaView.daysLb0'), YueKaCtrl.gInst().cardData.get(2)?.charge]).toEqual([
    '剩余天数：59天',
    60,
  ]);

  // Claims are kept by day, so the next day brings the dot back.
  game.zone.calendar.openDays = 2;
  await game.wait(BEAT);
  expect(dot()).toBe(1);
});
