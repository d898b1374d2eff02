/*
 * Hands out afterimages that already know after how many milliseconds they go, and takes them back
 * with their place, rotation and scale reset.
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { ModelwarGhost } from './ModelwarGhost';
import { onMapLayer } from './onMapLayer';

/** Afterimages that wait for their next use. */
export class ModelwarSpineGhostPool extends ObjectPool<ModelwarGhost> {
  protected override maxSize = 20;

  static get instance(): ModelwarSpineGhostPool {
    return ModelwarSpineGhostPool.gInst();
  }

  init(maxSize = 5): void {
    this.maxSize = maxSize;
  }

  override get(removeMs = 300): ModelwarGhost {
    const ghost = super.get();
    ghost.init(removeMs);
    return ghost;
  }

  override recycle(ghost: ModelwarGhost): void {
    // The next user gets the same object, and would otherwise find it where and how the last one
    // left it.
    ghost.setPosition(0, 0);
    ghost.rotation = 0;
    ghost.setScale(1, 1);
    super.recycle(ghost);
  }

  protected override make(): ModelwarGhost {
    console.log('[] 创建新残影实例');
    return onMapLayer(ModelwarGhost.createInstance());
  }
}
