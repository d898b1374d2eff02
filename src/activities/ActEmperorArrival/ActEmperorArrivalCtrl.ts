/*
 * Holds the client's side of the event: it stores what the zone sends in the activity and derives
 * from it what can be claimed. A full state replaces the data and announces that it has changed;
 * progress from the task book is merged into the same data and announced separately. Both ways
 * lead through checkRed, which sets the red dot and takes the icon away once the great reward is
 * claimed.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import type { CustomActVo } from '@/core/activity/CustomActVo';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { TaskState, type TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { NProtoNum } from '@/protocol/NProtoNum';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { claimState } from '@/ui/widgets/items/claimState';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as messages from './ActEmperorArrival.messages';
import type { SC_21900 } from './ActEmperorArrival.messages';

const { emperor_arrival } = UIConstEnum;
/** Stands for the great reward among those claimed. */
export const GREAT_REWARD = 0;

/** Keeps the tasks that lead to a great pet with the activity that asks for them. */
@controller
export class ActEmperorArrivalCtrl extends CtrlBase<typeof messages> {
  override regNetLit(): void {
    super.regNetLit();
    this.onGlobal(MsgType.emperor_arrival_data_update, this.checkRed);
    this.onGlobal(MsgType.emperor_arrival_task_update, this.updateTask);
  }

  CS_21901(actId: number, cfgId: number): void {
    this.sendSocket(NProtoNum.CS_21901, { actId, cfgId });
  }

  SC_21900(message: SC_21900): void {
    CommonUtils.print({ title: 'SC_21900', arg: message });
    const activity = CustomActCtrl.gInst().getActVoByUid(message.actId);
    if (!activity) return;
    // The message itself becomes the state, and updateTask later replaces its task list in place.
    activity.data = message;
    this.notifyGlobal(MsgType.emperor_arrival_data_update);
  }

  /** The great reward waits until every other one is claimed. */
  getBigRewardState(actId: number): ClaimState {
    const state = stateOf(CustomActCtrl.gInst().getActVoByUid(actId));
    // Before the first message there is nothing to judge by.
    if (!state) return ClaimState.Idle;
    // Five tasks with five claimed ids make the reward ready. Once it is claimed the list holds a
    // sixth id, 0; the lengths then differ, and the 0 alone tells that it is taken.
    return claimState(state.reward.includes(GREAT_REWARD), state.task.length === state.reward.length);
  }

  getTask(actId: number, taskId: number): TaskStruct | undefined {
    return stateOf(CustomActCtrl.gInst().getActVoByUid(actId))?.task.find(({ id }) => id === taskId);
  }

  /**
   * Only looks for a finished task not yet claimed; without a state the answer is false.
   */
  checkTask(activity: CustomActVo): boolean {
    return stateOf(activity)?.task.some(({ state }) => state === TaskState.Done) ?? false;
  }

  /** Takes over what has happened to the tasks. */
  updateTask(): void {
    // Without news the empty map leaves the tasks as they are.
    const news = TaskCtrl.gInst().getTaskDataByID(emperor_arrival) ?? new Map<number, TaskStruct>();
    // News replace the task with the same id, which keeps its place in the list; unknown ids go to
    // the end. The claimed rewards are not touched here: they change with SC_21900.
    for (const state of activities().map(stateOf)) {
      if (state)
        state.task = [...new Map([...state.task.map((task) => [task.id, task] as const), ...news]).values()];
    }
    this.checkRed();
    this.notifyGlobal(MsgType.emperor_arrival_update);
  }

  /**
   * The dot is lit while a task or the great reward can be claimed. Activities that aren't open
   * are passed over, so their dots stay as they were.
   */
  checkRed(): void {
    for (const activity of activities().filter((one) => one.getIsOpen())) {
      const great = this.getBigRewardState(activity.cfgId);
      const isWaiting = this.checkTask(activity) || great === ClaimState.Ready;
      ReddotMgr.setValue(activity.getReddotKey(), isWaiting);
      if (great === ClaimState.Taken) CustomActCtrl.gInst().deleteCityIcon(activity.sysId);
    }
  }
}

function activities(): CustomActVo[] {
  return CustomActCtrl.gInst().getActVoBySysId(emperor_arrival);
}

/**
 * Gives undefined for a missing activity as well as for one without data, so callers need only one
 * check.
 */
function stateOf(activity: CustomActVo | undefined): SC_21900 | undefined {
  return activity?.data as SC_21900 | undefined;
}
