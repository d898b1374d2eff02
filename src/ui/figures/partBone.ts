import type { Bone, BonePicture } from '@/layer/skeleton/SkeletonData';
import parts from './parts.json';

interface PartPlace {
  /** The turning point in the picture, and where that point lies in the figure. */
  readonly pivot: readonly [number, number];
  readonly at: readonly [number, number];
  readonly hand?: readonly [number, number];
}

const PLACES = parts as unknown as Readonly<Record<string, PartPlace>>;

/** Figures are drawn from the top of their hair, and stand on their feet. */
const GROUND = 300;

export function placeOf(part: string): PartPlace | undefined {
  return PLACES[part];
}

export function pictureOf(part: string): BonePicture | undefined {
  const place = PLACES[part];
  return place && { sprite: `beings/${part}`, pivot: place.pivot };
}

/** A bone that shows a part where the part belongs; nothing when there is no such part. */
export function partBone(name: string, part: string, parent: string, more: Partial<Bone> = {}): Bone[] {
  const place = PLACES[part];
  return place ? [{ name, parent, at: fromFeet(place.at), picture: pictureOf(part), ...more }] : [];
}

export function fromFeet([x, y]: readonly [number, number]): [number, number] {
  return [x, y - GROUND];
}
