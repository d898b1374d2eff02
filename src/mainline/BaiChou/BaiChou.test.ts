/*
 * Plays the early gifts from a player's side against a started game: taps buttons, lets time pass
 * and reads the labels that result. Waiting earns minutes online, setting the clock forward by a
 * day brings the next day of login, and leadTo moves the player's stage forward. Each test begins
 * with a fresh game, so no claimed gift carries over to the next one.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { MINUTE } from '@/core/time/duration';
import { Clock } from '@/layer/time/Clock';
import { leadTo } from '../ZhuxianGuaji/ZhuxianGuaji.zone';
import { BaiChouCtrl } from './BaiChouCtrl';
import { BaiChouView } from './BaiChouView';

const DAY_MS = 86_400_000;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const button = () => game.read('MainLineChalView.btn_baichou.desc_txt');

test('a newcomer takes the gifts of the first minutes, and the next one after the reset', async () => {
  await game.wait(2);
  await game.tap('MainLineChalView.btn_baichou');
  // The waits add up: gifts 1, 2 and 3 fall due after 1, 3 and 5 minutes online. The tap before
  // each wait comes too early and must leave the label in minutes.
  for (const [index, minutes] of [1, 2, 2].entries()) {
    const gift = `BaiChouView.award_${index + 1}`;
    await game.tap(gift);
    expect(game.read(`${gift}.lab_time`)).toContain('分钟');
    await game.wait(minutes * MINUTE);
    await game.tap(gift);
    await game.tapBeside();
    expect(game.read(`${gift}.lab_time`)).toBe('已领取');
  }
  // Five minutes complete the first day of login, which isn't yet enough for the first of the day
  // gifts.
  expect(game.get(BaiChouView).list_day.rowAt(0)?.checkNotice).toBe(false);
  await game.tap('BaiChouEntry.baseBg.btnCloseBase');
  expect(button()).toBe('次日8点可领');
  Clock.gInst().set(Clock.gInst().now + DAY_MS);
  await game.wait(4);
  expect(button()).toBe('可领取');
});

test('who has left in the first minutes comes to their gifts the next day', async () => {
  await game.wait(2 * MINUTE);
  Clock.gInst().set(Clock.gInst().now + DAY_MS);
  await game.wait(4);
  await game.reload();
  await game.enter();
  await game.tap('MainLineChalView.btn_baichou');
  // The two minutes from the day before still count, so one more makes the three that the second
  // gift needs.
  await game.wait(MINUTE);
  await game.tap('BaiChouView.award_2');
  await game.tapBeside();
  expect(game.read('BaiChouView.award_2.lab_time')).toBe('已领取');
});

test('cleared stages bring rewards, one by one or all at once, and the page goes with the last', async () => {
  leadTo(game.player, 1009);
  await game.settle();
  await game.tap('MainLineChalView.btn_zhangjiereward');
  expect(game.read('MainLineChapterRewardView.txt_desc')).toBe('再通关1关，即可领取');
  const first = () => game.read('MainLineChapterRewardView.list_zj[0].txt_desc');
  expect(first()).toBe('通关1-5关');
  await game.tap('MainLineChapterRewardView.list_zj[0].btn_touch');
  await game.tapBeside();
  expect(first()).toBe('通关1-10关');
  leadTo(game.player, 8010);
  await game.settle();
  await game.tap('MainLineChapterRewardView.btn_lingqu');
  await game.tapBeside();
  expect(BaiChouCtrl.gInst().isAllGetChapter()).toBe(true);
  expect([
    game.read('MainLineChapterRewardView.txt_desc'),
    game.sees('MainLineChapterRewardView.btn_lingqu'),
  ]).toEqual(['奖励已全部领取', false]);
  // Claiming everything hides the page's tab, so opening the entry again lands on the other page.
  await game.tap('BaiChouEntry.baseBg.btnCloseBase');
  await game.tap('MainLineChalView.btn_baichou');
  expect([game.sees('BaiChouView'), game.sees('MainLineChapterRewardView')]).toEqual([true, false]);
});
