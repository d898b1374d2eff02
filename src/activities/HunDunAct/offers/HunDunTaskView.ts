/*
 * Lists the tasks of the chosen tab, by day or by period, and puts a red dot on each tab that has
 * a finished one. The rows come from HunDunActCtrl for the activity's period, their states from
 * TaskCtrl, read anew on each draw and kept nowhere here. A turn of the tabs or a task message for
 * this activity leads to draw.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { TaskState } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { compareStates } from '@/ui/widgets/items/claimState';
import { EventPanel } from '../../container/EventPanel';
import type * as HunDunAct from '../HunDunAct.pkg';
import { HunDunActCtrl } from '../HunDunActCtrl';

const { hundun_task } = UIConstEnum;
/** What the tabs are called in the table. */
const [DAILY, OF_THE_PERIOD] = [1, 2];

/** Tasks that bring points for the pass, for the day and for the whole period. */
@panel(UIConstEnum.hundun_task)
export class HunDunTaskView extends component<typeof HunDunAct.HunDunTaskView, EventPanel>(
  'HunDunAct',
  'HunDunTaskView',
  EventPanel,
) {
  override onConstruct(): void {
    this.tabCtrl.on(UIEvent.STATE_CHANGED, this.#turn, this);
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.task_SC_30200, this.#hearTasks, this);
  }

  #turn(): void {
    // Before drawing, so that a tab does not open at the place where the other was left.
    this.list.scroll.toStart();
    this.draw();
  }

  #hearTasks({ sysId }: { readonly sysId: number }): void {
    if (sysId === hundun_task) this.draw();
  }

  override draw(): void {
    const tasks = this.#tasksOf(this.tabCtrl.selectedPage === 'day' ? DAILY : OF_THE_PERIOD);
    this.list.show(
      tasks.sort((a, b) => compareStates(stateOf(a), stateOf(b))),
      (row, task) => row.setData(task),
    );
    // Both dots are set whichever tab is open, since the hidden one may have something done as
    // well.
    this.tab0.redImg.visible = this.#tasksOf(DAILY).some(isDone);
    this.tab1.redImg.visible = this.#tasksOf(OF_THE_PERIOD).some(isDone);
  }

  #tasksOf(tab: number): Row<'hdzlrw_258'>[] {
    return HunDunActCtrl.gInst().getTaskCfgData(this.activity.qishu, tab);
  }
}

/**
 * A task of which TaskCtrl has no data counts as running, so it brings no dot.
 */
const stateOf = ({ ID }: Row<'hdzlrw_258'>) =>
  TaskCtrl.gInst().getTaskData(hundun_task, ID)?.state ?? TaskState.Running;
const isDone = (task: Row<'hdzlrw_258'>) => stateOf(task) === TaskState.Done;
