import { RoleCtrl } from '@/core/role/RoleCtrl';
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { EventUtil } from '@/core/utils/EventUtil';
import type { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AnyItem } from '../common/itemLists';
import type * as ZhanLing from '../ZhanLing.pkg';

/** Shows a pass, sells its paid track and forwards the claims. Its owner draws the steps and knows the rules. */
export class ZhanlingComp extends component<typeof ZhanLing.ZhanlingComp>('ZhanLing', 'ZhanlingComp') {
  #screenId = 0;
  #chargeId = 0;
  #isBought = false;
  #claimAll: Handler | null = null;
  #endTime = 0;
  #countdown: ScheduleEntry | undefined;

  override onConstruct(): void {
    this.registerEvent(true);
  }

  /** `endTime` is in server seconds; without one the pass does not end. */
  setData(
    uid: number,
    cfgId: number,
    preRewardData: readonly AnyItem[],
    isBuy: boolean,
    callHandler: Handler,
    endTime = 0,
  ): void {
    this.#screenId = uid;
    this.#isBought = isBuy;
    this.#claimAll = callHandler;
    this.#endTime = endTime;
    this.preItemList.renderer = (index, cell) => cell.setData(preRewardData[index]);
    this.preItemList.numItems = preRewardData.length;
    this.#showPass(cfgId);
    this.#startCountdown();
  }

  #showPass(cfgId: number): void {
    const { cz, mf, tj, jj, bjt } = Config.zl_010[cfgId];
    this.#chargeId = cz;
    this.lb0.text = mf;
    this.lb1.text = tj;
    this.lb2.text = jj;
    CommonManager.setZLBg(this.titleIcon, bjt);
    this.getBtn.title = this.#isBought ? '一键领取' : `${Config.chongzhi_602[cz].price}元`;
    if (this.#isBought) this.getBtn.clearEff();
    else this.getBtn.playEff();
  }

  #startCountdown(): void {
    this.#stopCountdown();
    this.timeGro.visible = this.#endTime > 0;
    this.#showTimeLeft();
    if (this.#endTime) this.#countdown = SchedulerManager.gInst().schedule(() => this.#tick(), 1);
  }

  #stopCountdown(): void {
    SchedulerManager.gInst().unschedule(this.#countdown);
  }

  #tick(): void {
    if (this.#showTimeLeft() > 0) return;
    this.#stopCountdown();
    this.timeGro.visible = false;
    ViewMgr.close(this.#screenId);
  }

  #showTimeLeft(): number {
    const left = this.#endTime - GlobalCtrl.gInst().serverTime;
    this.timeLb.text = DateUtil.formatUsedTime2(Math.max(0, left));
    return left;
  }

  registerEvent(on: boolean): void {
    EventUtil.register(on, this.getBtn, EventUtil.TOUCH, this.#tapMain, this);
    EventUtil.register(on, this.btnCloseBase, EventUtil.TOUCH, this.#leave, this);
  }

  #tapMain(): void {
    const claimAll = this.#claimAll;
    if (!this.#isBought) RoleCtrl.gInst().CS_135(this.#chargeId);
    else if (claimAll) {
      this.#claimAll = null;
      claimAll.run();
    } else ViewMgr.gInst().showTips('没有可领取奖励');
  }

  #leave(): void {
    ViewMgr.close(this.#screenId);
  }

  override dispose(): void {
    this.#stopCountdown();
    super.dispose();
  }
}
