/*
 * Plays the ability pages through a started game: raising units, picking fragments, red dots, an
 * ability for all pets, and the tips of a prize. Before each test the player gets a fresh game
 * with the goods to spend, and the main page is open at the tab that the first three tests use.
 * Taps go by the paths of the widgets, and results are read from the screen or the controller.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ShenTongCtrl } from './ShenTongCtrl';

const GOLD = 7;
const [INGOT, CINNABAR] = [265_061, 265_062];
const SCROLLS = 265_904;
const TYPE_1 = 2;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  // Enough for several stars of both units, so a test that wants a shortage has to take goods
  // away.
  game.player.grant([
    [1, INGOT, 20],
    [1, CINNABAR, 20],
    [1, SCROLLS, 10],
  ]);
  await game.open(UIConstEnum.shenTong);
  await game.tap(`ShenTongView.baseBg.tabList[${TYPE_1}]`);
});

const star = (unit: number) => ShenTongCtrl.gInst().getZujianStar(GOLD, unit);

test('units rise from grey badges to a skill that celebrates its own levels', async () => {
  await game.tap('ShenTongView.unitList[0]');
  await game.tap('ShenTongStarView.upBtn');
  expect([star(INGOT), game.sees('ShenTongSuccStarView')]).toEqual([1, true]);
  await game.tapBeside();
  // The first unit alone does not raise the skill; the page for it comes after the second unit is
  // activated.
  expect(game.sees('ShenTongSuccSkillView')).toBe(false);
  await game.tap('ShenTongStarView.rightBtn');
  // A new day begins.
  ViewMgr.gInst().refresh();
  // Raises the second unit, which shows that the refresh kept the unit reached with the arrow.
  await game.tap('ShenTongStarView.upBtn');
  await game.tapBeside();
  expect(game.sees('ShenTongSuccSkillView')).toBe(true);
  await game.tapBeside();
  expect([star(CINNABAR), game.read('ShenTongStarView.upBtn')]).toEqual([1, '升星']);
});

test('fragments for a star are picked by hand', async () => {
  await game.tap('ShenTongView.unitList[0]');
  // The first two stars take no fragments, so they can be raised without picking.
  for (const _ of [1, 2]) {
    await game.tap('ShenTongStarView.upBtn');
    await game.tapBeside();
  }
  await game.tap('ShenTongStarView.upBtn');
  // The third star wants 4 fragments and none are picked, so the star stays at 2 and a tip
  // appears.
  expect([star(INGOT), game.read('FloatTipsView')]).toEqual([2, '材料不足']);
  await game.tap('ShenTongStarView.costList[1]');
  await game.tap('ShenTongSelectItemView.quickBtn');
  // The stack holds 10, but the quick button takes only the 4 that are wanted.
  expect(game.read('ShenTongSelectItemView.countLb')).toBe('已选择:4/4');
  await game.tap('ShenTongSelectItemView.okBtn');
  await game.tap('ShenTongStarView.upBtn');
  // Three stars have used 6 of the 20 ingots, which leaves 14; the next star asks for 4.
  expect([star(INGOT), game.read('ShenTongStarView.costList[0].countLb')]).toEqual([3, '14/4']);
  game.player.grant([[1, INGOT, 3]]);
  await game.settle();
  // The 3 granted ingots show up on the open page, 14 + 3 = 17, because it listens for changes in
  // the bag.
  expect(game.read('ShenTongStarView.costList[0].countLb')).toBe('17/4');
});

test('dots go out with the goods that lit them, also under the page of a unit', async () => {
  await game.tap('ShenTongView.unitList[0]');
  const dots = [
    'ShenTongView.cardList[0].redImg',
    'ShenTongView.unitList[0].redImg',
    `ShenTongView.baseBg.tabList[${TYPE_1}].redImg`,
    'ShenTongStarView.upBtn.redImg',
  ];
  // A function, so that the dots are looked up again after the goods are gone.
  const areLit = () => dots.map((dot) => game.sees(dot));
  expect(areLit()).toEqual([true, true, true, true]);
  game.player.charge([
    [1, INGOT, 20],
    [1, CINNABAR, 20],
  ]);
  await game.settle();
  expect(areLit()).toEqual([false, false, false, false]);
});

test('an ability that serves all pets has no slots to fill', async () => {
  await game.tap('ShenTongView.baseBg.tabList[0]');
  await game.tap('ShenTongView.role1');
  // Tapping the first role brings up no tip, and the second role is not shown.
  expect([game.sees('ShenTongView.role2'), game.sees('FloatTipsView')]).toEqual([false, false]);
});

test('what there is to draw explains itself', async () => {
  await game.open(UIConstEnum.shenYanxi);
  await game.tap('ShenYanxiView.gujiTab');
  await game.tap('ShenYanxiView.pao1.grid');
  expect(game.read('ItemTips')).toContain('乾坤袋');
});
