/*
 * Plays ten days in a row on a test game and checks the daily rewards from the dots to the bag. On
 * each day the dots must be lit, everything is claimed twice, and the gain must equal what the
 * tables promise for one claim. Afterwards no dot may be lit. The days build on each other, since
 * one game runs through the whole loop.
 */
import { startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { type GoodsList, STONES } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { WelfareCtrl } from './DailyCheck/WelfareCtrl';
import { EightLoginCtrl } from './EightLogin/EightLoginCtrl';
import { JbpCtrl } from './Jbp/JbpCtrl';
import { YueKaCtrl } from './YueKa/YueKaCtrl';

const { daily_check, eight_login, yue_ka } = UIConstEnum;
const DOTS = [daily_check, eight_login, yue_ka, ReddotEnum.jbp];
const PRODUCT_FOR_30 = 2;
const DAYS = 10;
const ROUND = 100;
const MONTHLY = 1;
const BEAT = 3;

test('on ten days in a row everything that is lit can be claimed, once', async () => {
  const game = await startGame();
  buy(game.player, PRODUCT_FOR_30);
  await game.settle();
  const lit = () => DOTS.map((dot) => ReddotMgr.getValue(dot));
  for (let day = 1; day <= DAYS; day++) {
    // The calendar is moved by hand; the wait lets the game take notice before the dots are read.
    game.zone.calendar.openDays = day;
    await game.wait(BEAT);
    // The second dot is expected up to day 8 and is 0 on days 9 and 10. The day stands in both
    // arrays so that a failure shows when it happened.
    expect([day, lit()]).toEqual([day, [1, Number(day <= 8), 1, 1]]);
    const expected = totals(rewardsOf(day));
    const owned = () => [...expected.keys()].map(CommonUtils.getItemCount);
    const before = owned();
    // The second round repeats each request and must add nothing to the counts.
    for (let time = 0; time < 2; time++) {
      WelfareCtrl.gInst().CS_21401(ROUND + day);
      for (const streak of [101, 102, 103]) WelfareCtrl.gInst().CS_21403(streak);
      EightLoginCtrl.gInst().CS_10141(day);
      YueKaCtrl.gInst().CS_31201(MONTHLY);
      JbpCtrl.gInst().CS_30251(1);
      // The extra claim of the first day, for which rewardsOf counts that day's reward a second
      // time.
      if (day === 1) WelfareCtrl.gInst().CS_21401(-1);
      await game.settle();
    }
    const gained = owned().map((count, index) => count - (before[index] ?? 0));
    expect([day, gained, lit()]).toEqual([day, [...expected.values()], [0, 0, 0, 0]]);
  }
}, 30_000);

/** All but the bowl's stones and the cards, of which pets are made at once. On the first day there was a payment. */
function rewardsOf(day: number): GoodsList {
  const { reward } = rowIn(Config.mrqd_114, ROUND + day);
  const streak = Object.values(Config.mrqdjl_114).find(({ ljts }) => ljts === day);
  const others = [
    day === 1 && reward,
    streak?.reward,
    Config.B_115[day]?.gk,
    rowIn(Config.yueka_233, MONTHLY).reward,
  ];
  // A day without a streak, a login reward or a payment leaves false or undefined in the list,
  // which becomes an empty array here.
  return [reward, ...others]
    .flatMap((goods) => goods || [])
    .filter(([kind, id]) => kind !== STONES && !Config.hecheng_212[id]);
}

/** By item or currency. */
function totals(goods: GoodsList): Map<number, number> {
  const sums = new Map<number, number>();
  // Goods without an item id are counted under their kind. Two entries of item 7 with counts 2 and
  // 3 give 7: 5, while kind 3 with id 0 and count 10 gives 3: 10.
  for (const [kind, id, count] of goods) sums.set(id || kind, (sums.get(id || kind) ?? 0) + count);
  return sums;
}
