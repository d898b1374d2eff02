/*
 * Plays the search for immortals through its page against a running zone, and checks what the
 * player sees and when. Every test starts with a fresh game whose search page is open. The store
 * tells what the client knows, while game.player and game.zone reach the zone's side. Waiting is
 * part of the checks, because the zone's answer comes before the mist parts and a gift is shown
 * after that. The helpers seek and endSearch bring the page back to where a new search can start.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beginActivities, beginNextPeriod } from '@zone/core/activities';
import { beforeEach, expect, test } from 'vitest';
import { DAY } from '@/core/time/duration';
import { Random } from '@/layer/Random';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { getItemCount } from '@/ui/widgets/common/costs';
import { Meeting } from './ImmortalSearch';
import { WINE } from './items';
import { PengLaiGeVo } from './PengLaiGeVo';
import { giveSearches } from './seek.zone';

const { PengLaiGe_XunXian } = UIConstEnum;
const VIEW = 'PengLaiGeXunXianView';
/** Until the mist has parted. */
const PARTED = 2;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  beginActivities(game.zone, Infinity);
  await game.settle();
  await game.open(PengLaiGe_XunXian);
});

/**
 * Asked for anew at each call, since every test starts another game.
 */
const store = () => PengLaiGeVo.gInst();

async function endBattle(): Promise<void> {
  await game.skipBattle();
  await game.tap('PengLaiGeJieSuanView.btn_sure');
  await game.wait(1);
}

test('a hundred searches with choices by chance never end in a dead page', async () => {
  // These come on top of the five that a player starts with, so the loop cannot run out before the
  // hundredth search.
  giveSearches(game.player, 100);
  await game.settle();
  const buttons = {
    [Meeting.None]: ['btn_xunxian'],
    [Meeting.Pending]: ['btn_boyibo', 'btn_jianhaojiushou'],
    [Meeting.Over]: ['btn_fanhui', 'btn_jixuxunxian'],
  };
  const seen = new Set<string>();
  while (store().getXunXianCount() < 100) {
    const button = Random.gInst().pick(buttons[store().getXuanXianState()]);
    // One wine pays for one gamble with an immortal who drinks, so btn_boyibo can be afforded
    // whenever chance picks it.
    game.player.grant([[1, WINE, 1]]);
    await game.tap(`${VIEW}.${button}`);
    await game.wait(PARTED);
    // Kept before the battle is ended, because afterwards the fight is no longer on the screen.
    const isFighting = game.sees('FightSkin');
    if (isFighting) await endBattle();
    seen.add(isFighting ? 'battle' : button);
  }
  // Chance decides the order, hence the sorting. Each button must have been tapped at least once
  // without a fight following.
  expect([...seen].sort()).toEqual(['battle', ...Object.values(buttons).flat()].sort());
});

async function seek(times: number): Promise<void> {
  for (let time = 0; time < times; time++) {
    await game.tap(`${VIEW}.btn_xunxian`);
    await endSearch();
  }
}

/**
 * A search ends in a gift, a fight or a proposal. Declining the proposal needs no wine and leads
 * to the same page as the others, so btn_fanhui fits all three.
 */
async function endSearch(): Promise<void> {
  await game.wait(PARTED);
  if (game.sees('FightSkin')) await endBattle();
  if (store().getXuanXianState() === Meeting.Pending) await game.tap(`${VIEW}.btn_jianhaojiushou`);
  await game.tap(`${VIEW}.btn_fanhui`);
}

