/*
 * Decides whether a finger can touch an object, and returns the point for User to press. The
 * checks run from the plain to the costly: on the screen, every ancestor shown, touchable and
 * enabled, the point on the screen and not clipped, and last the real hit test. Each failure has
 * its own message.
 */
import type { PointData } from 'pixi.js';
import { UIRoot } from '@/layer/stage/UIRoot';
import { hitTest, pathFrom } from '@/layer/touch/hitTest';
import { UIComponent } from '@/layer/tree/UIComponent';
import { find, type Target } from './find';

/**
 * The middle of an object, or another place in it, in units of the root, if a finger gets there: else an error says
 * what is in its way.
 */
export function reach(target: Target, place?: PointData): PointData {
  const object = find(target);
  const fail = (reason: string) => new Error(`${nameOf(target)} can't be touched: ${reason}`);
  const path = pathFrom(object);
  if (path.at(-1) !== UIRoot.gInst().view) throw fail('it is not on the screen');
  for (const part of path) {
    if (!part._shown) throw fail(`${part} is hidden`);
    if (!part.touchable) throw fail(`${part} lets touches through`);
    if (part._disabled) throw fail(`${part} is disabled`);
  }
  // A given place is in the object's own units. The middle of a 120 by 40 button at (100, 100)
  // becomes (160, 120).
  const point = object.toRoot(place ?? { x: object.width / 2, y: object.height / 2 });
  if (!UIRoot.gInst().view._covers(point)) throw fail('it lies beside the screen');
  const window = path.find(
    (part) => part instanceof UIComponent && part._clips && !part._covers(part.fromRoot(point)),
  );
  if (window) throw fail(`${window} cuts it off: scroll there first`);
  const hit = hitTest(point);
  if (!hit) throw fail('nothing there takes touches');
  // The hit may be the object itself, an ancestor that takes touches for it, or something inside
  // it, such as a button's title.
  if (path.includes(hit) || pathFrom(hit).includes(object)) return point;
  throw fail(`${pathFrom(hit).slice(0, 3).join(' of ')} lies in the way`);
}

function nameOf(target: Target): string {
  return typeof target === 'string' ? target : pathFrom(target).slice(0, 3).join(' of ');
}
