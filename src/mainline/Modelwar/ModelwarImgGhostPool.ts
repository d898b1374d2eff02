/*
 * Keeps picture ghosts for their next use, with a limit of 30 unless init() sets another. get()
 * readies a ghost through its init(), and recycle() undoes what the last use left: its place, its
 * direction and its faded alpha.
 */
import { ObjectPool } from '@/core/res/ObjectPool';
import { registered } from '@/layer/classes';
import { ModelwarGhostByImg } from './ModelwarGhostByImg';
import { onMapLayer } from './onMapLayer';

/** Afterimages that wait for their next use. */
@registered
export class ModelwarImgGhostPool extends ObjectPool<ModelwarGhostByImg> {
  protected override maxSize = 30;

  static get instance(): ModelwarImgGhostPool {
    return ModelwarImgGhostPool.gInst();
  }

  init(maxSize = 30): void {
    this.maxSize = maxSize;
  }

  override get(removeMs = 300): ModelwarGhostByImg {
    const ghost = super.get();
    ghost.init(removeMs);
    return ghost;
  }

  /**
   * Reached through the ghost's own recycle(), whose mark stops a second return; a direct call
   * would pass that by.
   */
  override recycle(ghost: ModelwarGhostByImg): void {
    ghost.setPosition(0, 0);
    ghost.setScale(1, 1);
    ghost.alpha = 1;
    super.recycle(ghost);
  }

  protected override make(): ModelwarGhostByImg {
    return onMapLayer(ModelwarGhostByImg.createInstance());
  }
}
