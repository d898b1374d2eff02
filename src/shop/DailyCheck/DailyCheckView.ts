/*
 * Shows the days of the current round and the rewards for days in a row. It draws on opening and
 * again at each daily_check_update. A claim goes out through WelfareCtrl and shows here only once
 * the answer has raised that event, so the view keeps no state of its own.
 */
import { panel } from '@/activities/container/panel';
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { fillParts } from '@/layer/list/fillParts';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { showScenery } from '@/ui/widgets/frames/showScenery';
import type * as DailyCheck from './DailyCheck.pkg';
import { streakProgress } from './streakProgress';
import { WelfareCtrl } from './WelfareCtrl';

/** Rewards for every day of a round, and for days in a row. */
@panel(UIConstEnum.daily_check)
export class DailyCheckView extends component<typeof DailyCheck.DailyCheckView>(
  'DailyCheck',
  'DailyCheckView',
) {
  open(): void {
    showScenery(this, UIConstEnum.daily_check);
    this.#draw();
  }

  close(): void {
    this.spineComp.clearData();
  }

  /**
   * Both calls pass the same function and the same this, so that removal can match what was added;
   * an arrow function made here would be new each time.
   */
  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.daily_check_update, this.#draw, this);
  }

  #draw(): void {
    const { checkData } = WelfareCtrl.gInst();
    // Nothing is known before the first SC_21400, and its arrival triggers the draw.
    if (!checkData) return;
    const days = WelfareCtrl.gInst().getCheckData(checkData.round);
    this.list.show(days, (cell, day) => cell.setData(day));
    this.daysLb.text = `${checkData.continuousDay} 天`;
    this.#drawStreaks(checkData.continuousRound, checkData.continuousDay);
  }

  /**
   * The bar and the milestones take the same rows in the same order, as streakProgress pairs
   * rewards with segments by index.
   */
  #drawStreaks(round: number, days: number): void {
    const rewards = WelfareCtrl.gInst().getLxRewward(round);
    this.bar.value = streakProgress(rewards, days);
    fillParts([this.streak0, this.streak1, this.streak2], rewards, ({ grid, lb }, row) => {
      const claim = Handler.create(null, () => WelfareCtrl.gInst().CS_21403(row.id));
      const [item] = CommonUtils.makeItemListArr(row.reward);
      grid.setData(item, WelfareCtrl.gInst().streakState(row), false, claim);
      lb.text = `连续${row.ljts}天`;
    });
  }
}
