/*
 * Plays the artefact screens from taps to texts: the list, the raising of stars, tempering and the
 * places for battles. Each test begins with a fresh game, a bag filled for the pearl and the list
 * already open. Screens are addressed by paths such as 'FabaoTemperView.upStarBtn', while typed
 * access through game.get reaches what no text shows, such as lit steps. Tests that need an
 * activated pearl share activatePearl.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { PathStep } from '@/ui/widgets/growth/PathStep';
import { FabaoBattleView } from './FabaoBattleView';
import { FabaoTemperView } from './FabaoTemperView';

const PEARL = 2;
const FLAME = 250_100;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // The goods are granted before the list opens, so that the pearl can already be activated when
  // the cards are first sorted.
  game.player.grant([
    [1, FLAME, 900],
    ...rowIn(Config.fabao_250, PEARL).cost,
    [1, rowIn(Config.fabao_250, PEARL).item, 300],
  ]);
  await game.open(UIConstEnum.fabao);
});

/**
 * The list holds two cards a row, whose items count from 1: card(5) is row 2, item2, and card(0)
 * is row 0, item1.
 */
const card = (index: number) => `FabaoTuView.list[${Math.floor(index / 2)}].item${(index % 2) + 1}`;
const tip = () => game.read('FloatTipsView');

/** The pearl comes behind the lamp, which is taken along. */
async function activatePearl(): Promise<void> {
  await game.tap(card(1));
  expect(game.read('FabaoSuccActiveView')).toContain('0星激活');
  await game.tapBeside();
}

test('a tap on the list activates, raises and registers', async () => {
  expect(game.read(card(1))).toContain('定海珠');
  await activatePearl();
  await game.tap('FabaoTuView.tab[1]');
  // The pictorial isn't sorted by FabaoVo, yet the pearl with its id 2 stands at index 1 here as
  // well.
  expect(game.read(card(1))).toContain('激活');
  await game.tap(card(1));
  expect(game.read(card(1))).not.toContain('激活');
  await game.tap(card(5));
  expect(game.sees('ItemTips')).toBe(false);
  await game.tap('FabaoTuView.tab[0]');
  await game.tap(card(5));
  expect(game.read('ItemTips')).toContain('碎片');
});

test('steps lead to a star, also after a reconnection', async () => {
  await activatePearl();
  await game.tap(card(1));
  await game.tap('FabaoTemperView.baseBg.tabList[0]');
  // Counts the steps that stand on their 'paid' page, read afresh at each call.
  const lights = () => {
    const steps = game.get(FabaoTemperView).path.children as PathStep[];
    return steps.filter(({ stateCtrl }) => stateCtrl.selectedPage === 'paid').length;
  };
  await game.tap('FabaoTemperView.upStarBtn');
  expect(lights()).toBe(1);
  // The second step is paid after the line was cut, so the open screen has to go on with the
  // entries of the new connection.
  game.line?.cut();
  await game.wait(9);
  await game.tap('FabaoTemperView.upStarBtn');
  expect(lights()).toBe(2);
  // Two steps are paid by now; the passes for 2, 3 and 4 make it five, which completes star 1.
  for (let step = 2; step < 5; step++) await game.tap('FabaoTemperView.upStarBtn');
  expect(game.read('FabaoSuccStarView')).toContain('1星激活');
  await game.tapBeside();
  // The path has moved on to the next star, of which nothing is paid yet.
  expect(lights()).toBe(0);
});

test('a material has to be chosen, and is fed until the stage rises', async () => {
  await activatePearl();
  await game.tap(card(1));
  await game.tap('FabaoTemperView.allupBtn');
  expect(tip()).toBe('请先选择消耗材料');
  const tab = () => game.get(FabaoTemperView).baseBg.tabList.rowAt(1);
  for (const index of [0, 1, 2]) {
    expect(tab()?.checkNotice).toBe(true);
    await game.tap(`FabaoTemperView.temperList[${index}]`);
    await game.tap('FabaoTemperView.allupBtn');
    if (index > 0) continue;
    // Feeding with all has dropped the choice, so the full material is chosen again to see it
    // refused.
    await game.tap('FabaoTemperView.temperList[0]');
    await game.tap('FabaoTemperView.upBtn');
    expect(tip()).toContain('这种材料已经足够');
  }
  expect(game.read('FabaoSuccJieView')).toContain('0阶 1阶');
  await game.tapBeside();
});

test('the list comes back when the player leaves, not when everything closes', async () => {
  await game.tap(card(0));
  expect(game.sees('FabaoMainView')).toBe(false);
  await game.tap('FabaoTemperView.baseBg.btnCloseBase');
  expect(game.sees('FabaoMainView')).toBe(true);
  await game.tap(card(0));
  // Closing everything doesn't click the close button, which alone leads back to the list.
  ViewMgr.gInst().closeAllExceptMainView();
  await game.settle();
  expect(game.sees('FabaoMainView')).toBe(false);
});

test('an artefact that is taken along stands in its place at once', async () => {
  await activatePearl();
  await game.tap('FabaoMainView.baseBg.tabList[0]');
  await game.tap('FabaoBattleView.item2');
  expect(tip()).toBe('20级解锁');
  game.player.setLevel(20);
  await game.wait(2);
  for (const tab of [1, 0]) await game.tap(`FabaoMainView.baseBg.tabList[${tab}]`);
  await game.tap('FabaoBattleView.item2');
  await game.tap('FabaoBattleTipsView.list[0].chuzhanBtn');
  expect(game.read('FabaoBattleTipsView.list[0]')).toContain('卸下');
  expect(game.get(FabaoBattleView).item2.ItemIcon.url).toBe('fabao/pearl');
  await game.tapBeside();
  await game.tap('FabaoMainView.baseBg.tabList[1]');
  // Once taken along, the pearl no longer comes behind the lamp: among those taken along the
  // higher pinzhi goes first.
  expect(game.read(card(0))).toContain('定海珠');
});
