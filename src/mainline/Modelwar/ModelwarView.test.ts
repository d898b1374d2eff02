/*
 * Plays the tour in a running game: every chapter's map from place to place, then leaving and
 * coming back, then leaving while the map still loads. The tour is followed through the reward
 * message, which the view sends after each group.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { ModelwarMonster } from './ModelwarMonster';
import { ModelwarRole } from './ModelwarRole';
import { ModelwarView } from './ModelwarView';
import { TOUR } from './maps/chapterMaps';

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const map = () => game.get(ModelwarView);

/** The places where a group was beaten, until the hero has been everywhere. */
async function tour(): Promise<number[]> {
  const beaten: number[] = [];
  // The view has already moved its index on when it sends the message, so the beaten place is one
  // less.
  const note = () => beaten.push(map().currentLocationIndex - 1);
  GameWorld.control.on(MsgType.mainlineGuajia_modelWarReward, note);
  // Ten messages for nine places are enough to come round once, wherever the hero began. The limit
  // of 120 seconds lets a tour that stands still fail at the count below instead of running on.
  for (let seconds = 0; beaten.length <= TOUR.length && seconds < 120; seconds++) await game.wait(1);
  GameWorld.control.off(MsgType.mainlineGuajia_modelWarReward, note);
  return beaten;
}

const chapters = [1, 2, 3, 4, 5, 6];

test.each(chapters)('the hero tours the map of chapter %i, and beats every group', async (chapter) => {
  MainLineGuajiVo.gInst().setCurGuankaId(chapter * 1000 + 1);
  map().open();
  const beaten = await tour();
  expect(map().curZhangjie).toBe(chapter);
  expect(new Set(beaten).size).toBe(TOUR.length);
});

test('whoever comes back finds one hero and one fight, and no map stays behind other screens', async () => {
  for (let count = 0; count < 5; count++) {
    await game.tap('MainBottomSkin.townBt');
    expect([game.sees('ModelwarView'), ViewMgr.gInst().bg.visible]).toEqual([false, true]);
    expect(map().monsters).toEqual([]);
    await game.tap('MainBottomSkin.battleBt');
    await game.wait(1);
    expect([game.sees('ModelwarView'), ViewMgr.gInst().bg.visible]).toEqual([true, false]);
  }
  const heroes = map().BattleMap.children.filter((child) => child instanceof ModelwarRole);
  const waiting = map().BattleMap.children.filter((child) => child instanceof ModelwarMonster);
  // The monsters on the map must be the very ones in the view's list; one left over from an
  // earlier visit would make the two differ.
  expect([heroes.length, waiting]).toEqual([1, map().monsters]);
});

test('who leaves before the map has come never meets it', async () => {
  await game.tap('MainBottomSkin.townBt');
  ViewMgr.close(UIConstEnum.Modelwar);
  ViewMgr.open(UIConstEnum.MainLineChallenge);
  ViewMgr.open(UIConstEnum.main_city);
  await game.wait(1);
  expect([game.sees('ModelwarView'), ViewMgr.gInst().bg.visible]).toEqual([false, true]);
});
