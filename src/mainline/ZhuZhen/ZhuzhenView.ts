/*
 * Runs the hub screen: opening it sets the background, lets ring and background grow into place,
 * and starts the figure and the effect. The red dots belong to the ring, so registerEvent passes
 * straight on to it.
 */
import { component } from '@/layer/layout/component';
import type { UIObject } from '@/layer/tree/UIObject';
import { stopTweens, tween } from '@/layer/tween/tween';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as ZhuZhen from './ZhuZhen.pkg';

const MEDITATING = 1003;
const ELIXIR = 225;

/** The hub of all that makes the player stronger. */
@OrvaneViewReg(UIConstEnum.zhuzhen, LayerType.towerLayer)
export class ZhuzhenView extends component<typeof ZhuZhen.ZhuzhenView>('ZhuZhen', 'ZhuzhenView') {
  open(): void {
    CommonManager.setBg(this.bg, 'zhuzhenBg');
    grow(this.item, 0.8, [1.1, 0.15], [1, 0.15]);
    grow(this.bg, 1.2, [1, 0.28]);
    // She sits on the lotus of the picture, not on her cloud.
    const hideCloud = () => this.spineComp.spineComp.skeleton.showPart('cloud', false);
    this.spineComp.setLiHui({ id: MEDITATING, onComplete: hideCloud });
    this.spineEff.setUIEff(ELIXIR);
  }

  /** Its ways are always the same. */
  refresh(): void {}

  /**
   * Ends the effect that open started.
   */
  close(): void {
    this.spineEff.clearSpineEff();
  }

  registerEvent(on: boolean): void {
    this.item.registerEvent(on);
  }
}

/**
 * Runs the steps one after the other: the ring starts at 0.8, overshoots to 1.1 in 0.15 seconds
 * and settles at 1 in another 0.15.
 */
function grow(object: UIObject, from: number, ...steps: (readonly [scale: number, seconds: number])[]): void {
  // Otherwise a tween left from an earlier opening would pull at the same scale.
  stopTweens(object);
  object.setScale(from, from);
  const growth = tween(object).wait(0.01);
  for (const [scale, seconds] of steps) growth.to({ scaleX: scale, scaleY: scale }, seconds);
}
