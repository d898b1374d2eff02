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
import type { OldSaveRewardInfoList, SC_10220 } from './FiveQianChou.messages';
import { QianChouVo } from './QianChouVo';

declare module '@/layer/classes' {
  interface Classes {
    FiveQianChouVo: typeof FiveQianChouVo;
  }
}

const { FiveQianChou } = UIConstEnum;

/** The draws of a server's first days. What was not claimed on a day can still be claimed later. */
@registered
export class FiveQianChouVo extends QianChouVo<SC_10220> {
  setInfo(info: SC_10220): void {
    this.keep(info);
  }

  getFiveQianChouInfo(): SC_10220 | undefined {
    return this.dayOf();
  }

  /** The latest result. */
  getFiveQianChou(): readonly number[] {
    return this.latestOf();
  }

  /** The player's day of the event. */
  getFiveQianChouInfoTianshu(): number {
    return this.dayOf()?.loginDay || 1;
  }

  /** 1 once the player has given the phrase. */
  isJieSuo(): number {
    return this.dayOf()?.unlock ?? 0;
  }

  /** The past days. */
  getLishiList(): readonly OldSaveRewardInfoList[] {
    return this.dayOf()?.oldList ?? [];
  }

  /** Today's tasks. */
  getFiveQianchouTaskArr(): DrawTask[] {
    const today = this.dayOf()?.loginDay;
    const rows = Object.values(Config.swqc_249).filter(({ day }) => day === today);
    return rows.map((cfg) => ({
      cfg,
      goal: cfg.cs[0] ?? 0,
      progress: this.getTaskById(cfg.id).progress ?? 0,
      state: this.getFiveqianChouItemState(cfg.id),
    }));
  }

  getTaskById(id: number): Partial<TaskStruct> {
    return TaskCtrl.gInst().getTaskData(FiveQianChou, id) ?? {};
  }

  getFiveqianChouItemState(id: number): DrawTaskState {
    return drawTaskState(this.getTaskById(id));
  }

  /** Whether the cards of a kind come from any event of draws; they only share the reveal with hatching. */
  isFiveQianchouType(type: IncubationType): boolean {
    return type >= IncubationType.Phase1;
  }

  upRed(): void {
    if (!FuncOpenCtrl.gInst().isOpen(FiveQianChou) || this.isJieSuo() !== 1) return;
    const isPastWaiting = this.getLishiList().some(
      (day) => !day.rewardIndex && day.saveRewardInfo.length > 0,
    );
    ReddotMgr.setValue(ReddotEnum.FiveQianChou_lingqucishu, this.canClaim());
    ReddotMgr.setValue(ReddotEnum.FiveQianChou_lishilingqucishu, isPastWaiting);
  }
}
