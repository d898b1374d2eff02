/*
 * Gives each view of the game a state to be shown in. Most entries name a view id and, where the
 * view reads stored state, a prepare step that fills the controllers first; others hand their data
 * over directly. The samples that share play() start from the same numbers, and the reset sample
 * builds on them. Config is read inside functions, so nothing here needs the tables while the
 * module loads.
 */
import type { Samples } from '@test/samples';
import { WEEK } from '@/core/time/duration';
import { ServerTime } from '@/core/time/ServerTime';
import { TaskState, TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { SC_10470, SC_10478 } from './FaxiangGame.messages';
import { FaxiangGameCtrl } from './FaxiangGameCtrl';
import { makeWaves } from './map/waves';

const { faxiang_game, faxiang_game_task, faxiang_game_zl, faxiang_game_skip } = UIConstEnum;
const { faxiang_game_jiesuan, faxiang_game_wal2, faxiang_game_wal3, faxiang_game_wal } = UIConstEnum;
/**
 * Picked by id % 3, so ids 1, 2 and 3 give Claimed, Done and Running, and each state shows up
 * among the seven tasks.
 */
const STATES = [TaskState.Running, TaskState.Claimed, TaskState.Done];

/** Three boxes are earned today, two of them are open; the pass is bought, and all tasks are half done. */
function play(): void {
  // Only running tasks stop at half their goal, rounded down: task 3 shows 500 of 1,000. The
  // others show the full goal.
  const tasks = Object.values(Config.slrw_618).map(({ key: id, cs: [goal = 0] }) => {
    const state = STATES[id % 3];
    return TaskStruct.create({
      id,
      state,
      progress: state === TaskState.Running ? Math.floor(goal / 2) : goal,
    });
  });
  TaskCtrl.gInst().TaskMap.set(faxiang_game_task, new Map(tasks.map((task) => [task.id, task])));
  FaxiangGameCtrl.gInst().SC_10470(
    SC_10470.create({
      point: 3_200,
      hisPoint: 2_460,
      dailyPoint: 1_280,
      boxId: [1, 2],
      orderRewardId: [1, 2, 3],
      orderHighRewardId: [1, 2, 3],
      orderBuyState: 1,
      orderEndTime: ServerTime.gInst().serverTime + WEEK,
    }),
  );
}

export default {
  FaxiangGameView: { prepare: play, id: faxiang_game, seconds: 2 },
  'FaxiangGameView.reset': {
    sweep: 'restless',
    // play() has to come first, since the message that follows changes only the boxes and leaves
    // the points and the pass as they are.
    prepare() {
      play();
      FaxiangGameCtrl.gInst().SC_10482({ boxId: [1, 2, 3, 4, 5] });
    },
    id: faxiang_game,
    taps: ['FaxiangGameView.chongzhiBtn'],
  },
  FaxiangGameTaskView: { prepare: play, id: faxiang_game_task },
  FaxiangGameZlView: { prepare: play, id: faxiang_game_zl },
  FaxiangGameSkipView: { prepare: play, id: faxiang_game_skip },
  FaxiangGameJiesuanView: {
    id: faxiang_game_jiesuan,
    data: SC_10478.create({ point: 3_200, hisPoint: 2_460, dailyPoint: 1_440, battlePoint: 560 }),
    seconds: 2,
  },
  FaxiangGameWal2View: { id: faxiang_game_wal2, seconds: 14, sweep: 'restless' },
  'FaxiangGameWal2View.start': { id: faxiang_game_wal2, seconds: 1, sweep: 'restless' },
  FaxiangGameWal3View: { id: faxiang_game_wal3, seconds: 14, sweep: 'restless' },
  FaxiangGameWalView: {
    prepare: () => ViewMgr.open(faxiang_game_wal, makeWaves(Object.values(Config.slsc_618))),
    seconds: 14,
  },
} satisfies Samples;
