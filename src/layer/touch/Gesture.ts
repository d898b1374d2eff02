import type { PointData } from 'pixi.js';
import type { UIObject } from '../tree/UIObject';

/** What follows a finger that has moved: a drag, or something that scrolls. All points are the root's. */
export interface Gesture {
  readonly owner: UIObject;
  begin?(): void;
  move(to: PointData): void;
  end(cancelled: boolean): void;
}
