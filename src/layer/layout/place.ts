/*
 * Places children by position, edges or middle, first when they are made and again when the
 * parent's size changes. Both ways lead through the same two steps: stretch between facing edges,
 * then set the corner, which depends on the resulting size. What the layout decides is also
 * written to `laidOut`, apart from where the child is at the moment.
 */
import { UIEvent } from '../events/UIEvent';
import type { UIComponent } from '../tree/UIComponent';
import { UIGroup } from '../tree/UIGroup';
import type { UIObject } from '../tree/UIObject';
import type { LayoutSpec, Place } from './layout';

/** Gives a new child its first place, size and look. */
export function place(child: UIObject, spec: Place, parent: UIComponent): void {
  if (spec.size) child.setSize(...spec.size);
  if (spec.pivot) child.setPivot(...spec.pivot, spec.anchor);
  // An axis without an edge or middle keeps this position; on the others the next step replaces
  // it.
  if (spec.at) child.setPosition(...spec.at);
  layOnEdge(child, spec, parent);
  // Only the corner is set again, since stretching would change the size from within its own
  // event. In a parent 400 wide, a child 10 from the right that grows from 50 to 80 moves from 340
  // to 310.
  if (movesWhenItGrows(spec)) child.on(UIEvent.SIZE_CHANGED, () => keepAtEdge(child, spec, parent));
  if (spec.scale !== undefined) {
    const [x, y] = typeof spec.scale === 'number' ? [spec.scale, spec.scale] : spec.scale;
    child.setScale(x, y);
  }
  if (spec.rotation) child.rotation = spec.rotation;
  if (spec.alpha !== undefined) child.alpha = spec.alpha;
  if (spec.sortingOrder) child.sortingOrder = spec.sortingOrder;
  if (spec.hidden) child.visible = false;
  if (spec.untouchable) child.touchable = false;
  if (spec.greyed) child.greyed = true;
}

/** Texts and pictures change their size as they change: what hangs on the far edge or the middle stays there. */
function movesWhenItGrows({ right, bottom, centerX, centerY }: Place): boolean {
  return [right, bottom, centerX, centerY].some((distance) => distance !== undefined);
}

/** After a change of the parent's size: what hangs on an edge keeps its distance. */
export function layOnEdges(parent: UIComponent, spec: LayoutSpec): void {
  // Counted from the designed height, not from the last one, so repeated changes don't add up.
  const growth = parent.height - spec.size[1];
  for (const [name, part] of Object.entries(spec.children)) {
    const child = parent.getChild(name);
    // Comes before the edges, which read `_sunk`.
    if (child && part.sinks) sink(child, part.sinks * growth);
    if (child) layOnEdge(child, part, parent);
  }
  // Groups are fitted once their members lie in their new places.
  for (const child of parent.children) if (child instanceof UIGroup) child._fit();
}

/**
 * Moves by the difference from the last sinking, so an offset given by a page or by code survives.
 * With `sinks` 0.5, a growth of 100 moves the child by 50, and a return to the designed height by
 * -50.
 */
function sink(child: UIObject, sunk: number): void {
  const by = sunk - child._sunk;
  child._sunk = sunk;
  child.laidOut = { ...child.laidOut, y: child.laidOut.y + by };
  // The members of a group go down by themselves.
  if (!(child instanceof UIGroup)) child.y += by;
}

/** Gives a child the room between two facing edges. */
export function stretch(child: UIObject, spec: Place, parent: UIComponent): void {
  const { left = spec.fill, right = spec.fill, bottom = spec.fill } = spec;
  const top = topOf(spec, parent);
  const width = stretched(left, right, parent.width);
  const height = stretched(top, bottom, parent.height);
  child.setSize(width ?? child.width, height ?? child.height);
  child.laidOut = { ...child.laidOut, ...(width !== null && { width }), ...(height !== null && { height }) };
}

function layOnEdge(child: UIObject, spec: Place, parent: UIComponent): void {
  stretch(child, spec, parent);
  keepAtEdge(child, spec, parent);
}

/** Unless the page that is shown says where the child lies. */
export function keepAtEdge(child: UIObject, spec: Place, parent: UIComponent): void {
  // The page's place stands until a page without one is shown; then the edge has to be measured
  // anew.
  if (child._placedByPage) return;
  const { left = spec.fill, right = spec.fill, bottom = spec.fill } = spec;
  const { centerX, centerY } = spec;
  const top = topOf(spec, parent);
  // A bottom edge already goes down with the parent's height, so sinking as well would count the
  // growth twice.
  const sunk = bottom === undefined ? child._sunk : 0;
  const x = along(left, right, centerX, parent.width, child.width);
  const y = along(top === undefined ? top : top + sunk, bottom, centerY, parent.height, child.height);
  child._corner = { x: x ?? child._corner.x, y: y ?? child._corner.y };
  // Read back after the corner is set, because with `anchor` x and y are those of the pivot.
  child.laidOut = {
    ...child.laidOut,
    ...(x !== null && { x: child.x }),
    ...(y !== null && { y: child.y }),
  };
}

function topOf({ top, fill }: Place, parent: UIComponent): number | undefined {
  // A `top` of its own wins over `fill`. With `fill` 0 and `_above` 40 the child starts at -40.
  return top ?? (fill === undefined ? undefined : fill - parent._above);
}

function stretched(start: number | undefined, end: number | undefined, room: number): number | null {
  return start === undefined || end === undefined ? null : room - start - end;
}

function along(
  start: number | undefined,
  end: number | undefined,
  center: number | undefined,
  room: number,
  length: number,
): number | null {
  // The near edge wins over the far one, and both over the middle. Null leaves the axis as it is.
  if (start !== undefined) return start;
  if (end !== undefined) return room - end - length;
  return center === undefined ? null : (room - length) / 2 + center;
}
