import type { Pair } from '@/layer/layout';
import { hitTest, pathFrom } from '@/layer/touch/hitTest';
import type { UIObject } from '@/layer/tree/UIObject';

/** Whether another screen takes the touches at the middle of an object. */
export function isCovered(object: UIObject): boolean {
  const hit = hitTest(object.toRoot({ x: object.width / 2, y: object.height / 2 }));
  const [layer, screen] = heightOf(object);
  const [layerAbove, screenAbove] = heightOf(hit);
  return layerAbove > layer || (layerAbove === layer && screenAbove > screen);
}

/** The layer on which an object lies, and its screen there, counted from the lowest. */
function heightOf(object: UIObject | null): Pair {
  const [, layer, screen] = pathFrom(object).reverse();
  return [indexOf(layer), indexOf(screen)];
}

const indexOf = (object: UIObject | undefined) =>
  object ? (object.parent?.getChildIndex(object) ?? -1) : -1;
