/*
 * Plays the window through a started game, by taps and by reading its texts back. The portrait
 * tests lean on the sort order: a look that can be activated stands above the worn one, so the fox
 * leads the portraits until its item is used or taken away.
 */
import { type Game, startGame } from '@test/harness/Game';
import { expect, test } from 'vitest';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { SetttingController } from '../Setting/SetttingController';

const FOX = 2002;
const FOX_ITEM = 1112;

const role = () => RoleCtrl.gInst().getRoleInfo();
const button = (game: Game) => game.read('ZhuangBan.xingXiangGetBtn');

test('a portrait is activated with its item, then worn', async () => {
  const game = await startGame();
  const isLit = () => ReddotMgr.getValue(ReddotEnum.setting_head);
  await game.open(UIConstEnum.ZhuangBan);
  await game.tap('ZhuangBan.touXiangTabBtn');
  expect([button(game), isLit()]).toEqual(['激活', 1]);
  await game.tap('ZhuangBan.xingXiangGetBtn');
  expect(game.read('FloatTipsView')).toContain('激活成功');
  expect(isLit()).toBe(0);

  // What is worn comes first now, then what is owned.
  expect(button(game)).toBe('使用中');
  await game.tap('ZhuangBan.touXiangIconList[1]');
  await game.tap('ZhuangBan.xingXiangGetBtn');
  expect([role()?.icon, game.player.role.icon, button(game)]).toEqual([FOX, FOX, '使用中']);

  // A second fox item lights nothing, because canActivate turns down a look already owned.
  game.player.grant([[1, FOX_ITEM, 1]]);
  await game.settle();
  expect(isLit()).toBe(0);
});

test('a look is worn in its own place alone', async () => {
  const game = await startGame();
  const { icon, frame, chatFrame, titleId, modelId } = game.player.role;
  // The portrait's id is sent as the figure too; it belongs to another kind, so the old modelId
  // has to stay.
  SetttingController.gInst().CSChange_CS_1321({ icon, frame, chatFrame, titleId, modelId: icon });
  await game.settle();
  expect(role()?.modelId).toBe(modelId);
});

test('a look that the player studies stays, though another one has left the list above it', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.ZhuangBan);
  await game.tap('ZhuangBan.touXiangTabBtn');
  await game.tap('ZhuangBan.touXiangIconList[1]');
  expect(button(game)).toBe('使用中');
  // Without its item the fox becomes missing and sinks below the worn portrait, so the pick moves
  // from row 1 to row 0.
  game.player.charge([[1, FOX_ITEM, 1]]);
  await game.settle();
  ViewMgr.gInst().refresh();
  expect(button(game)).toBe('使用中');
});

test('what is missing tells the way to it', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.ZhuangBan);
  // Row 2 is figure 1003, whose way names 月瑶.
  await game.tap('ZhuangBan.xingXiangIconList[2]');
  expect(button(game)).toBe('未获得');
  await game.tap('ZhuangBan.xingXiangGetBtn');
  expect(game.read('FloatTipsView')).toContain('月瑶');
});

test('titles tell their bonuses', async () => {
  const game = await startGame();
  await game.open(UIConstEnum.ZhuangBan);
  await game.tap('ZhuangBan.chenghaoTabBtn');
  // Title 4002 leads despite its higher ID, because its state sorts lower than that of 4001. The
  // value 57 of attribute 202 reads as 0.57% and 500 as 5%, while those of attribute 101 stay
  // plain numbers.
  const titles = [0, 1, 2].map((row) => game.read(`ZhuangBan.chengHaoList[${row}].propDesc`));
  expect(titles).toEqual(['生命+200\n攻击加成+0.57%\n', '生命+500\n攻击加成+5%\n', '暂无']);
});
