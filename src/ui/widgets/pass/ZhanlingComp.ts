/*
 * Keeps what later taps and the countdown need from the last `setData`: the screen to close, the
 * product to sell, whether the paid track is bought and the handler that claims. The main button
 * buys or claims by that state, while the close button and the end of the countdown both close the
 * screen. The steps come separately through `showTiers`, with a handler of their own.
 */
import { RoleCtrl } from '@/core/role/RoleCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { EventUtil } from '@/core/utils/EventUtil';
import type { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { AnyItem } from '../common/itemLists';
import { getPrice } from '../common/products';
import { ClaimState } from '../items/GridComStatue';
import type * as ZhanLing from '../ZhanLing.pkg';
import type { PassTier } from './PassTier';

/** Shows a pass, sells its paid track and forwards the claims. Its owner draws the steps and knows the rules. */
export class ZhanlingComp extends component<typeof ZhanLing.ZhanlingComp>('ZhanLing', 'ZhanlingComp') {
  #screenId = 0;
  #chargeId = 0;
  #isBought = false;
  #claimAll: Handler | null = null;
  #countdown = new Countdown(
    (seconds) => {
      this.timeLb.text = DateUtil.formatUsedTime2(seconds);
    },
    () => {
      this.timeGro.visible = false;
      this.#leave();
    },
  );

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
    // Must be set before `#showPass`, which picks the button's title and effect by it.
    this.#isBought = isBuy;
    this.#claimAll = callHandler;
    this.preItemList.show(preRewardData, (cell, item) => cell.setData(item));
    this.#showPass(cfgId);
    this.timeGro.visible = endTime > 0;
    // Without an end time the strip keeps its page, so an owner that puts tabs there opens it
    // itself. The countdown still has to stop, as an earlier call may have started it.
    if (endTime) {
      this.strip.selectedPage = 'open';
      this.#countdown.startUntil(endTime);
    } else this.#countdown.stop();
  }

  /** The steps, from the first one on whose free reward isn't claimed. */
  showTiers(tiers: readonly PassTier[], claims: Handler): void {
    this.itemList.show(tiers, (row, tier) => row.setData(tier, claims));
    // Looks at the free track alone: a step whose free reward is taken is passed over even if its
    // paid ones are due. When no step is left, `beginAt` gets -1.
    const next = tiers.findIndex(({ st_Free }) => st_Free !== ClaimState.Taken);
    this.itemList.beginAt(next, true);
  }

  #showPass(cfgId: number): void {
    // A missing row gives product 0, an empty picture path and undefined texts instead of an
    // exception.
    const { name, cz = 0, mf, tj, jj, bjt = '' } = Config.zl_010[cfgId] ?? {};
    this.#chargeId = cz;
    this.nameLb.text = name;
    this.lb0.text = mf;
    this.lb1.text = tj;
    this.lb2.text = jj;
    CommonManager.setZLBg(this.titleIcon, bjt);
    this.getBtn.title = this.#isBought ? '一键领取' : `${getPrice(cz)}元`;
    if (this.#isBought) this.getBtn.clearEff();
    else this.getBtn.playEff();
  }

  registerEvent(on: boolean): void {
    EventUtil.register(on, this.getBtn, EventUtil.TOUCH, this.#tapMain, this);
    EventUtil.register(on, this.btnCloseBase, EventUtil.TOUCH, this.#leave, this);
  }

  #tapMain(): void {
    const claimAll = this.#claimAll;
    if (!this.#isBought) RoleCtrl.gInst().CS_135(this.#chargeId);
    else if (claimAll) {
      // Dropped before it runs: a second tap then finds nothing to claim, and a handler that calls
      // `setData` at once keeps the new one it sets. Until the next `setData` the button just
      // shows the tip.
      this.#claimAll = null;
      claimAll.run();
    } else ViewMgr.gInst().showTips('没有可领取奖励');
  }

  #leave(): void {
    ViewMgr.close(this.#screenId);
  }

  override dispose(): void {
    // Its callbacks write to the labels and close the screen, so it must not outlive the panel.
    this.#countdown.stop();
    super.dispose();
  }
}
