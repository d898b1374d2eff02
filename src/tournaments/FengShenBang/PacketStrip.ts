/*
 * Counts down to the end of the round's red packet and hides itself when the time is up. The
 * remaining time is worked out anew from the store and the server clock on every reading, so no
 * counter of its own can drift.
 */
import { DateUtil } from '@/core/time/DateUtil';
import { ServerTime } from '@/core/time/ServerTime';
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { Constant } from './constants';
import type * as FengShenBang from './FengShenBang.pkg';
import { FengShenBangCtrl } from './FengShenBangCtrl';
import { PacketPage } from './FengShenBangHbSkin';

const { fengshenbang_hongbao } = UIConstEnum;

const store = () => FengShenBangCtrl.gInst();

/** The red packet of the round, until it is drawn. */
export class PacketStrip extends component<typeof FengShenBang.PacketStrip>('FengShenBang', 'PacketStrip') {
  override onConstruct(): void {
    this.redPacketBt.onClick(() => ViewMgr.open(fengshenbang_hongbao, PacketPage.Join));
  }

  draw(): void {
    this.visible = this.#left > 0;
    this.redTime.text = DateUtil.formatUsedTime(this.#left, 'uu:ss');
    // Percentage of the full duration: with 60 seconds in the table and 15 left the bar stands at
    // 25.
    this.redbar.value = (100 * this.#left) / CommonUtils.getConstNum(Constant.PacketSeconds);
  }

  /** Every second. Whoever has drawn something sees it, unless the packet still lies open before him. */
  count(): void {
    // draw() hides the strip at zero, so later ticks stop here and the end is handled once.
    if (!this.visible) return;
    this.draw();
    if (this.#left > 0) return;
    const isShown = ViewMgr.gInst().isShowById(fengshenbang_hongbao);
    if (!isShown && store().redPacketData?.myReward) ViewMgr.open(fengshenbang_hongbao, PacketPage.Reward);
    if (!store().redLogData.length) store().CS_31127();
  }

  /**
   * Without packet data the end counts as 0, which makes the result negative and keeps the strip
   * hidden.
   */
  get #left(): number {
    return (store().redPacketData?.endTime ?? 0) - ServerTime.gInst().serverTime;
  }
}
