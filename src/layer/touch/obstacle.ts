import { UIRoot } from '../stage/UIRoot';
import type { UIObject } from '../tree/UIObject';
import { hitTest, pathFrom } from './hitTest';

/** Why a tap on the middle of an object would not reach it, or null when it would. For tests. */
export function obstacleTo(object: UIObject): string | null {
  const path = pathFrom(object);
  if (path.at(-1) !== UIRoot.gInst().view) return `${object} is not on the screen`;
  const hidden = path.find((one) => !one._shown);
  if (hidden) return `${hidden} is hidden`;
  const untouchable = path.find((one) => !one.touchable);
  if (untouchable) return `${untouchable} is not touchable`;
  const disabled = path.find((one) => one._disabled);
  if (disabled) return `${disabled} is disabled`;
  const hit = pathFrom(hitTest(object.toRoot({ x: object.width / 2, y: object.height / 2 })));
  if (hit.includes(object)) return null;
  return hit[0] ? `${hit.reverse().join(' > ')} takes the tap` : `nothing takes a tap there`;
}
