/*
 * Plays through the window of skins by taps, as a player would, and reads what the window and its
 * tips then say. Every test starts with the window open on the first skin.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { MainSkinCtrl } from './MainSkinCtrl';
import { MainSkinView } from './MainSkinView';

const CLOTH = 1144;

let game: Game;
beforeEach(async () => {
  game = await startGame();
  await game.open(UIConstEnum.main_skin);
});

/**
 * A hidden button counts as '', so one comparison covers both whether it shows and what it says.
 */
const buttons = () => {
  const { starBtn, statueBtn } = game.get(MainSkinView);
  return [starBtn, statueBtn].map(({ visible, title }) => (visible ? title : ''));
};

test('a player unlocks a skin, raises it and wears it', async () => {
  expect(buttons()).toEqual(['', '已穿戴']);
  await game.tap('MainSkinView.searchBtn');
  expect(game.read('FloatTipsView')).toBe('默认皮肤无属性加成');
  await game.tap('MainSkinView.rightBtn');
  expect(buttons()).toEqual(['激 活', '']);
  await game.tap('MainSkinView.starBtn');
  await game.tap('MainSkinUpView.upBtn');
  game.player.grant([[1, CLOTH, 9]]);
  await game.settle();
  // Quality 3 gives 300 hundredths of a percent for each star: 3% now, 6% with the next.
  expect(game.read('MainSkinUpView.attr1')).toBe('生命 3% 6%');
  await game.tap('MainSkinUpView.upBtn');
  expect(game.read('MainSkinUpView.attr1')).toBe('生命 6% 9%');
  // A star costs 10 pieces and too few are left, so the tap opens the tips of the cloth instead.
  await game.tap('MainSkinUpView.upBtn');
  expect(game.read('ItemTips')).toContain('霓裳碎片');
  await game.tapBeside();
  await game.tapBeside();
  expect([buttons(), game.read('MainSkinView.skillLvLb')]).toEqual([['升 星', '穿 戴'], '2级']);
  await game.tap('MainSkinView.statueBtn');
  expect([buttons()[1], MainSkinCtrl.gInst().curModel]).toEqual(['已穿戴', { skinId: 2, star: 2 }]);
});

test('what a rank gives tells which one', async () => {
  // Five steps from skin 1 lead to skin 6, which rank 5 gives.
  for (let count = 0; count < 5; count++) await game.tap('MainSkinView.rightBtn');
  expect(buttons()).toEqual(['', '前往获取']);
  await game.tap('MainSkinView.statueBtn');
  expect(game.read('FloatTipsView')).toBe('妖帝之路达到妖将激活');
});
