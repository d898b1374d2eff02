/*
 * Plays the talent page in a started game by taps, waits and delayed answers, and counts the
 * refines by the sand they have cost. Each test begins with two active spirits, 1000 sand and the
 * first tab open. A target of quality 7 and legend keeps a run going for as long as the test
 * needs, while 3 and common lets the first answer end it.
 */
import { type Game, startGame } from '@test/harness/Game';
import { Refusal } from '@zone/Refusal';
import { beforeEach, expect, test, vi } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { crystalOf, SAND } from './spirits';
import { YaoLingCtrl } from './YaoLingCtrl';

const LAMP = 101;
const CHILI = 102;
const PRECIOUS = 610;
const PRICE = 8;
const START = 1000;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // Activating a spirit costs 30 crystals, so 60 pay for both.
  game.player.grant([
    [1, crystalOf(1), 60],
    [1, SAND, START],
  ]);
  for (const id of [LAMP, CHILI]) YaoLingCtrl.gInst().CS_23901(id);
  await game.open(UIConstEnum.yaoLing);
  await game.tap('YaoLingEntry.baseBg.tabList[0]');
});

const page = 'YaoLingTalentView';
/**
 * This counts what has been paid and not what has been answered: 984 sand left means 16 spent and
 * 2 refines.
 */
const refines = () => (START - CommonUtils.getItemCount(SAND)) / PRICE;
const isRunning = () => YaoLingCtrl.gInst().autoXsData.selectedIndex > 0;

async function aimAt(quality: number, rarity: 'common' | 'legend'): Promise<void> {
  await game.tap(`${page}.btn_set`);
  await game.tap(`YaoLingRefinedView.quality_item_${quality}`);
  await game.tap(`YaoLingRefinedView.${rarity}`);
  await game.tap('YaoLingRefinedView.btn_save');
}

test('on a slow line a run keeps the talent that it was looking for', async () => {
  await aimAt(3, 'common');
  game.delayAnswers(2000);
  await game.tap(`${page}.btn_auto`);
  await game.wait(2);
  expect([isRunning(), game.read('FloatTipsView')]).toEqual([false, '洗髓结束,当前最新词条为紫品/普通词条']);
  // The further wait would bring to light a second refine, sent while the first answer was under
  // way or after the run had ended.
  await game.wait(6);
  expect(refines()).toBe(1);
});

test('the resonance counts what a run brings below it', async () => {
  await aimAt(7, 'legend');
  game.delayAnswers(1000);
  await game.tap(`${page}.btn_auto`);
  await game.tap(`${page}.btn_gongMing`);
  const counted = () => game.read('YaoLingGongMingView.bar');
  expect(counted()).toMatch(/^0/);
  await game.wait(2);
  expect(counted()).toMatch(/^1/);
});

test('a refusal is an answer, too: the run tries again a second later', async () => {
  await aimAt(7, 'legend');
  // Every request is refused until the mock is restored, so nothing is paid in the first three
  // seconds.
  const serve = vi.spyOn(game.zone, 'serve').mockImplementation((player) => player.refuse(Refusal.Failed));
  await game.tap(`${page}.btn_auto`);
  await game.wait(3);
  serve.mockRestore();
  expect([isRunning(), refines()]).toEqual([true, 0]);
  await game.wait(1);
  expect(refines()).toBe(1);
  await game.wait(1);
  expect(refines()).toBe(2);
});

test('what a broken line has lost is not rolled over after the reconnection', async () => {
  await aimAt(3, 'common');
  // A delay of a minute outlasts the whole test, so the answer cannot arrive before the line is
  // cut.
  game.delayAnswers(60_000);
  await game.tap(`${page}.btn_auto`);
  game.line?.cut();
  await game.wait(15);
  expect([isRunning(), refines()]).toEqual([false, 1]);
});

test('a run belongs to its spirit, its mode and its page', async () => {
  await aimAt(7, 'legend');
  const stops = [
    () => game.tap(`${page}.yaoLingPanel.yaoLing_1`),
    () => game.tap(`${page}.yaoLingPanel.btn_1`),
    () => game.tap(`${page}.btn_stop`),
    () => game.tap('YaoLingEntry.baseBg.tabList[2]'),
    () => aimAt(7, 'legend'),
    () => game.tap(`${page}.btn_change`),
  ];
  for (const stop of stops) {
    // A former stop may have left another spirit, mode or tab behind, so each round opens the
    // window anew.
    await game.open(UIConstEnum.yaoLing);
    await game.tap('YaoLingEntry.baseBg.tabList[0]');
    await game.tap(`${page}.btn_auto`);
    // This spirit is chosen already, and tapping it again must not end the run.
    await game.tap(`${page}.yaoLingPanel.yaoLing_0`);
    expect(isRunning()).toBe(true);
    await stop();
    expect(isRunning()).toBe(false);
  }
});

test('a run that can no longer pay ends, and one that never could does not begin', async () => {
  await aimAt(7, 'legend');
  // Just one price is left: 992 of the 1000 are taken away.
  game.player.charge([[1, SAND, START - PRICE]]);
  await game.tap(`${page}.btn_auto`);
  await game.wait(1);
  // The charge counts as spent, too, so 125 says that the last 8 have gone and the sand is at
  // zero.
  expect([isRunning(), refines()]).toEqual([false, START / PRICE]);
  await game.tap(`${page}.btn_auto`);
  expect([isRunning(), game.read('FloatTipsView')]).toEqual([false, '资源不足,无法自动洗炼']);
});

test('a precious talent is rolled over neither by a second tap nor unasked, until the player ticks that he may', async () => {
  game.delayAnswers(1000);
  await game.doubleTap(`${page}.btn_xl`);
  await game.wait(1);
  expect(refines()).toBe(1);
  for (const isAsked of [true, false]) {
    // A refine replaces the talent, so the precious one is put back into the client's data before
    // each round. The first round asks and gets the tick, the second has to pass without a
    // question.
    Object.assign(YaoLingCtrl.gInst().getYaoLingData(LAMP)?.entryList[0] ?? {}, { ctId: PRECIOUS });
    await game.tap(`${page}.btn_xl`);
    expect(game.sees('ViewComAlert')).toBe(isAsked);
    if (isAsked) await game.tap('ViewComAlert.checkBox');
    if (isAsked) await game.tap('ViewComAlert.okBt');
    await game.wait(1);
  }
  expect(refines()).toBe(3);
});
