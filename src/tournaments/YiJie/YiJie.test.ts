/*
 * Plays the hub through a started game, by taps and by what can be read on the screen. One test
 * covers the choice of page, the other a card before and after its mode unlocks.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { leadTo } from '@/mainline/ZhuxianGuaji/ZhuxianGuaji.zone';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';

let game: Game;
// A new game for each test, so progress made in one can't unlock cards in another.
beforeEach(async () => {
  game = await startGame();
});

// Opening without data after a visit to the cross-zone tab must lead back to the own zone; the
// page isn't remembered.
test('the hub opens from the city on the modes of the own zone, or on the page asked for', async () => {
  await game.tap('MainBottomSkin.townBt');
  await game.tap('CityMain.yijieBtn');
  await game.wait(1);
  expect(game.read('YIJieMainView.list[0]')).toMatch(/^万妖斗法 结束倒计时： 2天23时/);
  await game.tap('YiJieEntry.baseBg.tabList[0]');
  expect(game.read('KuaFuMainView.list[5]')).toBe('敬请期待');
  await game.open(UIConstEnum.Yijie);
  expect(game.sees('YIJieMainView')).toBe(true);
  await game.open(UIConstEnum.Yijie, { tabIndex: 0 });
  expect(game.sees('KuaFuMainView')).toBe(true);
});

// The hub is opened again after the progress, which draws the cards anew.
test('a locked card says what unlocks it, then calls the player and leads to its mode', async () => {
  const open = () => game.open(UIConstEnum.Yijie, { tabIndex: 0 });
  await open();
  expect(game.read('KuaFuMainView.list[2]')).toBe('修罗战场 关卡第1章第5关开启');
  await game.tap('KuaFuMainView.list[2]');
  expect(game.read('FloatTipsView')).toBe('关卡第1章第5关开启');
  const dot = () => ReddotMgr.getValue(ReddotEnum.DianFengDuiJueRed);
  expect(dot()).toBe(0);
  leadTo(game.player, 1010);
  await game.settle();
  expect(dot()).toBe(1);
  await open();
  await game.tap('KuaFuMainView.list[2]');
  expect(game.sees('XiuLuoZhanChangMainView')).toBe(true);
});