test('a gift is told when the mist has parted, also to who has left', async () => {
  giveSearches(game.player, 20);
  await game.tap(`${VIEW}.btn_xunxian`);
  // Searches on until a gift comes at once, without proposal or fight, and leaves the loop while
  // that gift is still in the mist.
  while (store().getXuanXianState() !== Meeting.Over || game.sees('FightSkin')) {
    await endSearch();
    await game.tap(`${VIEW}.btn_xunxian`);
  }
  const [gift] = CommonUtils.makeItemListArr(rowIn(Config.plxx_263, store().getXunXianId()).reward);
  await game.tap('ActComView.baseBg.btnCloseBase');
  const told: string[] = [];
  // Reads before it waits, so told[0] is what shows right after the page was closed. The gift is
  // due 2 seconds after the search.
  for (let second = 0; second < 5; second++) {
    told.push(game.sees('FloatTipsView') ? game.read('FloatTipsView') : '');
    await game.wait(1);
  }
  expect(told[0]).toBe('');
  expect(told.join()).toContain(gift?.cfg?.name);
});

test('an answer that comes late leaves the mist to the search', async () => {
  game.delayAnswers(1000);
  await game.open(PengLaiGe_XunXian);
  await game.tap(`${VIEW}.btn_xunxian`);
  await game.wait(1);
  expect([store().getXuanXianState() === Meeting.None, game.sees(`${VIEW}.btn_xunxian`)]).toEqual([
    false,
    false,
  ]);
  // The answer is in by now, yet the text must stay hidden until the mist has parted.
  expect(game.sees(`${VIEW}.txt_desc`)).toBe(false);
  await game.wait(PARTED);
  expect(game.sees(`${VIEW}.txt_desc`)).toBe(true);
});

test.each<[string, () => void]>([
  ['a new day', () => (game.zone.calendar.time += DAY)],
  ['a broken line', () => game.line?.cut()],
])('%s leaves the mist to a search, and who was found at the gate', async (_, happen) => {
  // Fixes the chances, as a search that ended in a proposal would be Pending and not Over.
  Random.gInst().seed(8);
  await game.tap(`${VIEW}.btn_xunxian`);
  await game.wait(1);
  happen();
  await game.wait(15);
  expect([store().getXuanXianState(), game.sees(`${VIEW}.txt_desc`)]).toEqual([Meeting.Over, true]);
});

test('searches come back with the time, and more of them can be bought', async () => {
  await seek(5);
  expect(game.read(`${VIEW}.txt_reminCount`)).toBe('剩余次数：0/5');
  // Half an hour restores one search, not two.
  await game.wait(1800);
  expect(game.read(`${VIEW}.txt_reminCount`)).toBe('剩余次数：1/5');
  await seek(1);
  const jade = getItemCount(JADE);
  await game.tap(`${VIEW}.btn_xunxian`);
  await game.tap('ShopBuyDlg.numComp.btnMax');
  await game.tap('ShopBuyDlg.ok_btn');
  // All five purchases of the day at 50 jade each, which is why the next attempt is turned down.
  expect([store().getShengYuXunXianCount(), jade - getItemCount(JADE)]).toEqual([5, 250]);
  await game.tap(`${VIEW}.addBtn`);
  expect(game.read('FloatTipsView')).toMatch(/购买次数不足$/);
});

test('the pass goes with its period: its steps, what is claimed and what is due', async () => {
  // The first step of the pass lies at 5 searches, so this makes just one reward due.
  await seek(5);
  const isDue = () => ReddotMgr.getValue(ReddotEnum.penglaige_ZhanLing_red) > 0;
  const steps = () =>
    store()
      .getXunXianZlCfgData()
      .map(({ qs }) => qs);
  expect(isDue()).toBe(true);
  await game.tap(`${VIEW}.btn_zhanlin`);
  await game.tap('PengLaiGeZhanLingView.comp.itemList[0].grid');
  await game.tapBeside();
  expect([isDue(), new Set(steps())]).toEqual([false, new Set([1])]);
  await game.tapBeside();
  beginNextPeriod(game.zone, PengLaiGe_XunXian);
  await game.settle();
  expect([store().getXunXianCount(), new Set(steps())]).toEqual([0, new Set([2])]);
  await game.tap(`${VIEW}.btn_zhanlin`);
  expect(game.read('PengLaiGeZhanLingView.numLb')).toBe('0');
});
