/*
 * Starts a game for each test and drives the foot from outside, by tapping its tabs or opening
 * screens by id, then compares the selected tab page with the system id in GlobalCtrl. Progress is
 * set directly through MainLineGuajiVo, so no stage has to be played. The cases cover moving
 * between homes, locked tabs with their red dots, and leaving and rejoining a battle.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test, vi } from 'vitest';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { shi_wan } from '@/core/enums/ComConst';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { MainLineGuajiVo } from '@/core/mainline/MainLineGuajiVo';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { leadTo } from '../ZhuxianGuaji/ZhuxianGuaji.zone';
import { MainBottomSkin } from './MainBottomSkin';

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const foot = () => game.get(MainBottomSkin);
/**
 * Pairs the tab that looks selected with the system that is current, because a touch can change
 * the first without the second.
 */
const place = () => [foot().tabCtrl.selectedPage, GlobalCtrl.gInst().sysId];

test('the foot leads from one home screen to the other, and follows whoever else does', async () => {
  expect(place()).toEqual(['battle', UIConstEnum.MainLineChallenge]);
  await game.tap('MainBottomSkin.townBt');
  expect([place(), game.sees('CityMain')]).toEqual([['town', UIConstEnum.main_city], true]);
  await game.open(UIConstEnum.MainLineChallenge);
  expect(foot().tabCtrl.selectedPage).toBe('battle');
});

test.each([
  ['helpBt', ReddotEnum.shentong, 2],
  ['trialBt', ReddotEnum.zhuxian, 5],
] as const)('%s says what opens it, and keeps its dot to itself until then', async (tab, dot, stage) => {
  const { lockGroup, redImg } = foot()[tab];
  // The dot is lit while the tab is still locked, so a hidden redImg shows that the lock holds it
  // back.
  ReddotMgr.setValue(dot, 1);
  await game.tap(`MainBottomSkin.${tab}`);
  expect([place()[0], lockGroup.visible, redImg.visible]).toEqual(['battle', true, false]);
  expect(game.read('FloatTipsView')).toBe(`关卡第1章第${stage}关开启`);
  // Stage ids are the chapter times 1000 plus the stage: 1002 is stage 2 of chapter 1.
  MainLineGuajiVo.gInst().setCurGuankaId(1000 + stage);
  GameWorld.control.notify(MsgType.role_level_update);
  expect([lockGroup.visible, redImg.visible]).toEqual([false, true]);
});

test('beginners stay in a battle that runs; later on it can be left and found again', async () => {
  // Makes a battle seem to run without starting one.
  vi.spyOn(FightCtrl.gInst(), 'getFightType').mockReturnValue(1);
  await game.tap('MainBottomSkin.townBt');
  expect(place()[0]).toBe('battle');
  expect(game.read('FloatTipsView')).toBe('通关1-10后可切出战斗,请耐心跟随指引行动哦');
  MainLineGuajiVo.gInst().setCurGuankaId(1010);
  await game.tap('MainBottomSkin.townBt');
  expect(place()[0]).toBe('town');
  await game.tap('MainBottomSkin.battleBt');
  expect([place()[0], game.sees('CityMain')]).toEqual(['battle', false]);
});

test.each([
  ['by its tab', () => game.tap('MainBottomSkin.battleBt')],
  ['by a way to the main line', () => game.open(UIConstEnum.MainLineChallenge)],
])(
  'who looks into the city during a battle returns to it %s, and to where he began it',
  async (_, comeBack) => {
    leadTo(game.player, 1010);
    await game.open(UIConstEnum.yishou);
    GlobalCtrl.gInst().CS_707(shi_wan, 1);
    await game.settle();
    await game.tap('MainBottomSkin.townBt');
    await comeBack();
    expect([place()[0], game.sees('FightSkin')]).toEqual(['battle', true]);
    await game.skipBattle();
    // The detour through the city must not replace the hero screen as the place to return to.
    expect(place()).toEqual(['hero', UIConstEnum.yishou]);
  },
);
