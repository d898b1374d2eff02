import type { PointData } from 'pixi.js';
import type { UIObject } from '../tree/UIObject';

/** Where a finger is, in units of the root, and when it came there. */
export interface FingerPoint extends PointData {
  readonly time: number;
}

/** What follows a finger that has moved: a drag, or something that scrolls. */
export interface Gesture {
  readonly owner: UIObject;
  begin?(): void;
  move(to: FingerPoint): void;
  /** When the finger has lifted; null when the system has taken it away. */
  end(liftedAt: number | null): void;
}
