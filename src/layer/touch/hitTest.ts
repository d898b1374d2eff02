/*
 * Walks the drawn tree down from the root's view, front to back, carrying the point into each
 * object's own units, and stops at the first object that accepts it. The path then climbs from
 * such a hit, innermost first.
 */
import type { Container, PointData } from 'pixi.js';
import { UIRoot } from '../stage/UIRoot';
import { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';

/** The frontmost object that takes a touch at a point of the root. */
export function hitTest(point: PointData): UIObject | null {
  return hit(UIRoot.gInst().view, point);
}

/** The object and all its parents, up to the root. */
export function pathFrom(object: UIObject | null): UIObject[] {
  const path: UIObject[] = [];
  for (let up = object; up; up = up.parent) path.push(up);
  return path;
}

function hit(object: UIObject, inParent: PointData): UIObject | null {
  if (!object._shown || !object.touchable) return null;
  const point = into(object.node.container, inParent);
  const covered = object._covers(point);
  if (covered && object._disabled) return object;
  // Children may stick out of a box that does not clip, so they are tried even when the point
  // misses the parent.
  if (object instanceof UIComponent && (covered || !object._clips)) {
    const found = hitChild(object, point);
    if (found) return found;
  }
  return covered && (object._catchesTouch() || object._linkAt(point.x, point.y) !== null) ? object : null;
}

function hitChild(parent: UIComponent, point: PointData): UIObject | null {
  const { _content: content, _drawn: drawn } = parent;
  const inContent = content === parent.node.container ? point : into(content, point);
  for (let index = drawn.length - 1; index >= 0; index--) {
    const child = drawn[index];
    const found = child && hit(child, inContent);
    if (found) return found;
  }
  return null;
}

function into(container: Container, inParent: PointData): PointData {
  // Brings the matrix up to date with moves made since the last drawing. A child at x 100 with
  // scale 2 turns 140 into (140 - 100) / 2 = 20.
  container.updateLocalTransform();
  return container.localTransform.applyInverse(inParent);
}
