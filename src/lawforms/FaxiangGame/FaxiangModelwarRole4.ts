/*
 * Steers the catcher sideways, turns its model the way it goes and plays its effects. A gulp
 * squashes the whole component for a moment, while facing is kept on the inner model, so the two
 * scales don't disturb each other.
 */
import { component } from '@/layer/layout/component';
import { stopTweens, tween } from '@/layer/tween/tween';
import type * as Faxiang from './Faxiang.pkg';

const AURA = 245;
const FARTHEST = 570;
const GULP = { scaleX: 1.1, scaleY: 0.88 };

/** The beast that catches what falls. */
export class FaxiangModelwarRole4 extends component<typeof Faxiang.FaxiangModelwarRole4>(
  'Faxiang',
  'FaxiangModelwarRole4',
) {
  setModel(id: number): void {
    this.spineComp.setModel({ id });
    this.spineComp.scaleX = 1;
    this.x = this.laidOut.x;
  }

  removeModel(): void {
    stopTweens(this);
    // Stopping a gulp midway leaves the scale squashed, so it is set back by hand.
    this.setScale(1, 1);
    this.spineComp.removeModel();
    this.effComp.clearSpineEff();
  }

  playIdle(): void {
    this.spineComp.play('Idle');
  }

  playRun(): void {
    this.spineComp.play('Move');
  }

  /** Looks where it goes, and stays on the screen. */
  moveBy(way: number): void {
    this.spineComp.scaleX = way > 0 ? -1 : 1;
    // With a box 150 wide on a screen of 720, the left edge ends at 570: from 560, a way of 20
    // gives 570, not 580.
    this.x = Math.max(0, Math.min(FARTHEST, this.x + way));
  }

  gulp(): void {
    stopTweens(this);
    tween<FaxiangModelwarRole4>(this).to(GULP, 0.06, 'sineOut').to({ scaleX: 1, scaleY: 1 }, 0.14, 'backOut');
  }

  /** Shines while an effect lasts. */
  shine(isOn: boolean): void {
    if (isOn) this.effComp.setUIEff(AURA);
    else this.effComp.clearSpineEff();
  }
}
