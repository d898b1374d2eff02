import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import { afterBattle } from '@/core/server/afterBattle';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { lightDot } from '@/ui/framework/reddot/lightDot';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr, type ReddotValue } from '@/ui/framework/reddot/ReddotMgr';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import { currentSeason, isPassWaiting } from './dailyPass';
import type * as messages from './Task.messages';
import { TaskState, type TaskStruct } from './Task.messages';
import { TASK_DOTS } from './taskDots';

declare module '@/layer/classes' {
  interface Classes {
    TaskCtrl: typeof TaskCtrl;
  }
}

type Tasks = Map<number, TaskStruct>;
type Order = Of<typeof messages.SC_20300>;

/** The systems that look after their dots themselves when their tasks change. */
const TASK_EVENTS: Readonly<Record<number, MsgType>> = {
  [UIConstEnum.emperor_arrival]: MsgType.emperor_arrival_task_update,
  [UIConstEnum.kunlun_task]: MsgType.kunlun_task,
  [UIConstEnum.treasure_task]: MsgType.treasureHunt_task,
  [UIConstEnum.faxiang_game_task]: MsgType.faxian_game_task,
};

/** Keeps the tasks of all systems, today's activity with its pass, and the level of achievements. */
@controller
export class TaskCtrl extends CtrlBase<typeof messages> {
  /** By system, then by task. What has changed last stands last. */
  readonly TaskMap = new Map<number, Tasks>();

  /** Today's points, and those of the season. */
  active?: number;
  historyActive?: number;
  /** The seasons whose paid track is bought, and those whose backlog has been claimed. */
  buyWarOrder?: number[];
  warOrderFirst?: number[];
  /** Up to here the pass's rewards are claimed; 1 when the one for nothing is. */
  receiveActive = 0;
  rewardFree = 0;
  dueTime?: Order['dueTime'];
  /** The season's row in `zl_010`. */
  curZlId = 0;

  /** The points of achievements, and the highest level whose chest is open. */
  honor = 0;
  receiveLevel = 0;
  /** The first tasks have come: from now on an achievement is news. */
  loginFrist = false;

  /** The tasks come anew; only what changes afterwards is news. */
  override reqDataBeforeEnter(): void {
    this.TaskMap.clear();
    this.loginFrist = false;
  }

  getTaskDataByID(sysId: number): Tasks | undefined {
    return this.TaskMap.get(sysId);
  }

  getTaskData(sysId: number, taskId: number): TaskStruct | undefined {
    return this.TaskMap.get(sysId)?.get(taskId);
  }

  /** Whether a season of the daily pass runs. */
  checkZhanLing(): boolean {
    return currentSeason() !== undefined;
  }

  /** The activity that the daily chest takes. */
  get chestPrice(): number {
    return CommonUtils.getConstNum(Constant.ChestPrice);
  }

  getZhanlingEndtime(): number {
    return this.dueTime?.find(({ orderId }) => orderId === this.curZlId)?.durTime ?? 0;
  }

  /** Claims a daily task; 0 for all of them. */
  CS_20303(taskId: number): void {
    this.sendSocket(NProtoNum.CS_20303, { taskId });
  }

  /** Opens the daily chest. */
  CS_20305(): void {
    this.sendSocket(NProtoNum.CS_20305);
  }

  /** Claims all that the pass has ready. */
  CS_20307(): void {
    this.sendSocket(NProtoNum.CS_20307);
  }

  CS_20403(achiId: number): void {
    this.sendSocket(NProtoNum.CS_20403, { achiId });
  }

  /** Opens the chest of the next level of achievements. */
  CS_20405(): void {
    this.sendSocket(NProtoNum.CS_20405);
  }

  CS_30201(sysId: number): void {
    this.sendSocket(NProtoNum.CS_30201, { sysId });
  }

  /** Claims a task of a system that has no request of its own for it. */
  CS_30203(sysId: number, taskId: number): void {
    this.sendSocket(NProtoNum.CS_30203, { sysId, taskId });
  }

  SC_20300(message: Order): void {
    Object.assign(this, message);
    this.#lightChest();
    this.#lightPass();
    if (ViewMgr.gInst().isShowById(UIConstEnum.task_zl)) this.notifyGlobal(MsgType.task_active_zl);
  }

