/*
 * Plays the whole ladder through the client against a zone whose activities have been started. It
 * first tries a step out of turn, then takes all eight in order, checking price and red dot before
 * each, and at last claims the great reward.
 */
import { startGame } from '@test/harness/Game';
import { beginActivities } from '@zone/core/activities';
import { expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';

const { bubugaosheng } = UIConstEnum;
const PAYMENT_SECONDS = 3;
/**
 * Four free steps bring 5 each and the bought ones 6 + 12 + 30 + 68 = 116, which makes the 136
 * read from the bar below.
 */
const PRICES = ['免费', '6元', '12元', '免费', '免费', '30元', '68元', '免费'];

test('the ladder is climbed to its great reward, and leaves the city', async () => {
  const game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  const step = (number: number) => `BuBuGaoShengView.list[${number - 1}]`;
  await game.open(bubugaosheng);
  await game.tap(`${step(2)}.laterBtn`);
  expect(game.read('FloatTipsView')).toBe('请先购买或领取上一档奖励');
  for (const [index, price] of PRICES.entries()) {
    expect([game.read(`${step(index + 1)}.takeBtn`), ReddotMgr.getValue(bubugaosheng)]).toEqual([
      price,
      Number(price === '免费' || index === 7),
    ]);
    await game.tap(`${step(index + 1)}.takeBtn`);
    await game.wait(PAYMENT_SECONDS);
    await game.closeRewards();
  }
  expect(game.read('BuBuGaoShengView.bar')).toBe('136/100');
  await game.tap('BuBuGaoShengView.rewardList[0]');
  await game.tapBeside();
  // With every step and the great reward taken, nothing is left to claim, so both the dot and the
  // city icon must be gone.
  expect([ReddotMgr.getValue(bubugaosheng), CustomActCtrl.gInst().hasIcon(bubugaosheng)]).toEqual([0, false]);
});
