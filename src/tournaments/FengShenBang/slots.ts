import type { Pair } from '@/layer/layout';
import { mirrored, type Slot, slot } from '../Bracket/Slot';

const [FAR, INNER] = [152, 288];
const [UPPER, LOWER] = [524, 888];

const half = [
  ...[436, 612].map((y) => slot([80, y], [FAR, y], [FAR, UPPER], [224, UPPER])),
  ...[800, 976].map((y) => slot([80, y], [FAR, y], [FAR, LOWER], [224, LOWER])),
];
const semiFinals = [
  slot([224, UPPER], [INNER, UPPER], [INNER, 716]),
  slot([224, LOWER], [INNER, LOWER], [INNER, 802]),
];
const final = [slot([INNER, 716], [360, 716], [360, 600])];

/** Both sides of the four first matches, of the two next ones and of the last one. */
export const SLOTS: readonly Slot[] = [half, semiFinals, final].flatMap((left) => [
  ...left,
  ...mirrored(left),
]);
export const WINNER: Pair = [360, 472];

const third = [slot([264, 1048], [360, 1048], [360, 970])];

/** The match for the third place. */
export const THIRD_SLOTS: readonly Slot[] = [...third, ...mirrored(third)];
export const THIRD: Pair = [360, 884];

/** Where each match is seen again; the last one decides the third place. */
export const REPLAYS: readonly Pair[] = [
  [FAR, UPPER],
  [FAR, LOWER],
  [720 - FAR, UPPER],
  [720 - FAR, LOWER],
  [INNER, 634],
  [720 - INNER, 634],
  [360, 716],
  [360, 1048],
];
