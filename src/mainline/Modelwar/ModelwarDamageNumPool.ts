/*
 * Keeps numbers of blows for their next use, with a limit of 20 unless init() sets another. get()
 * passes each one through reuse(), as a number still marked as recycled would ignore its next
 * recycle().
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { registered } from '@/layer/classes';
import { ModelWarSubtractHp } from './ModelWarSubtractHp';
import { onMapLayer } from './onMapLayer';

/** Numbers that wait for the next blow. */
@registered
export class ModelwarDamageNumPool extends ObjectPool<ModelWarSubtractHp> {
  protected override maxSize = 20;

  static get instance(): ModelwarDamageNumPool {
    return ModelwarDamageNumPool.gInst();
  }

  init(maxSize = 20): void {
    this.maxSize = maxSize;
  }

  override get(): ModelWarSubtractHp {
    return super.get().reuse();
  }

  protected override make(): ModelWarSubtractHp {
    return onMapLayer(ModelWarSubtractHp.createInstance());
  }
}
