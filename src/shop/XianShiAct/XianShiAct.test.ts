/*
 * Buys packs in a running zone and checks the rows, the goods and the change of period. Activities
 * are begun and settled before the page is opened, so each test starts with the packs of period 1.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, beginNextPeriod } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { XianShiActCtrl } from './XianShiActCtrl';

const { xianshi_zhigou } = UIConstEnum;
const PAYING_SECONDS = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  await game.open(xianshi_zhigou);
});

const row = (index: number) => game.read(`XianShiZhiGouView.list[${index}]`);

async function buyFirst(): Promise<void> {
  await game.tap('XianShiZhiGouView.list[0].buyBt');
  // The payment takes time, and its rewards must be there before they can be closed.
  await game.wait(PAYING_SECONDS);
  await game.closeRewards();
}

test('a pack that is sold out goes to the end, and has no button to pay for it', async () => {
  // Skips the first reward and takes the second, [1, 1001, 20], so the count of item 1001 must
  // grow by 20.
  const [, [, id = 0, count = 0] = []] = rowIn(Config.xszg_236, 1).reward;
  const before = CommonUtils.getItemCount(id);
  expect(row(0)).toContain('惜时礼(1/1)');
  await buyFirst();
  expect(CommonUtils.getItemCount(id)).toBe(before + count);
  // Period 1 has four packs: the sold-out one goes from index 0 to 3 and the second moves up.
  expect([row(0), row(3)]).toEqual([expect.stringContaining('寸阴礼'), expect.stringContaining('已售罄')]);
  expect(game.sees('XianShiZhiGouView.list[3].buyBt')).toBe(false);
  // Two payments can be on their way.
  XianShiActCtrl.gInst().SC_10162({ id: 1, buyNum: 2 });
  // Two bought with a limit of 1 would leave -1; the row must stop at 0.
  expect(row(3)).toContain('惜时礼(0/1)');
});

test('the next period has packs of its own, and all of them', async () => {
  await buyFirst();
  beginNextPeriod(game.zone, xianshi_zhigou);
  await game.settle();
  expect([XianShiActCtrl.gInst().qs, row(0)]).toEqual([2, expect.stringContaining('朝露礼(1/1)')]);
});
