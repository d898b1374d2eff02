/*
 * Lists the achievements, taking the rows by lines from the controller and their states from the
 * tasks. It draws when opened and again when the tasks' event comes, so a claim brings up the next
 * goal of its line.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Row } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { compareStates } from '@/ui/widgets/items/claimState';
import type * as ChuiDiao from './ChuiDiao.pkg';
import { ChuiDiaoCtrl } from './ChuiDiaoCtrl';

/** Achievements of anglers: of each line the first that is not claimed. */
@OrvaneViewReg(UIConstEnum.chuidiao_chengjiu, LayerType.tipsLayer)
export class ChuiDiaoCjView extends component<typeof ChuiDiao.ChuiDiaoCjView>('ChuiDiao', 'ChuiDiaoCjView') {
  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_SC_30200, this.#draw, this);
  }

  #draw(): void {
    // In a line of three with the first claimed, the second shows; once the three are claimed, the
    // last stays. An empty line drops out through `[]`. Equal states are ordered by ID.
    const goals = ChuiDiaoCtrl.gInst()
      .getChengJiuCfgData()
      .flatMap((line) => line.find((row) => stateOf(row) !== TaskState.Claimed) ?? line.at(-1) ?? [])
      .sort((a, b) => compareStates(stateOf(a), stateOf(b)) || a.ID - b.ID);
    this.list.show(goals, (row, goal) => row.setData(goal));
  }
}

function stateOf({ ID }: Row<'cdcj_255'>): TaskState {
  return TaskCtrl.gInst().getTaskData(UIConstEnum.chuidiao_zhutian, ID)?.state ?? TaskState.Running;
}
