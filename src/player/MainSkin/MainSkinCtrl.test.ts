/*
 * Runs the controller of the skins against a started game: requests go out through the store,
 * settle lets the answers come in, and then the store and the red dot are read. Each test gets a
 * game of its own.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { MainSkinCtrl } from './MainSkinCtrl';
import { figureOf } from './wardrobe';

const CLOTH = 1144;
const QINGLUAN = 2;
const OF_A_RANK = 6;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const store = () => MainSkinCtrl.gInst();
const dot = () => ReddotMgr.getValue(ReddotEnum.main_skin);

test('a skin is unlocked, raised and worn; at its last star no spare cloth lights the dot', async () => {
  expect([store().isActiveSkin(QINGLUAN), dot()]).toEqual([false, 1]);
  store().CS_31931(QINGLUAN);
  await game.settle();
  expect([store().isActiveSkin(QINGLUAN), store().getStarLv(QINGLUAN), dot()]).toEqual([true, 1, 0]);
  store().CS_31933(QINGLUAN);
  await game.settle();
  expect(store().isChuan(QINGLUAN)).toBe(true);

  // These are the skins that cost cloth. 30 pieces pay for a star of the dearest one, and seven
  // rounds go one beyond the limit of 6, so cloth is left over.
  for (const skin of [QINGLUAN, 3, 4, 5, 7]) {
    for (let star = 0; star < 7; star++) {
      game.player.grant([[1, CLOTH, 30]]);
      store().CS_31931(skin);
      await game.settle();
    }
  }
  expect([store().getStarLv(QINGLUAN), store().curModel?.star, dot()]).toEqual([6, 6, 0]);
});

test('what a rank gives is not for sale', async () => {
  // Skin 6 costs one token but has a star_limit of 1, which turns the request down.
  store().CS_31931(OF_A_RANK);
  await game.settle();
  expect(store().isActiveSkin(OF_A_RANK)).toBe(false);
});

// The stars on both sides of the first border, and the first one above the second.
test.each([
  [2, 0],
  [3, 1],
  [5, 2],
])('at %i stars the figure has its form %i', (star, form) => {
  expect(store().getModelBySkin(QINGLUAN, star)).toBe(figureOf(QINGLUAN - 1, form));
});
