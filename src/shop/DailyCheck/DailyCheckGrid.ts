/*
 * Draws one day of the sign-in and lets it be claimed. WelfareCtrl tells the state; the inner grid
 * carries the claim, while the cell's own click serves only a day that waits for a payment.
 */
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { ClaimState } from '@/ui/widgets/items/GridComStatue';
import type * as DailyCheck from './DailyCheck.pkg';
import { SECOND_REWARD, SecondReward } from './SecondReward';
import { WelfareCtrl } from './WelfareCtrl';

/** A day's reward; today's can be had twice. */
export class DailyCheckGrid extends component<typeof DailyCheck.DailyCheckGrid, UIButton>(
  'DailyCheck',
  'DailyCheckGrid',
  UIButton,
) {
  override onConstruct(): void {
    // Bound once while the cell may be given other days, so visibility is asked at the tap.
    this.onClick(() => this.img.visible && offerRecharge());
  }

  setData(row: Row<'mrqd_114'>): void {
    // For a day that is not today, or not claimed yet, this is Taken, and the state comes from
    // dayState.
    const second = WelfareCtrl.gInst().secondReward(row);
    const needsPayment = second === SecondReward.NeedsPayment;
    const isSecond = second === SecondReward.Ready;
    const state = needsPayment
      ? ClaimState.Idle
      : isSecond
        ? ClaimState.Ready
        : WelfareCtrl.gInst().dayState(row);
    const claim = () => WelfareCtrl.gInst().CS_21401(isSecond ? SECOND_REWARD : row.id);
    this.img.visible = needsPayment;
    // An untouchable grid leaves the tap to the cell, which then offers the recharge.
    this.grid.touchable = !needsPayment;
    this.grid.setData(CommonUtils.makeItemListArr(row.reward)[0], state, false, Handler.create(null, claim));
  }
}

function offerRecharge(): void {
  const onOK = Handler.create(null, () => ViewMgr.open(UIConstEnum.recharge));
  CommonUtils.openComAlert({ text: '当前充值任意金额可额外领取一次奖励', onOK });
}
