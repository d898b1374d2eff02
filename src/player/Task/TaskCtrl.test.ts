/*
 * Runs the client's `TaskCtrl` against the zone in a started game, and checks the stored state,
 * the dots, the jade and the tip on screen. Progress is made by reporting deeds to the zone's task
 * book, or messages are sent by hand where the zone would not produce the case. Requests and
 * answers need time to pass, so each test settles the game before it looks.
 */
import { type Game, startGame } from '@test/harness/Game';
import { beforeEach, expect, test } from 'vitest';
import { EntityMgr } from '@/battle/Fight/EntityMgr';
import { FightCtrl } from '@/battle/Fight/FightCtrl';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Config } from '@/tables/Config';
import { JADE } from '@/tables/GoodsList';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { SC_20300, SC_30200, SC_30202, TaskState } from './Task.messages';
import { TaskCtrl } from './TaskCtrl';
import { TaskKind } from './TaskKind';
import { report } from './taskBook.zone';

const { task, task_cj, FiveQianChou } = UIConstEnum;
const LOGIN = 1;
/**
 * The first step of the sixth chain, 100 * 6 + 1: one day of login, done as soon as the game
 * starts.
 */
const FIRST_DAY = 601;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const store = () => TaskCtrl.gInst();
const jade = () => RoleCtrl.gInst().getMoneyNum(JADE);
const stateOf = (sysId: number, id: number) => store().getTaskData(sysId, id)?.state;

test.each([
  ['a daily task', task, LOGIN, ReddotEnum.task_daily_yijian, () => store().CS_20303(LOGIN)],
  ['all daily tasks', task, LOGIN, ReddotEnum.task_daily_yijian, () => store().CS_20303(0)],
  ['an achievement', task_cj, FIRST_DAY, ReddotEnum.task_cj_yq3, () => store().CS_20403(FIRST_DAY)],
])('%s is paid once, and its dot goes out', async (_, sysId, id, dot, claim) => {
  const before = jade();
  expect([stateOf(sysId, id), ReddotMgr.getValue(dot)]).toEqual([TaskState.Done, 1]);
  claim();
  // The second request must change nothing; a double payment would show as 40 jade instead of 20.
  // Both the daily task and the achievement pay 20, so one expectation serves all cases.
  claim();
  await game.settle();
  expect([stateOf(sysId, id), ReddotMgr.getValue(dot), jade()]).toEqual([TaskState.Claimed, 0, before + 20]);
});

test('a day of tasks fills the chest, which opens once; the next day begins anew', async () => {
  // Nine is more than the highest daily goal, which is 5.
  for (const { type } of Object.values(Config.rcrw_218)) report(game.player, type, 9);
  store().CS_20303(0);
  await game.settle();
  expect([store().active, ReddotMgr.getValue(ReddotEnum.task_daily_lv)]).toEqual([110, 1]);
  const before = jade();
  store().CS_20305();
  // The first request takes 100 of the 110 points. The 10 that are left do not pay for a second
  // chest, so the jade grows by 100 just once.
  store().CS_20305();
  await game.settle();
  expect([store().active, ReddotMgr.getValue(ReddotEnum.task_daily_lv), jade()]).toEqual([
    10,
    0,
    before + 100,
  ]);

  game.zone.calendar.openDays = 2;
  await game.wait(3);
  // Today's points start from 0 while the season's stay at 110, as neither the chest nor the new
  // day takes from them. The login task is done again at once.
  expect([store().active, store().historyActive, stateOf(task, LOGIN)]).toEqual([0, 110, TaskState.Done]);
});

