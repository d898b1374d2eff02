import { ObjectPool } from '@/core/res/ObjectPool';
import { traverseNodes } from '@/ui/widgets/common/screenPlaces';
import { ModelwarGhost } from './ModelwarGhost';

/** What the camera of the wandering map draws. */
const RENDER_LAYER = 1;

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
    ghost.setPosition(0, 0);
    ghost.rotation = 0;
    ghost.setScale(1, 1);
    super.recycle(ghost);
  }

  protected override make(): ModelwarGhost {
    const ghost = ModelwarGhost.createInstance();
    traverseNodes(ghost.node, (node) => {
      node.layer = RENDER_LAYER;
    });
    console.log('[] 创建新残影实例');
    return ghost;
  }
}
