import type { LaidOut, UIObject } from '../tree/UIObject';
import type { Ease } from '../tween/easing';

/** How an object differs from what the layout has made of it. */
export interface Pose {
  x?: number;
  y?: number;
  scale?: number;
  rotation?: number;
  alpha?: number;
}

/** One move of an object: what isn't told of its end is as the layout has it. */
export interface Motion {
  readonly wait?: number;
  readonly seconds: number;
  readonly from?: Pose;
  readonly to?: Pose;
  readonly ease?: Ease;
}

const REST: Required<Pose> = { x: 0, y: 0, scale: 1, rotation: 0, alpha: 1 };

const PROPERTIES: { [K in keyof Pose]-?: (laidOut: LaidOut, value: number) => Partial<LaidOut> } = {
  x: (laidOut, by) => ({ x: laidOut.x + by }),
  y: (laidOut, by) => ({ y: laidOut.y + by }),
  scale: (laidOut, factor) => ({ scaleX: laidOut.scaleX * factor, scaleY: laidOut.scaleY * factor }),
  rotation: (laidOut, by) => ({ rotation: laidOut.rotation + by }),
  alpha: (laidOut, factor) => ({ alpha: laidOut.alpha * factor }),
};

/** The object's own values in a pose, as far as the pose tells them. */
export function inPose(object: UIObject, pose: Pose = {}): Partial<LaidOut> {
  const keys = Object.keys(pose) as (keyof Pose)[];
  return Object.assign({}, ...keys.map((key) => PROPERTIES[key](object.laidOut, pose[key] ?? REST[key])));
}

/** Where a move ends. */
export function endOf(object: UIObject, { from = {}, to = {} }: Motion): Partial<LaidOut> {
  const rest = Object.fromEntries(Object.keys(from).map((key) => [key, REST[key as keyof Pose]]));
  return inPose(object, { ...rest, ...to });
}
