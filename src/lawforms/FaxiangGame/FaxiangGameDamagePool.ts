/*
 * Keeps used score numbers for reuse and creates one when asked to make it.
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { registered } from '@/layer/classes';
import { stopTweens } from '@/layer/tween/tween';
import { FaxiangGameDamage } from './FaxiangGameDamage';

/** Numbers that wait for the next catch. */
@registered
export class FaxiangGameDamagePool extends ObjectPool<FaxiangGameDamage> {
  protected override maxSize = 50;

  override recycle(number: FaxiangGameDamage): void {
    // A tween still running would go on changing the number after it has been handed out again.
    stopTweens(number);
    super.recycle(number);
  }

  protected override make(): FaxiangGameDamage {
    return FaxiangGameDamage.createInstance();
  }
}
