/*
 * Lends out monsters and takes them back for another use, quieting them on the way in.
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { registered } from '@/layer/classes';
import { FaxiangModelwarRole3 } from './FaxiangModelwarRole3';

/** Monsters that wait for the next wave. */
@registered
export class FaxiangGameLingqiMonsterPool extends ObjectPool<FaxiangModelwarRole3> {
  protected override maxSize = 100;

  override recycle(monster: FaxiangModelwarRole3): void {
    // Comes first, so that no patrol or fading still changes a monster that waits here.
    monster.leave();
    super.recycle(monster);
  }

  protected override make(): FaxiangModelwarRole3 {
    return FaxiangModelwarRole3.createInstance();
  }
}
