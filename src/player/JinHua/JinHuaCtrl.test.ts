/*
 * Plays the path against a started game with a zone behind it: requests go out through the
 * controller, and rank, pass, red dots and bag are checked after the game has settled. The helpers
 * first bring about what a rank's tasks ask for, then claim them, because a rise needs them
 * claimed.
 */
import { type Game, startGame } from '@test/harness/Game';
import { buy } from '@zone/core/payments';
import { beforeEach, expect, test } from 'vitest';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { BagCtrl } from '../Bag/BagCtrl';
import { TaskState } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import { report } from '../Task/taskBook.zone';
import { PassTrack } from './JinHua.messages';
import { JinHuaCtrl } from './JinHuaCtrl';

const { jinhua, jinhua_yulan, jinhua_zhanling } = UIConstEnum;
const FIRST_TERM = 11301;
const GINSENG = 1120;

let game: Game;
beforeEach(async () => {
  game = await startGame();
});

const path = () => JinHuaCtrl.gInst();
/**
 * The dot for claims and rises first, that of the pass second, as 0 or 1.
 */
const dots = () => [jinhua_yulan, jinhua_zhanling].map((key) => ReddotMgr.getValue(key));
const tasksOf = (rank: number) => Config.jhrw_113[rank]?.jd ?? [];

/** Everything that the present rank asks for happens. */
async function finishTasks(): Promise<void> {
  for (const id of tasksOf(path().rank)) {
    const { type, mbz } = rowIn(Config.jhrwdy_114, id);
    report(game.player, type, mbz.at(-1));
  }
  game.player.role.level = 60;
  game.player.role.guanqia = 4010;
  await game.wait(3);
}

async function claimTasks(): Promise<void> {
  for (const id of tasksOf(path().rank)) path().CS_185(id);
  await game.settle();
}

test('a role rises from rank 1 to rank 3; each reward is paid once, also when the pass is bought in between', async () => {
  const ginseng = () => BagCtrl.gInst().getItemCount(GINSENG);
  const before = ginseng();
  // The pass already has the free reward of rank 1 waiting, while no task is done.
  expect(dots()).toEqual([0, 1]);
  // Refused, as the tasks of rank 1 aren't claimed.
  path().CS_183();
  await game.settle();
  expect(path().rank).toBe(1);

  await finishTasks();
  expect(dots()).toEqual([1, 1]);
  await claimTasks();
  path().CS_183();
  await game.settle();
  // SC_184 moves only the role's rank, so the stored SC_180 still says 1.
  expect([path().rank, path().jinHuaData?.militaryRank]).toEqual([2, 1]);

  path().CS_187(PassTrack.Both);
  // Finds nothing left, so the gain stays at 2 + 3 = 5 for ranks 1 and 2.
  path().CS_187(PassTrack.Free);
  await game.settle();
  expect([path().jinHuaData?.reward, ginseng(), dots()[1]]).toEqual([[1, 2], before + 5, 0]);

  buy(game.player, FIRST_TERM);
  await game.settle();
  expect([path().isBought(1), path().checkZlByQs(1)]).toEqual([true, true]);
  path().CS_187(PassTrack.Both);
  path().CS_187(PassTrack.Paid);
  await game.settle();
  expect([path().jinHuaData?.puReward, path().checkZlByQs(1)]).toEqual([[1, 2], false]);

  await finishTasks();
  await claimTasks();
  path().CS_183();
  // Comes too early for rank 4: the tasks of rank 3 are unclaimed, so the rank stays 3.
  path().CS_183();
  await game.settle();
  expect([path().rank, path().checkZlByQs(1), path().checkAllBuy(1)]).toEqual([3, true, false]);
});

test('claimed tasks of former ranks stay in the store', async () => {
  await finishTasks();
  await claimTasks();
  path().CS_183();
  await game.settle();
  const states = [1, 2].map((rank) =>
    tasksOf(rank).map((id) => TaskCtrl.gInst().getTaskData(jinhua, id)?.state),
  );
  expect(states[0]).toEqual(tasksOf(1).map(() => TaskState.Claimed));
  expect(states[1]).not.toContain(undefined);
});

test('before the first state of the path its pass keeps its dot', () => {
  path().jinHuaData = undefined;
  // Set by hand, so that the drop to 0 shows that checkRed ran, while the dot of the pass is left
  // as it was.
  ReddotMgr.setValue(jinhua_yulan, 1);
  GameWorld.control.notify(MsgType.task_update);
  expect(dots()).toEqual([0, 1]);
});
