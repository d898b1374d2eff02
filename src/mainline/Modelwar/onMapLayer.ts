import type { UIObject } from '@/layer/tree/UIObject';
import { traverseNodes } from '@/ui/widgets/common/screenPlaces';

/** What the camera of the wandering map draws. */
const RENDER_LAYER = 1;

export function onMapLayer<T extends UIObject>(object: T): T {
  traverseNodes(object.node, (node) => {
    node.layer = RENDER_LAYER;
  });
  return object;
}