  SC_20304(message: Of<typeof messages.SC_20304>): void {
    Object.assign(this, message);
    this.#lightChest();
    this.notifyGlobal(MsgType.task_update, message);
  }

  SC_20306(message: Of<typeof messages.SC_20306>): void {
    this.active = message.active;
    this.#lightChest();
    this.notifyGlobal(MsgType.task_active_update, message);
  }

  SC_20308(message: Of<typeof messages.SC_20308>): void {
    Object.assign(this, message);
    setPassDot(false);
    this.notifyGlobal(MsgType.task_active_zl, message);
  }

  SC_20400({ honor, receiveLevel }: Of<typeof messages.SC_20400>): void {
    this.honor = honor;
    this.receiveLevel = receiveLevel;
    this.#lightLevel();
  }

  SC_20404({ achiId, honor }: Of<typeof messages.SC_20404>): void {
    const task = this.getTaskData(UIConstEnum.task_cj, achiId);
    if (task) task.state = TaskState.Claimed;
    this.honor = honor;
    this.light(UIConstEnum.task_cj);
    this.notifyGlobal(MsgType.task_update);
    this.#lightLevel();
  }

  SC_20406({ receiveLevel }: Of<typeof messages.SC_20406>): void {
    this.receiveLevel = receiveLevel;
    this.#lightLevel();
    this.notifyGlobal(MsgType.task_active_cj);
  }

  SC_30200(message: Of<typeof messages.SC_30200>): void {
    const { sysId, taskList } = message;
    const tasks: Tasks = this.TaskMap.get(sysId) ?? new Map();
    this.TaskMap.set(sysId, tasks);
    const news = taskList.find(({ id, state }) => state === TaskState.Done && tasks.get(id)?.state !== state);
    for (const task of taskList) {
      tasks.delete(task.id);
      tasks.set(task.id, task);
    }
    if (sysId === UIConstEnum.task_cj && this.loginFrist && news) announce(news.id);
    this.loginFrist = true;
    this.light(sysId);
    this.#lightPass();
    const event = TASK_EVENTS[sysId];
    if (event && isOpen(sysId)) this.notifyGlobal(event);
    this.notifyGlobal(MsgType.task_update, message);
    this.notifyGlobal(MsgType.task_SC_30200, message);
  }

  SC_30202(message: Of<typeof messages.SC_30202>): void {
    const { sysId, taskId } = message;
    if (sysId === UIConstEnum.FiveQianChou) for (const id of taskId) this.TaskMap.get(sysId)?.delete(id);
    this.notifyGlobal(MsgType.task_update, message);
  }

  /** The dots of some systems also follow their seasons. */
  light(sysId: number): void {
    const tasks = this.TaskMap.get(sysId);
    if (!tasks || !isOpen(sysId)) return;
    const waiting = [...tasks.values()].filter(({ state }) => state === TaskState.Done).map(({ id }) => id);
    for (const [key, isLit] of TASK_DOTS[sysId]?.(waiting) ?? []) ReddotMgr.setValue(key, isLit);
  }

  #lightChest(): void {
    lightDot(UIConstEnum.task, ReddotEnum.task_daily_lv, () => (this.active ?? 0) >= this.chestPrice);
  }

  #lightLevel(): void {
    const next = Config.rccjdj_218[this.receiveLevel + 1];
    lightDot(UIConstEnum.task, ReddotEnum.task_cj_lv, () => next !== undefined && this.honor >= next.sj);
  }

  #lightPass(): void {
    if (isOpen(UIConstEnum.task)) setPassDot(() => isPassWaiting(this));
  }
}

const isOpen = (sysId: number) => FuncOpenCtrl.gInst().isOpen(sysId);

/** The container of activities has a dot of its own for the pass. */
function setPassDot(isLit: ReddotValue): void {
  for (const key of [ReddotEnum.task_zl, UIConstEnum.task_zl]) ReddotMgr.setValue(key, isLit);
}

/** Tells of one finished achievement at a time, and never over a battle or a race, which its button would leave. */
function announce(id: number): void {
  afterBattle(() => {
    if (!ViewMgr.gInst().isShowById(UIConstEnum.taskCjTipsView)) ViewMgr.open(UIConstEnum.taskCjTipsView, id);
  });
}
