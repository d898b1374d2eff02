import type { Pair } from '@/layer/layout';
import { mirrored, type Slot, slot } from '../Bracket/Slot';

/** The fighters of a round, two to a match. */
export type Round = readonly Slot[];

const [FAR, NEAR, INNER] = [152, 224, 288];
const ROWS = [430, 556, 700, 826];
const [UPPER, LOWER, MIDDLE] = [493, 763, 628];

const both = (half: readonly Slot[]): Round => [...half, ...mirrored(half)];

/** From the last eight of a group to its final. */
export const GROUP_ROUNDS: readonly Round[] = [
  both(
    ROWS.map((y, index) => {
      const end = index < 2 ? UPPER : LOWER;
      return slot([80, y], [FAR, y], [FAR, end], [NEAR, end]);
    }),
  ),
  both([
    slot([NEAR, UPPER], [INNER, UPPER], [INNER, MIDDLE]),
    slot([NEAR, LOWER], [INNER, LOWER], [INNER, MIDDLE]),
  ]),
  both([slot([INNER, MIDDLE], [360, MIDDLE], [360, 520])]),
];

/** The last four, and the final. */
export const FINAL_ROUNDS: readonly Round[] = [
  both([
    slot([112, 530], [INNER - 40, 530], [INNER - 40, MIDDLE]),
    slot([112, 726], [INNER - 40, 726], [INNER - 40, MIDDLE]),
  ]),
  both([slot([INNER - 40, MIDDLE], [360, MIDDLE], [360, 520])]),
];

export const CHAMPION: Pair = [360, 432];
