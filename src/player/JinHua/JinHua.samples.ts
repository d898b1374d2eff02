/*
 * Sets up the screens of the path with sample state. Three of them first run rise, which hands
 * ready messages straight to the controllers, while JinHuaSucc gets by with the two ranks in its
 * data.
 */
import type { Samples } from '@test/samples';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SC_30200, TaskState } from '../Task/Task.messages';
import { TaskCtrl } from '../Task/TaskCtrl';
import { SC_180 } from './JinHua.messages';
import { JinHuaCtrl } from './JinHuaCtrl';

const RANK = 5;

/** Halfway up the path, with one task to claim. */
function rise(): void {
  JinHuaCtrl.gInst().SC_180(
    SC_180.create({ militaryRank: RANK, reward: [1, 2, 3], puReward: [1], zlIds: [3001] }),
  );
  const taskList = rowIn(Config.jhrw_113, RANK).jd.map((id, index) => {
    // The first three tasks get one state each and later ones 0. Only a state of 0 leaves progress
    // short, so a goal of 10 shows 9.
    const state = [TaskState.Done, TaskState.Running, TaskState.Claimed][index] ?? 0;
    const goal = rowIn(Config.jhrwdy_114, id).mbz.at(-1) ?? 0;
    return { id, state, progress: state ? goal : Math.floor(goal * 0.9) };
  });
  TaskCtrl.gInst().SC_30200(SC_30200.create({ sysId: UIConstEnum.jinhua, taskList }));
}

export default {
  JinHuaView: { prepare: rise, id: UIConstEnum.jinhua },
  JinHuaYuLan: { prepare: rise, id: UIConstEnum.jinhua_yulan },
  JinHuaSucc: { id: UIConstEnum.jinhua_succ, data: { lastId: 6, curId: 7 } },
  JinHuaZlView: { prepare: rise, id: UIConstEnum.jinhua_zhanling },
} satisfies Samples;
