import { perRun } from '@/layer/run';
import { traverseNodes } from '@/ui/widgets/common/screenPlaces';
import { ModelwarGhost } from './ModelwarGhost';

/** What the camera of the wandering map draws. */
const RENDER_LAYER = 1;

/** Afterimages that wait for their next use. */
export class ModelwarSpineGhostPool {
  static get instance(): ModelwarSpineGhostPool {
    return perRun(ModelwarSpineGhostPool);
  }

  #waiting: ModelwarGhost[] = [];
  #maxSize = 20;

  init(maxSize = 5): void {
    this.#maxSize = maxSize;
  }

  get(removeMs = 300): ModelwarGhost {
    const ghost = this.#waiting.shift() ?? makeGhost();
    ghost.init(removeMs);
    return ghost;
  }

  recycle(ghost: ModelwarGhost): void {
    if (this.#waiting.length >= this.#maxSize) {
      ghost.dispose();
      return;
    }
    ghost.setPosition(0, 0);
    ghost.rotation = 0;
    ghost.setScale(1, 1);
    this.#waiting.push(ghost);
  }

  clear(): void {
    for (const ghost of this.#waiting.splice(0)) ghost.destroyGhost();
  }
}

function makeGhost(): ModelwarGhost {
  const ghost = ModelwarGhost.createInstance();
  traverseNodes(ghost.node, (node) => {
    node.layer = RENDER_LAYER;
  });
  console.log('[] 创建新残影实例');
  return ghost;
}
