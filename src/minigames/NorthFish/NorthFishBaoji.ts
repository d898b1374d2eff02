import { component } from '@/layer/layout/component';
import { tween } from '@/layer/tween/tween';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as NorthFish from './NorthFish.pkg';

const SECONDS = 0.5;
const RISE = 100;

/** By how much a critical feeding was better, for a moment. */
export class NorthFishBaoji extends component<typeof NorthFish.NorthFishBaoji>(
  'NorthFish',
  'NorthFishBaoji',
) {
  /** In hundredths. */
  rise(rate: number): void {
    CommonManager.setNorthFish(this.baojiImg, rate / 100);
    tween<NorthFishBaoji>(this)
      .to({ scaleX: 1.5, scaleY: 1.5, y: this.y - RISE }, SECONDS)
      .onComplete(() => this.dispose());
  }
}
