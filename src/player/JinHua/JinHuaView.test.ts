/*
 * Plays the evolution screens through a started game: taps go in by component path, and the checks
 * read the texts, pages and selections that result. beforeEach starts a game for each test, so
 * ranks and claims do not carry over. Where only the rank matters, standAt sets it directly
 * instead of working through the tasks.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { TaskKind } from '../Task/TaskKind';
import { report } from '../Task/taskBook.zone';
import { SC_180 } from './JinHua.messages';
import { JinHuaSucc } from './JinHuaSucc';
import { JinHuaView } from './JinHuaView';
import { JinHuaYuLan } from './JinHuaYuLan';

const FIRST_TERM = 11301;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

/**
 * Writes the rank to the role and sends the same number in SC_180, then waits, so that what is
 * read next reflects the new rank.
 */
async function standAt(militaryRank: number): Promise<void> {
  game.player.role.militaryRank = militaryRank;
  game.player.send(SC_180, { militaryRank });
  await game.wait(3);
}

test('a player comes from the city, claims his tasks and rises; the pop-up leads to the pass', async () => {
  // One battle of the two that the first rank asks for gives the 1/2 below.
  report(game.player, TaskKind.Battle);
  await game.settle();
  expect(game.read('JinHuaEnity')).toBe('历练 1/2 挑战主线2次 进化 0%');
  Object.assign(game.player.role, { guanqia: 1008, level: 2 });
  for (const id of rowIn(Config.jhrw_113, 1).jd) report(game.player, rowIn(Config.jhrwdy_114, id).type, 9);
  await game.wait(4);
  expect(game.read('JinHuaEnity')).toBe('已完成进化目标 前往进化 进化 100%');
  await game.tap('JinHuaEnity');
  expect(game.get(JinHuaView).upBtn.enabled).toBe(false);
  // The first rank has four tasks. The list is sorted again after a claim, which brings the next
  // finished task to the top, so the same row is tapped each time.
  for (let count = 0; count < 4; count++) {
    await game.tap('JinHuaView.taskList[0].claimBtn');
    await game.tapBeside();
  }
  await game.tap('JinHuaView.upBtn');
  expect([game.get(JinHuaSucc).oldLb.text, game.get(JinHuaSucc).newLb.text]).toEqual(['小妖', '妖灵']);
  await game.tap('JinHuaSucc.goBtn');
  expect([game.sees('JinHuaSucc'), game.read('JinHuaZlView.comp.getBtn')]).toEqual([false, '30元']);
  await game.tap('JinHuaZlView.comp.itemList[0].grid');
  await game.tapBeside();
  buy(game.player, FIRST_TERM);
  await game.settle();
  expect(game.read('JinHuaZlView.comp.getBtn')).toBe('一键领取');
});

test('ranks stand in threes; only those reached can be looked at, until the player rises', async () => {
  await standAt(5);
  await game.open(UIConstEnum.jinhua);
  const view = game.get(JinHuaView);
  // Rank 5 belongs to the group 4 to 6, hence three buttons and index 1.
  expect([view.rankList.numItems, view.rankList.selectedIndex]).toEqual([3, 1]);
  await game.tap('JinHuaView.rankList[0]');
  expect(game.read('JinHuaView.taskList')).toContain('快速挂机5次');
  await game.tap('JinHuaView.rankList[2]');
  // Index 2 is rank 6, still ahead, so the selection returns to the earlier rank being looked at,
  // index 0, and not to the player's own.
  expect([view.rankList.selectedIndex, game.read('FloatTipsView')]).toEqual([0, '请先完成前置进化任务']);
  await standAt(6);
  expect(view.rankList.selectedIndex).toBe(2);
});

test('at the top nothing is left to do; the tasks of the former rank are read without that', async () => {
  await standAt(8);
  await game.open(UIConstEnum.jinhua);
  // The last group starts at rank 7 and has just 7 and 8 in it.
  expect([game.get(JinHuaView).rankList.numItems, game.get(JinHuaView).stateCtrl.selectedPage]).toEqual([
    2,
    'highest',
  ]);
  expect(game.read('JinHuaView')).toContain('已登临绝顶');
  await game.tap('JinHuaView.rankList[0]');
  expect(game.read('JinHuaView')).not.toContain('已登临绝顶');
});

test('the preview shows all figures, the highest first, and how near the next one is', async () => {
  await standAt(3);
  await game.open(UIConstEnum.jinhua_yulan);
  const rows = game.get(JinHuaYuLan).list.children as unknown as { stateCtrl: { selectedPage: string } }[];
  expect(rows.map(({ stateCtrl }) => stateCtrl.selectedPage)).toEqual(['far', 'next', 'now', 'past']);
  // The bar of the next figure counts the tasks of the stage the player is in: six, none of them
  // done.
  expect(game.read('JinHuaYuLan.list[1].bar')).toBe('0/6');
});
