import type { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import type * as Common from '../Common.pkg';

const CROSSING_SECONDS = 5;

/** A line through which a text runs from right to left, in the same time whatever its length. */
export class BrocastTxt extends component<typeof Common.BrocastTxt>('Common', 'BrocastTxt') {
  /** Runs whenever a text has left the line. */
  callBack: Handler | null = null;

  setdata(text: string): void {
    const label = this.contentLb;
    label.text = text;
    label.x = this.width;
    tween(label)
      .to({ x: -label.width }, CROSSING_SECONDS)
      .onComplete(() => this.callBack?.run());
  }

  clear(): void {
    stopTweens(this.contentLb);
    this.contentLb.text = '';
  }
}
