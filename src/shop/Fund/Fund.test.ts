/*
 * Plays the funds through client and zone together, in a new game for each test. Taps and texts
 * stand for the player, `buy` pays straight at the zone, and moving the calendar or the level
 * makes rewards ready. After each action the test waits or settles, so that the zone's answer has
 * reached the client before anything is read, and closes the reward windows. The expected amounts
 * come from the rows of the fund tables, so a change there changes the numbers here.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { gather } from '@zone/goods';
import { beforeEach, expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { DAY, HOUR } from '@/core/time/duration';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { Config } from '@/tables/Config';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { FundCtrl } from './FundCtrl';
import { FundType } from './FundType';
import { dayOf } from './term';

const { fund, fund_super, fund_luxury, fund_grow } = UIConstEnum;
/**
 * Product ids follow the order of PRODUCTS in the tables: the two daily funds first, then the
 * stages of growth.
 */
const [SUPER, LUXURY, FIRST_STAGE] = [23800, 23801, 23802];
/**
 * Seconds to wait after a purchase through the window, and after the calendar has been moved.
 */
const PAYMENT = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * The parent's dot comes first and is lit through its children: [1, 1, 0, 0] means that only the
 * super fund has something ready.
 */
const dots = () => [fund, fund_super, fund_luxury, fund_grow].map(ReddotMgr.getValue);

async function rise(level: number): Promise<void> {
  game.player.setLevel(level);
  await game.settle();
  await game.closeRewards();
}

test('a fund pays for each day that has come, and both together bring more', async () => {
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  await game.open(fund_super);
  expect([game.read('FundSuperView.buyBtn'), dots()]).toEqual(['128元购买', [0, 0, 0, 0]]);
  // This button shows on a day that has come while the fund is not bought, so day 1 already leads
  // to the offer.
  await game.tap('FundSuperView.list[0].kongBtn');
  expect(game.read('FundBuyView')).toContain('购买超值基金');
  await game.tap('FundBuyView.buyBtn');
  await game.wait(PAYMENT);
  await game.closeRewards();
  expect([game.read('FundSuperView.buyBtn'), dots()]).toEqual(['一键领取', [1, 1, 0, 0]]);

  // Two days on it is day 3, and one claim takes rows 101 to 103. Of these only the first pays
  // jade, hence the gain of 680.
  game.zone.calendar.time += 2 * DAY;
  await game.wait(PAYMENT);
  const before = jade();
  await game.tap('FundSuperView.buyBtn');
  await game.closeRewards();
  expect([jade() - before, dots()]).toEqual([680, [0, 0, 0, 0]]);
  expect(FundCtrl.gInst().FundMap.get(FundType.super)?.buyList).toEqual([101, 102, 103]);
  // All three days are in buyList now, so the zone finds no goods and refuses.
  await game.tap('FundSuperView.buyBtn');
  expect(game.read('FloatTipsView')).toBe('没有可领取奖励');

  // Only one of the two funds is bought so far, which is not enough for the bonus.
  await game.tap('FundSuperView.getBtn');
  expect(game.read('FloatTipsView')).toMatch(/同时解锁超值基金和豪华基金可领取$/);
  buy(game.player, LUXURY);
  await game.settle();
  await game.closeRewards();
  await game.tap('FundSuperView.getBtn');
  expect(game.read('ViewReward')).toContain('1280');
  await game.closeRewards();
  expect([game.sees('FundSuperView'), FundCtrl.gInst().isGetActivate]).toEqual([true, true]);
});

test('the offer of a fund closes when it is paid for meanwhile', async () => {
  await game.open(fund_super);
  await game.tap('FundSuperView.buyBtn');
  // Paid past the open window: the new record makes the client notify its views, and the offer is
  // checked again.
  buy(game.player, SUPER);
  await game.settle();
  expect(game.sees('FundBuyView')).toBe(false);
});

test('the city shows the funds from their first level on', async () => {
  await game.open(UIConstEnum.main_city);
  const isShown = () => game.read('MainActView').includes('基金');
  expect(isShown()).toBe(false);
  await rise(20);
  await game.open(UIConstEnum.main_city);
  expect(isShown()).toBe(true);
});

test('what a fund has not paid by the end of its term comes by mail, and it can be bought anew', async () => {
  buy(game.player, SUPER);
  await game.settle();
  await game.closeRewards();
  // Takes day 1 by hand, so that the letter can be seen to leave out what was claimed.
  FundCtrl.gInst().CS_21701(FundType.super, 101);
  // The term still runs after 29 days and is over after 30, which the two checks around the next
  // step pin down.
  game.zone.calendar.time += 29 * DAY;
  await game.wait(PAYMENT);
  expect(FundCtrl.gInst().checkIsBuy(FundType.super)).toBe(true);
  // Bought at the end of the term, this fund still owes all its days, and with both funds bought
  // the bonus is due too.
  buy(game.player, LUXURY);
  game.zone.calendar.time += DAY;
  await game.wait(PAYMENT);
  expect(FundCtrl.gInst().checkIsBuy(FundType.super)).toBe(false);
  const [letter] = [...EmailCtrl.gInst().emailDic.values()].filter(({ title }) => title === '基金');
  const days = Object.values(Config.czhhjj_238).filter(({ id }) => id !== 101);
  const bonus = Config.xtcs_206[202401]?.other ?? [];
  expect(letter?.data.attack.map(({ type, configId, num }) => [type, configId, num])).toEqual(
    gather([...days.flatMap(({ reward }) => reward), ...(bonus as GoodsList)]),
  );
});

