/*
 * Turns a finger's way from where it went down into a direction, and draws the knob to match.
 * Being visible is the same as being held.
 */
import { component } from '@/layer/layout/component';
import type { Point } from '@/mainline/Modelwar/maps/TileMap';
import type * as Faxiang from '../Faxiang.pkg';

const REACH = 45;

/** Appears below the finger, and says where it pulls. */
export class Stick extends component<typeof Faxiang.Stick>('Faxiang', 'Stick') {
  /** At most 1 long. */
  direction: Point = { x: 0, y: 0 };
  #start: Point = { x: 0, y: 0 };

  get isHeld(): boolean {
    return this.visible;
  }

  /** Places are those of the root. */
  hold(point: Point): void {
    const { x, y } = this.parent?.fromRoot(point) ?? point;
    // Kept in the root's coordinates, because `pull` gets its points in those; the stick's own
    // place is the parent's.
    this.#start = point;
    this.setPosition(x - this.width / 2, y - this.height / 2);
    this.visible = true;
    this.pull(point);
  }

  pull(point: Point): void {
    const [x, y] = [point.x - this.#start.x, point.y - this.#start.y];
    // 9 to the right gives 0.2, 90 gives 1. REACH as the least divisor also rules out dividing by
    // zero.
    const share = 1 / Math.max(REACH, Math.hypot(x, y));
    this.direction = { x: x * share, y: y * share };
    const { laidOut } = this.pointImg;
    this.pointImg.setPosition(laidOut.x + REACH * this.direction.x, laidOut.y + REACH * this.direction.y);
  }

  release(): void {
    this.visible = false;
    this.direction = { x: 0, y: 0 };
  }
}
