/*
 * Moves an object along with one finger and tells it so through drag events. The finger's first
 * point fixes the area that the constructor works out and the grip that `begin` takes; `move`
 * keeps the finger within that area and adds the grip. `begin` must come before the first `move`,
 * since the grip is zero until then.
 */
import type { PointData } from 'pixi.js';
import { UIEvent } from '../events/UIEvent';
import type { UIObject } from '../tree/UIObject';
import type { Gesture } from './Gesture';

/** An object that follows a finger. */
export class Drag implements Gesture {
  /** From the finger to the object's place, in units of its parent. */
  #grip: PointData = { x: 0, y: 0 };
  readonly #area: FingerArea | null;

  constructor(
    readonly owner: UIObject,
    private at: PointData,
    private readonly touchId: number,
  ) {
    this.#area = fingerArea(owner, at);
  }

  begin(): void {
    // Raised before the grip is taken, so a handler that moves the object doesn't make it jump.
    this.#raise(UIEvent.DRAG_START);
    const { x, y } = this.#inParent();
    this.#grip = { x: this.owner.x - x, y: this.owner.y - y };
  }

  move(to: PointData): void {
    this.at = this.#area ? kept(to, this.#area) : to;
    const { x, y } = this.#inParent();
    this.owner.setPosition(x + this.#grip.x, y + this.#grip.y);
    this.#raise(UIEvent.DRAG_MOVE);
  }

  end(liftedAt: number | null): void {
    this.#raise(UIEvent.DRAG_END, liftedAt === null);
  }

  #inParent(): PointData {
    return this.owner.parent?.fromRoot(this.at) ?? this.at;
  }

  #raise(type: string, cancelled = false): void {
    const { owner, at } = this;
    if (owner.disposed) return;
    const event = new UIEvent(type, owner, owner.node, at.x, at.y, this.touchId);
    event.cancelled = cancelled;
    owner._receive(event);
  }
}

interface FingerArea {
  readonly start: PointData;
  readonly end: PointData;
}

/** Where the finger may be while the object that it holds stays within its bounds. */
function fingerArea(object: UIObject, finger: PointData): FingerArea | null {
  const bounds = object.dragBounds;
  if (!bounds) return null;
  const start = object.toRoot({ x: 0, y: 0 });
  const end = object.toRoot({ x: object.width, y: object.height });
  // Held at 160, an object from 150 to 250 within bounds 0 to 400 lets the finger go from 10 to
  // 310.
  return {
    start: { x: bounds.left + finger.x - start.x, y: bounds.top + finger.y - start.y },
    end: { x: bounds.right + finger.x - end.x, y: bounds.bottom + finger.y - end.y },
  };
}

/**
 * When an object is larger than its bounds, `end` lies before `start`, and `start` wins.
 */
function kept({ x, y }: PointData, { start, end }: FingerArea): PointData {
  return { x: Math.max(start.x, Math.min(end.x, x)), y: Math.max(start.y, Math.min(end.y, y)) };
}
