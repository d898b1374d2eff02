import { Random } from '@/layer/Random';

export interface Taken {
  readonly x: number;
  readonly width: number;
}

const TRIES = 20;
/** Of the width. */
const GAP = 0.2;

/** Somewhere across the room, away from what has been taken, if that is found soon. */
export function freePlace(width: number, room: number, taken: readonly Taken[]): number {
  const isFree = (x: number) =>
    taken.every((other) => Math.abs(x - other.x) >= (width + other.width) / 2 + GAP * width);
  const anywhere = () => Random.gInst().next() * (room - width);
  for (let tries = 0; tries < TRIES; tries++) {
    const x = anywhere();
    if (isFree(x)) return x;
  }
  return anywhere();
}
