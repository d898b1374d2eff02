/*
 * Keeps used monsters for the next group; a new one is put on the map's layer as soon as it is
 * made.
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { registered } from '@/layer/classes';
import { ModelwarMonster } from './ModelwarMonster';
import { onMapLayer } from './onMapLayer';

/** Monsters that wait for their next group. */
@registered
export class ModelwarMonsterPool extends ObjectPool<ModelwarMonster> {
  /**
   * Holds until init sets another limit, which is 15 unless the caller names one.
   */
  protected override maxSize = 10;

  static get instance(): ModelwarMonsterPool {
    return ModelwarMonsterPool.gInst();
  }

  init(maxSize = 15): void {
    this.maxSize = maxSize;
  }

  protected override make(): ModelwarMonster {
    return onMapLayer(ModelwarMonster.createInstance());
  }
}
