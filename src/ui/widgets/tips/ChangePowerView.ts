/*
 * Shows a change of power as a number that runs to its new value and then fades out. Opening sets
 * the range and the step and starts a counter that runs each frame; the counter stops itself at
 * the end and starts the fade, which closes the view. A new change may come at any moment and
 * takes over the running counter.
 */
import { SchedulerManager } from '@/core/time/SchedulerManager';
import { component } from '@/layer/layout/component';
import type { ScheduleEntry } from '@/layer/time/Scheduler';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as Common from '../Common.pkg';
import { centreOnRoot } from '../dialogs/centreOnRoot';

const FRAMES = 50;
const FADE_SECONDS = 0.6;
const GAP = 10;

export interface PowerChange {
  readonly cur_power: number;
  readonly last_power: number;
}

/** Counts from the former power of the role to the new one. */
@OrvaneViewReg(UIConstEnum.change_power, LayerType.floaterLayer)
export class ChangePowerView extends component<typeof Common.ChangePowerView>('Common', 'ChangePowerView') {
  declare base: ViewFguiBase;
  #power = 0;
  #end = 0;
  #step = 0;
  #counter: ScheduleEntry | undefined;

  open({ cur_power, last_power }: PowerChange): void {
    this.base.showMask = false;
    // A fade may still be running from the change before; left alone, it would close the view in
    // the middle of the new count.
    stopTweens(this);
    this.alpha = 1;
    const change = cur_power - last_power;
    this.#power = last_power;
    this.#end = cur_power;
    // From 91000 to 98200 the step is 7200 / 50 = 144. Rounding up keeps it from being 0 for a
    // small change, which would never arrive.
    this.#step = Math.sign(change) * Math.ceil(Math.abs(change) / FRAMES);
    this.#showChange(change);
    // Comes after #showChange, which has put the final number there to measure it.
    this.powerLb.text = last_power;
    if (!this.#counter?.active) this.#counter = SchedulerManager.gInst().schedule(() => this.#count(), 0);
  }

  close(): void {
    stopTweens(this);
    SchedulerManager.gInst().unschedule(this.#counter);
  }

  resize(): void {
    centreOnRoot(this);
  }

  /** The line stands in the middle, with the number as it will be in the end. */
  #showChange(change: number): void {
    const { label, powerLb, addLb, upImg, downImg } = this;
    powerLb.text = this.#end;
    addLb.text = change > 0 ? `+${change}` : change;
    upImg.visible = change > 0;
    downImg.visible = change <= 0;
    const line = [label, powerLb, addLb, change > 0 ? upImg : downImg];
    // Starting at -GAP leaves one gap fewer than parts. Widths of 60, 90, 50 and 32 make 232 + 30
    // = 262, so in a width of 720 the line begins at 229.
    let x = (this.width - line.reduce((sum, { width }) => sum + width + GAP, -GAP)) / 2;
    for (const part of line) {
      part.x = x;
      x += part.width + GAP;
    }
  }

  #count(): void {
    // The last step may pass the end, so the end itself is shown then. A step of 0 arrives at
    // once.
    const isThere = this.#step > 0 ? this.#power >= this.#end : this.#power <= this.#end;
    this.powerLb.text = isThere ? this.#end : this.#power;
    this.#power += this.#step;
    if (isThere) this.#fade();
  }

  #fade(): void {
    SchedulerManager.gInst().unschedule(this.#counter);
    tween<UIObject>(this)
      .to({ alpha: 0 }, FADE_SECONDS)
      .onComplete(() => ViewMgr.close(UIConstEnum.change_power));
  }
}
