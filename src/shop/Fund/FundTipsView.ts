/*
 * Shows a short notice with a count that closes by itself after five seconds, or sooner through
 * either button; one of them opens the growth fund first.
 */
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Fund from './Fund.pkg';

const SECONDS = 5;

/** Tells in passing what a new level opens in the fund of growth. */
@OrvaneViewReg(UIConstEnum.fund_Tips, LayerType.floaterLayer)
export class FundTipsView extends component<typeof Fund.FundTipsView>('Fund', 'FundTipsView') {
  #closing: ScheduleEntry | undefined;

  override onConstruct(): void {
    this.closeBtn.onClick(leave);
    this.goBtn.onClick(() => {
      ViewMgr.open(UIConstEnum.fund_grow);
      leave();
    });
  }

  open(count: number): void {
    this.numLb.text = count;
    // Opened again while the timer is pending, it changes the number and keeps the first deadline.
    this.#closing ??= SchedulerManager.gInst().scheduleOnce(SECONDS, leave);
  }

  close(): void {
    SchedulerManager.gInst().unschedule(this.#closing);
    // Without this, `??=` would find the old entry at the next opening and start no timer.
    this.#closing = undefined;
  }
}

function leave(): void {
  ViewMgr.close(UIConstEnum.fund_Tips);
}
