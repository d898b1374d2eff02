/*
 * Keeps the state of the announced draw events, one entry for each system id, on top of the
 * storage that QianChouVo provides. The controller fills it through setInfo, and the screens read
 * it through getters that take the event's id. The getters here fall back to defaults while no
 * info has come, so callers need no check of their own. upRed turns the state into red dots and
 * has to be called after a change.
 */
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { registered } from '@/layer/classes';
import type { TaskStruct } from '@/player/Task/Task.messages';
import { TaskCtrl } from '@/player/Task/TaskCtrl';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { IncubationType } from '../FuHua/IncubationType';
import { type DrawTask, type DrawTaskState, drawTaskState } from './drawTasks';
import { type DrawDay, QianChouVo } from './QianChouVo';
import type { SC_22800 } from './TianMingQianChou.messages';

/**
 * Adds this class to the typed list of registered classes by declaration merging.
 */
declare module '@/layer/classes' {
  interface Classes {
    TianMingQianChouVo: typeof TianMingQianChouVo;
  }
}

type Info = SC_22800 & DrawDay;

const { TianMingQianChou } = UIConstEnum;
const FIRST_ACTIVITY = 1007;

/** The draws that the server announces as activities, by their systems. */
@registered
export class TianMingQianChouVo extends QianChouVo<Info> {
  setInfo(info: SC_22800): void {
    // The message calls the field getRewardIndex; it is kept under rewardIndex as well, beside the
    // untouched original.
    this.keep({ ...info, rewardIndex: info.getRewardIndex }, info.actId);
  }

  getTianMingQianChouInfo(actId: number): Info | undefined {
    return this.dayOf(actId);
  }

  /** The latest result. */
  getTianMingQianChou(actId: number): readonly number[] {
    return this.latestOf(actId);
  }

  getTianMingchouTaskArr(actId: number): DrawTask[] {
    // The last number in cs is the goal, so [3, 20] gives 20 and an empty list 0.
    return Object.values(Config.fyqc_252).map((cfg) => ({
      cfg,
      goal: cfg.cs.at(-1) ?? 0,
      progress: this.getTaskById(actId, cfg.id).progress ?? 0,
      state: this.getTianMingChouItemState(actId, cfg.id),
    }));
  }

  getTaskById(actId: number, id: number): Partial<TaskStruct> {
    // An unknown task becomes an empty object, which reads as progress 0 and as running.
    return TaskCtrl.gInst().getTaskData(actId, id) ?? {};
  }

  getTianMingChouItemState(actId: number, id: number): DrawTaskState {
    return drawTaskState(this.getTaskById(actId, id));
  }

  /** Whether the cards of a kind come from one of these events. */
  isTianMingQianchouType(type: IncubationType): boolean {
    return type === IncubationType.Tianmingqianchou || type === IncubationType.Fuyunqianchou;
  }

  /** The activity, as the server numbers it. */
  getCfgId(actId: number): number {
    // An id of 0 also falls back to the first activity, which ?? would let through.
    return this.dayOf(actId)?.cfgId || FIRST_ACTIVITY;
  }

  /** When the player can draw anew. */
  chongzhiTime(actId: number): number {
    return this.dayOf(actId)?.resetTime ?? 0;
  }

  /** How often that still comes. */
  chongzhiNum(actId: number): number {
    return this.dayOf(actId)?.resetNum ?? 0;
  }

  /** Whether the time runs in which the player draws without limit. */
  showWuXianTime(): boolean {
    // Asks about the first event whatever screen is open, so it tells nothing about the other one.
    return this.canClaim(TianMingQianChou) && this.chongzhiNum(TianMingQianChou) > 0;
  }

  upRed(actId: number): void {
    // A system that is still locked keeps its dots as they are.
    if (!FuncOpenCtrl.gInst().isOpen(actId)) return;
    const isFirst = actId === TianMingQianChou;
    const { TianMingqianchou_lingqucishu, TianMingqianchou_chongzhi } = ReddotEnum;
    const { Fuyunqianchou_lingqucishu, Fuyunqianchou_chongzhi } = ReddotEnum;
    // The same condition puts the main screen on its waiting page, so the two should change
    // together.
    const canReset = this.getCurDayIslingqu(actId) && this.chongzhiNum(actId) > 0;
    ReddotMgr.setValue(
      isFirst ? TianMingqianchou_lingqucishu : Fuyunqianchou_lingqucishu,
      this.canClaim(actId),
    );
    ReddotMgr.setValue(isFirst ? TianMingqianchou_chongzhi : Fuyunqianchou_chongzhi, canReset);
  }
}
