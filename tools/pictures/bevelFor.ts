import type { Edges } from '@/layer/pictures/pictureIndex';

interface Bevel {
  /** Its filter in `art/bevel.svg`. */
  readonly filter: string;
  /** The largest icon that it suits. */
  readonly upTo: number;
  /** Room for outline and shadow. */
  readonly margin: Edges;
}

const SMALL: Bevel = { filter: 's', upTo: 56, margin: [4, 4, 4, 6] };
const MEDIUM: Bevel = { filter: 'm', upTo: 200, margin: [6, 6, 6, 10] };
const LARGE: Bevel = { filter: 'l', upTo: Number.POSITIVE_INFINITY, margin: [16, 16, 16, 32] };

export function bevelFor(size: number): Bevel {
  return [SMALL, MEDIUM].find(({ upTo }) => size <= upTo) ?? LARGE;
}
