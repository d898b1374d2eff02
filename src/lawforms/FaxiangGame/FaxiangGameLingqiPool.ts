/*
 * Keeps fallen pieces for reuse and creates one when asked to make it.
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { registered } from '@/layer/classes';
import { stopTweens } from '@/layer/tween/tween';
import { FaxiangModelwarRole2 } from './FaxiangModelwarRole2';

/** Pieces that wait to fall again. */
@registered
export class FaxiangGameLingqiPool extends ObjectPool<FaxiangModelwarRole2> {
  protected override maxSize = 100;

  override recycle(piece: FaxiangModelwarRole2): void {
    // Both the tweens and the appear animation must end here, since init2 places the piece and
    // plays the animation afresh.
    stopTweens(piece);
    piece.appear.stop();
    super.recycle(piece);
  }

  protected override make(): FaxiangModelwarRole2 {
    return FaxiangModelwarRole2.createInstance();
  }
}
