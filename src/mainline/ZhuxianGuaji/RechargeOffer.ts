/*
 * Controls the first recharge button and its reminder bubble. Calling show decides whether the
 * offer still stands and starts the countdown to its end, which hides both when it runs out. The
 * bubble follows the button, so remind has an effect only after show has made the button visible.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { Countdown } from '@/core/time/Countdown';
import { DateUtil } from '@/core/time/DateUtil';
import { FuncOpenCtrl } from '@/core/unlock/FuncOpenCtrl';
import { FirstRechargeCtrl } from '@/shop/FirstRecharge/FirstRechargeCtrl';
import type { FirstRechargeTips } from '@/shop/FirstRecharge/FirstRechargeTips';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { isBare } from '../City/isBare';
import type { MainActIcon } from '../City/MainActIcon';

const { first_charge } = UIConstEnum;

/** The way to the first recharge, and the bubble that reminds of it. */
export class RechargeOffer {
  readonly #left = new Countdown(
    (seconds) => this.button.setTime(DateUtil.formatUsedTime2(seconds)),
    () => this.#hide(),
  );

  constructor(
    private readonly button: MainActIcon,
    private readonly bubble: FirstRechargeTips,
  ) {}

  show(): void {
    const row = FuncOpenCtrl.gInst().getCfgById(first_charge);
    const { actVo_21500 } = FirstRechargeCtrl.gInst();
    // The offer is over without its activity data, once everything is bought, or while isBare
    // holds.
    const isOver = !actVo_21500 || FirstRechargeCtrl.gInst().checkALlBuy() || isBare();
    // Each show takes the bubble away; only remind brings it back.
    this.bubble.visible = false;
    this.button.visible = row !== null && !isOver;
    if (!row || isOver) return;
    this.button.setData(row);
    this.#left.startUntil(CustomActCtrl.gInst().getIconData(first_charge)?.endTime ?? 0);
  }

  /**
   * Purchases are checked again here, since they may have been completed after the last show.
   */
  remind(): void {
    this.bubble.visible = this.button.visible && !FirstRechargeCtrl.gInst().checkALlBuy();
    this.bubble.setData();
  }

  /**
   * Ends the countdown only; button and bubble keep their visibility.
   */
  stop(): void {
    this.#left.stop();
  }

  #hide(): void {
    this.button.visible = this.bubble.visible = false;
  }
}
