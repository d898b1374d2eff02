/*
 * Plays the daily deals through the screen against a test zone: buying, claiming, the change of
 * days and the letters for what was left. Each test starts a new game with the panel open. The
 * helpers boil the screen down to its button captions and red dots, so one comparison covers a
 * whole state. Time passes when a test moves the zone's calendar and then waits for the game to
 * follow.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { EmailCtrl } from '@/player/Email/EmailCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { DailyDealsCtrl } from './DailyDealsCtrl';

const { daily_deals, welfare_hall } = UIConstEnum;
const PAYMENT = 3;
/**
 * Buys gift 2 alone: after paying for it, the buy list holds 2.
 */
const SECOND = 21_802;
/** Only the second gift brings it. */
const PAID_ITEM = 1202;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(daily_deals);
});

const pay = async (button: string) => {
  await game.tap(`DailyDealsView.${button}`);
  await game.wait(PAYMENT);
  await game.closeRewards();
};
/**
 * A row's text holds more than its caption, so the pattern picks out a price or a claim word. The
 * space in 领 取 keeps it from matching inside 已领取.
 */
const buttons = () =>
  [0, 1, 2, 3].map((row) => game.read(`DailyDealsView.list[${row}]`).match(/\d+元|领 取|已领取/)?.[0]);
const dots = () => [`${daily_deals}_1`, daily_deals, welfare_hall].map(ReddotMgr.getValue);

test('the free gift waits each day; what is bought one by one waits to be claimed', async () => {
  expect([buttons(), dots()]).toEqual([
    ['领 取', '6元', '12元', '22元'],
    [1, 1, 1],
  ]);
  await game.tap('DailyDealsView.list[0].buyBtn');
  expect(game.read('ViewReward')).toContain('50');
  await game.closeRewards();
  expect([buttons()[0], ReddotMgr.getValue(daily_deals)]).toEqual(['已领取', 0]);
  await pay('list[1].buyBtn');
  expect([buttons(), ReddotMgr.getValue(daily_deals)]).toEqual([['已领取', '领 取', '12元', '22元'], 1]);
  await game.tap('DailyDealsView.list[1].buyBtn');
  await game.closeRewards();
  expect(buttons()).toEqual(['已领取', '已领取', '12元', '22元']);
  // The two gifts left are unpaid, so the zone finds nothing to claim and refuses.
  await game.tap('DailyDealsView.yijianBtn');
  expect(game.read('FloatTipsView')).toBe('没有可领取奖励');

  // Both lists are kept by the day, so bought and claimed gifts start afresh.
  game.zone.calendar.time += DAY;
  await game.wait(PAYMENT);
  expect(buttons()).toEqual(['领 取', '6元', '12元', '22元']);
});

test('the welfare hall, which its dot lights, has it as well', async () => {
  await game.open(welfare_hall);
  await game.tap('ActComView.tabList[2]');
  await game.tap('DailyDealsView.list[0].buyBtn');
  await game.closeRewards();
  expect([game.read('ActComView.baseBg'), buttons()[0]]).toEqual(['每日特惠', '已领取']);
});

test('what was paid and not claimed before the day ended comes by mail, once', async () => {
  buy(game.player, SECOND);
  // The second day is there to show that the paid gift isn't mailed again.
  for (const _ of ['tomorrow', 'the day after']) {
    game.zone.calendar.time += DAY;
    await game.wait(PAYMENT);
  }
  const letters = [...EmailCtrl.gInst().emailDic.values()].filter(({ title }) => title === '每日特惠');
  const counts = letters.map(({ data }) => data.attack.find(({ configId }) => configId === PAID_ITEM)?.num);
  // The free gift comes every day.
  expect(counts).toEqual([10, undefined]);
});

test('the bundle brings all gifts, which are claimed with one tap', async () => {
  // The s flag lets the dots cross line breaks; only the order of the three texts counts.
  expect(game.read('DailyDealsView')).toMatch(/7折.*\+280.*28元打包/s);
  await pay('buyBtn');
  expect([buttons(), game.sees('DailyDealsView')]).toEqual([Array(4).fill('领 取'), true]);
  await game.tap('DailyDealsView.yijianBtn');
  await game.closeRewards();
  expect(buttons()).toEqual(Array(4).fill('已领取'));
  expect(game.read('DailyDealsView')).not.toMatch(/打包|一键领取/);
});

test('who pays twice gets the gift twice', async () => {
  buy(game.player, SECOND);
  buy(game.player, SECOND);
  await game.settle();
  // The first payment marks the gift as waiting, the second hands it out at once, so the list
  // holds 2 just once.
  expect(game.read('ViewReward')).toContain('60');
  expect(DailyDealsCtrl.gInst().actVo?.buyList).toEqual([2]);
});

test('the second week of a server has gifts of its own', async () => {
  const rewards = () => game.read('DailyDealsView.list[1].list');
  const former = rewards();
  game.zone.calendar.openDays = 8;
  await game.wait(PAYMENT);
  await game.open(daily_deals);
  expect(buttons()).toEqual(['领 取', '6元', '12元', '22元']);
  // The prices are the same in both weeks, so only the contents can tell them apart.
  expect(rewards()).not.toBe(former);
});