test('who has paid for a fund twice gets all of it once more', async () => {
  const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
  const before = jade();
  // The first payment records the product and gives no goods. The second finds it recorded and
  // pays all ten days at once: 680 + 3 × 280 = 1520 jade. The list of claimed days stays empty, so
  // the first purchase can still be claimed in full.
  for (const _ of ['first', 'again']) buy(game.player, SUPER);
  await game.settle();
  expect([jade() - before, FundCtrl.gInst().FundMap.get(FundType.super)?.buyList]).toEqual([1520, []]);
});

test('the next day of a fund comes in the morning, and lights its dot', async () => {
  // Buys some hours into the day. Days count from the morning, so the next one comes less than 24
  // hours after the purchase.
  game.zone.calendar.time += 8 * HOUR;
  buy(game.player, SUPER);
  await game.settle();
  FundCtrl.gInst().CS_21701(FundType.super, 0);
  await game.settle();
  await game.closeRewards();
  expect(dots()[1]).toBe(0);
  game.zone.calendar.time = game.zone.calendar.beginOf(2);
  await game.wait(PAYMENT);
  expect(dots()[1]).toBe(1);
});

test('levels open free rewards, and paid ones for whoever buys their stage', async () => {
  // Level 50 reaches four levels of the first stage and also makes the second visible, where the
  // first reward needs level 70.
  await rise(50);
  await game.open(fund_grow);
  expect([game.read('FundGrowView.lvLb'), game.read('FundGrowView.buyBtn'), dots()[3]]).toEqual([
    '等级50',
    '68元购买',
    1,
  ]);
  // Sends the id of the row, 101. The stage is not bought yet, so only the free half is taken.
  await game.tap('FundGrowView.list[0].freeGrid');
  await game.closeRewards();
  expect(FundCtrl.gInst().FundMap.get(FundType.grow)?.freeList).toEqual([101]);
  await game.wait(1);
  await game.tap('FundGrowView.buyBtn');
  await game.tap('FundBuyView.buyBtn');
  await game.wait(PAYMENT);
  await game.closeRewards();
  // The same button claims once the stage is bought: it takes the three free rewards left and the
  // four paid ones.
  await game.tap('FundGrowView.buyBtn');
  await game.closeRewards();
  expect(dots()).toEqual([0, 0, 0, 0]);

  // Where nothing waits, the page opens at the first stage.
  await game.tap('FundGrowView.tab[1]');
  await game.open(fund_super);
  await game.open(fund_grow);
  expect(game.read('FundGrowView.buyBtn')).toBe('一键领取');
});

test('a stage stays open that the player has chosen', async () => {
  await rise(50);
  await game.open(fund_grow);
  // The first stage has free rewards waiting, yet the page must not lead the player back to it.
  await game.tap('FundGrowView.tab[1]');
  expect([game.read('FundGrowView.buyBtn'), game.read('FundGrowView.list[0].indexLb')]).toEqual([
    '98元购买',
    '70',
  ]);
});

test('a stage is sold with its own levels, wherever they stand in the table', async () => {
  // Copies a level of stage 2 to key 1. Integer keys are listed in ascending order, so this row
  // now comes before those of stage 1.
  const level = rowIn(Config.czjj_239, 201);
  Object.assign(Config.czjj_239, { 1: { ...level, id: 1 } });
  await rise(50);
  await game.open(fund_grow);
  expect([game.read('FundGrowView.buyBtn'), game.read('FundGrowView.list[0].indexLb')]).toEqual([
    '68元购买',
    '20',
  ]);
});

test('when all of a stage is claimed, the page goes on to the next that waits', async () => {
  // All of stage 1 and the first level of stage 2 are reached. The page stays at stage 1 while
  // something waits there.
  await rise(70);
  buy(game.player, FIRST_STAGE);
  await game.settle();
  await game.closeRewards();
  await game.open(fund_grow);
  expect([game.read('FundGrowView.buyBtn'), game.read('FundGrowView.list[0].indexLb')]).toEqual([
    '一键领取',
    '20',
  ]);
  await game.tap('FundGrowView.buyBtn');
  await game.closeRewards();
  expect([game.read('FundGrowView.buyBtn'), game.read('FundGrowView.list[0].indexLb')]).toEqual([
    '98元购买',
    '70',
  ]);
});

test('a level of the fund tells what waits there, for five seconds', async () => {
  await rise(29);
  expect(game.sees('FundTipsView')).toBe(false);
  // Rows 20 and 30 are reached with nothing claimed: 100 free and 680 paid jade make 780, though
  // the stage is not bought.
  await rise(30);
  expect(game.read('FundTipsView.numLb')).toBe('780');
  await game.wait(5);
  expect(game.sees('FundTipsView')).toBe(false);
});

// A full day after the start is still day 1; day 2 begins one second later.
test.each([
  [0, 1],
  [DAY, 1],
  [DAY + 1, 2],
])('%d seconds after its start a fund is on day %d', (seconds, day) => {
  expect(dayOf(1000, 1000 + seconds)).toBe(day);
});
