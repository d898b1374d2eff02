/*
 * Plays both recharge offers from payment to claim in a running game with zone and client.
 * Payments and the calendar are driven on the zone's side, while the results are read from the
 * pages, the red dots and the client's state. Each test starts a new game, so no totals carry
 * over.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { JitianHaoLiCtrl } from './JitianHaoLiCtrl';
import { JitianHaoLiVo } from './JitianHaoLiVo';
import { LeijiChongZhiView } from './LeijiChongZhiView';

const { LeiJiChongZhi, jitianhaoli } = UIConstEnum;
/**
 * Buying it raises the total by 30, which the first test relies on.
 */
const PRODUCT_FOR_30 = 2;
const BEAT = 3;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Closes the rewards of the purchase itself, so that the next tap meets the page.
 */
async function pay(): Promise<void> {
  buy(game.player, PRODUCT_FOR_30);
  await game.settle();
  await game.closeRewards();
}

/**
 * Setting the day only changes the calendar; the wait gives the zone time to notice it and tell
 * the client.
 */
async function beginDay(day: number): Promise<void> {
  game.zone.calendar.openDays = day;
  await game.wait(BEAT);
}

test('amounts are rewarded once each, until the month is over', async () => {
  await game.open(LeiJiChongZhi);
  // Read anew at each call, because a claim changes which goal stands first.
  const row = (index: number) => game.read(`LeijiChongZhiView.list[${index}].txt_desc`);
  expect([row(0), ReddotMgr.getValue(LeiJiChongZhi)]).toEqual(['充值达30元(0/30)', 0]);
  await pay();
  expect([row(0), ReddotMgr.getValue(LeiJiChongZhi)]).toEqual(['充值达30元(30/30)', 1]);
  await game.tap('LeijiChongZhiView.list[0].btn_lingqu');
  expect(game.read('ViewReward')).toContain('100');
  await game.tapBeside();
  // The claimed goal has moved behind the others, so the goal of 68 is now first.
  expect([row(0), ReddotMgr.getValue(LeiJiChongZhi)]).toEqual(['充值达68元(30/68)', 0]);

  // The offer ends as day 31 begins. The zone then sends endTime 0, and the client drops the
  // activity together with its page.
  await beginDay(31);
  expect([game.sees('LeijiChongZhiView'), CustomActCtrl.gInst().getActVoBySysId(LeiJiChongZhi)]).toEqual([
    false,
    [],
  ]);
});

test('a day counts once, and the next round begins when all of the last one is claimed', async () => {
  await game.open(jitianhaoli);
  for (let day = 1; day <= 15; day++) {
    await beginDay(day);
    // Two payments on each of 15 days must give 15 and not 30.
    await pay();
    await pay();
  }
  // All six goals are ready, yet the dot's value is 1: it tells that there is something, not how
  // much.
  expect([game.read('JitianHaoLiView.totalLb'), ReddotMgr.getValue(jitianhaoli)]).toEqual([
    '已累充：15/15',
    1,
  ]);
  await game.tap('JitianHaoLiView.list[0].btn_lingqu');
  await game.tapBeside();
  expect(game.read('JitianHaoLiView.list[0].txt_desc')).toBe('累计充值3天可领取(15/3)');
  // The goals are read once before the loop and include the one already claimed, so a repeated
  // claim is sent too.
  for (const { id } of JitianHaoLiVo.gInst().goals) JitianHaoLiCtrl.gInst().CG10151(id);
  await game.settle();
  expect(ReddotMgr.getValue(jitianhaoli)).toBe(0);

  // No payment is made on day 16, so nothing holds back the reset, and the first goal is that of
  // round 2.
  await beginDay(16);
  const { info, goals } = JitianHaoLiVo.gInst();
  expect([info, goals[0]?.id]).toEqual([{ rechargeDays: 0, round: 2, idList: [] }, 201]);
});

test('who comes back sees first what he can claim, however far he had scrolled', async () => {
  await game.open(LeiJiChongZhi);
  const { scroll } = game.get(LeijiChongZhiView).list;
  scroll.toEnd();
  expect(scroll.position).toBeGreaterThan(0);
  await game.tap('ActComView.baseBg.btnCloseBase');
  await game.open(LeiJiChongZhi);
  // This is the scroll object taken at the first opening, so the check relies on the view being
  // kept and opened again.
  expect(scroll.position).toBe(0);
});
