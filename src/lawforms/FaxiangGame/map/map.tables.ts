import type { TableRows } from '@/tables/Tables';
import { Constant } from '../constants';
import { BIRTH_PLACES, MONSTER_PLACES } from './gameMap';

declare module '@/tables/Tables' {
  interface Tables {
    slsx_618: slsx_618;
    slsc_618: slsc_618;
  }

  /** The levels of the hero on the map. */
  interface slsx_618 {
    readonly id: number;
    /** His looks, each with its model. */
    readonly zj: readonly (readonly [look: number, model: number])[];
    /** How large the model is, in hundredths, and the hero in pixels. */
    readonly mx: number;
    readonly sq: readonly [width: number, height: number];
    /** In hundredths of a pixel a frame. */
    readonly move1: number;
    /** The side of what meets monsters. */
    readonly fw1: number;
    /** The experience for the next level; 0 at the top. */
    readonly jy: number;
  }

  /** The waves, and also the monsters by their levels. */
  interface slsc_618 {
    readonly id: number;
    /** When energy and monsters appear, in milliseconds. */
    readonly lqtime: number;
    readonly yltime: number;
    /** The size of a monster in pixels, and in hundredths of its model. */
    readonly mx: number;
    readonly zj: readonly number[];
  }
}

const EXPERIENCE = [60, 120, 180, 240, 0];
const MODELS = [
  [601_001, 601_004],
  [601_003, 601_005],
  [601_007, 601_002],
  [601_006, 601_008],
  [601_008, 601_002],
];

export default {
  slsx_618: EXPERIENCE.map((jy, index) => ({
    id: index + 1,
    zj: [
      [1, 2_040_801],
      [2, 2_040_802],
    ] as const,
    mx: 80 + 10 * index,
    sq: [140 + 10 * index, 130 + 10 * index] as const,
    move1: 560 + 40 * index,
    fw1: 110 + 10 * index,
    jy,
  })),
  slsc_618: MODELS.map((zj, index) => ({
    id: index + 1,
    lqtime: 1_000 + 5_000 * index,
    yltime: 2_000 + 5_000 * index,
    mx: 90 + 12 * index,
    zj,
  })),
  // The heights of the hero's models.
  model_006: [
    { ID: 2_040_801, mxgd: 113 },
    { ID: 2_040_802, mxgd: 114 },
  ],
  xtcs_206: [
    { id: Constant.MonsterPlaces, num: MONSTER_PLACES },
    { id: Constant.BirthPlaces, num: BIRTH_PLACES },
  ],
} satisfies TableRows;