test('points of achievements open the chests of their levels', async () => {
  // Twenty reaches the goals of 201 and 202, which are 5 and 20.
  report(game.player, TaskKind.StrengthenEquipment, 20);
  for (const id of [FIRST_DAY, 201, 202]) store().CS_20403(id);
  await game.settle();
  // Three achievements at 10 points each make 30, enough for the first level at 20. The second
  // takes 50, so the repeated request below opens nothing and the dot goes out.
  expect([store().honor, ReddotMgr.getValue(ReddotEnum.task_cj_lv)]).toEqual([30, 1]);
  store().CS_20405();
  store().CS_20405();
  await game.settle();
  expect([store().receiveLevel, ReddotMgr.getValue(ReddotEnum.task_cj_lv)]).toEqual([1, 0]);
});

test('only what has changed comes again, and then stands last', async () => {
  const heard: number[][] = [];
  const note = ({ sysId, taskList }: SC_30200) => {
    if (sysId === task) heard.push(taskList.map(({ id }) => id));
  };
  GameWorld.control.on(MsgType.task_SC_30200, note, {});
  report(game.player, TaskKind.QuickIdle);
  await game.settle();
  // The quick idle task has the number 4. It stands last because the store deletes a task before
  // setting it; a `Map` would otherwise keep its old place.
  expect([heard, [...(store().getTaskDataByID(task)?.keys() ?? [])].at(-1)]).toEqual([[[4]], 4]);
});

test('tasks that are no more are taken from the great draw alone', async () => {
  // The second system is the counterexample: it gets the same messages and must keep its task.
  for (const sysId of [FiveQianChou, UIConstEnum.seven_day]) {
    game.player.send(SC_30200, { sysId, taskList: [{ id: 1 }, { id: 2 }] });
    game.player.send(SC_30202, { sysId, taskId: [1] });
  }
  await game.settle();
  const left = [FiveQianChou, UIConstEnum.seven_day].map((sysId) => store().getTaskData(sysId, 1)?.id);
  expect(left).toEqual([undefined, 1]);
});

test('a paid track whose backlog waits lights the pass outside of every season', async () => {
  // The twelve seasons of 30 days end with day 360, so on day 1000 none runs.
  game.zone.calendar.openDays = 1000;
  await game.reload();
  await game.enter();
  // Season 3 is bought but not among those whose backlog has been claimed.
  game.player.send(SC_20300, { buyWarOrder: [3], warOrderFirst: [] });
  await game.settle();
  expect([store().checkZhanLing(), ReddotMgr.getValue(ReddotEnum.task_zl)]).toEqual([false, 1]);
});

test('finished achievements are news once the player is in the game, one at a time', async () => {
  // The login achievement is already done, but it came with the first tasks, which are not news.
  expect(game.sees('TaskCjTipsView')).toBe(false);
  report(game.player, TaskKind.StrengthenEquipment, 20);
  await game.settle();
  // The report finishes two steps, and the tip tells of the first, with the goal 5.
  expect(game.read('TaskCjTipsView')).toContain('累计强化装备5次');
  report(game.player, TaskKind.UseItem, 5);
  await game.settle();
  // What finishes while a tip is open is dropped, not queued: the old text stays, and after its
  // three seconds no other tip follows.
  expect(game.read('TaskCjTipsView')).toContain('累计强化装备5次');
  await game.wait(3);
  expect(game.sees('TaskCjTipsView')).toBe(false);
});

test('an achievement is told after the battle that is being played, and only once', async () => {
  RoleCtrl.gInst().CS_193(game.zone.players[0]?.id ?? 0);
  await game.settle();
  report(game.player, TaskKind.UseItem, 5);
  await game.settle();
  // The achievement is finished, but its tip is held back until the battle has ended and its
  // result is closed.
  expect(game.sees('TaskCjTipsView')).toBe(false);
  EntityMgr.gInst().fightPass(true);
  FightCtrl.gInst().battle_result_close();
  await game.settle();
  expect(game.read('TaskCjTipsView')).toContain('累计打开5件灵物');
  await game.wait(3);
  // Asks for the list again. The achievement comes as done once more, but the store already holds
  // it as done, so it is no news.
  TaskCtrl.gInst().CS_30201(UIConstEnum.task_cj);
  await game.settle();
  expect(game.sees('TaskCjTipsView')).toBe(false);
});
