/*
 * Plays through the task screen in a whole game: claiming daily tasks and the chest, listing
 * achievements, and following a task to the place where it is done. Each test starts its own game,
 * so points and claims don't carry over from one to the next.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_30200, TaskState } from './Task.messages';
import { TaskItem } from './TaskItem';
import { TaskKind } from './TaskKind';
import { TaskView } from './TaskView';
import { TaskType, type TaskVo } from './TaskVo';
import { report } from './taskBook.zone';

const { task, task_cj } = UIConstEnum;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const rows = () =>
  (game.get(TaskView).list.children as readonly TaskItem[]).map(({ contentLb }) => contentLb.text);

test('a player claims his tasks one by one or all at once, and opens the chest', async () => {
  await game.open(task);
  expect(rows()[0]).toBe('登录游戏');
  await game.tap('TaskView.list[0].claimBtn');
  await game.tapBeside();
  // The claimed task brings 10 points and gives up the first place, so another task now heads the
  // list.
  expect([game.read('TaskView.dailyBar'), rows()[0]]).toEqual(['10/100', '挑战主线妖兽']);
  for (const { type } of Object.values(Config.rcrw_218)) report(game.player, type, 9);
  await game.wait(4);
  await game.tap('TaskView.allBtn');
  await game.tapBeside();
  expect(game.read('TaskView.dailyBar')).toBe('110/100');
  await game.tap('TaskView.chest');
  await game.tapBeside();
  // The chest takes its price of 100 out of the 110 points and leaves 10 for another one.
  expect(game.read('TaskView.dailyBar')).toBe('10/100');
});

test('achievements show what is claimed and the next step of each chain', async () => {
  // Steps 201 to 204 belong to one chain. The running 203 comes first in the list, the two claimed
  // steps follow, and 204 stays hidden because 203 is still open.
  const states = [TaskState.Claimed, TaskState.Claimed, TaskState.Running, TaskState.Running];
  const taskList = states.map((state, step) => ({ id: 201 + step, state, progress: 30 }));
  game.player.send(SC_30200, { sysId: task_cj, taskList });
  await game.open(task_cj);
  expect(rows().filter((row) => row?.includes('强化'))).toEqual(
    [60, 5, 20].map((count) => `累计强化装备${count}次`),
  );
  await game.tap('TaskView.lifeTab');
  expect(rows()[0]).toBe('累计登录1天');
  await game.tap('TaskView.levelBtn');
  expect(game.read('ViewComAlert')).toContain('开启礼包，获得以下奖励：');
});

test('a task leads to where it is done; those of guilds are for members', async () => {
  await game.open(task);
  await game.tap('TaskView.list[1].goBtn');
  expect(game.sees('MainLineChalView')).toBe(true);
  await game.open(task);
  // A real daily row with its kind swapped for one of the guild's, so that the go button meets the
  // check for members.
  const cfg = {
    ...(Config.rcrw_218[2] as (TaskVo & { type: TaskType.Daily })['cfg']),
    type: TaskKind.GuildHunt,
  };
  const row = game.get(TaskItem);
  row.setData({ type: TaskType.Daily, cfg, task: { id: 2, state: TaskState.Running, progress: 0 } });
  await game.tap(row.goBtn);
  expect(game.read('FloatTipsView')).toBe('未加入宗族');
});
