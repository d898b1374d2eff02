import { eachPeriod } from '@/tables/eachPeriod';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { PERIODS, POOLS } from '../chaosPets';
import { FLAME } from '../items';
import { AID_A_STAGE, STAGES } from './aid';

declare module '@/tables/Tables' {
  interface Tables {
    hdbuff_258: hdbuff_258;
    hdslmb_258: hdslmb_258;
    hdslph_258: hdslph_258;
  }

  /** How the period's pet helps its owner: the period × 100000 + the pet's chaos stage. */
  interface hdbuff_258 {
    readonly id: number;
    readonly qs: number;
    /** The step that is shown. */
    readonly hyjs: number;
    readonly miaoshu: string;
  }

  /** The milestones of the trial. */
  interface hdslmb_258 {
    readonly ID: number;
    readonly qs: number;
    /** The damage that it takes. */
    readonly shz: number;
    readonly reward: GoodsList;
    /** Who waits there. */
    readonly npc: number;
  }

  /** What the places in the trial bring. */
  interface hdslph_258 {
    readonly ID: number;
    readonly qs: number;
    /** From the first place to the last. */
    readonly pm: readonly number[];
    readonly reward: GoodsList;
  }
}

const MILESTONES: readonly (readonly [damage: number, ...GoodsList])[] = [
  [5_000, [JADE, 0, 50]],
  [50_000, [1, 1145, 5]],
  [500_000, [1, FLAME, 5]],
  [5_000_000, [1, 1124, 10]],
  [50_000_000, [1, FLAME, 10]],
];

const PLACES = [
  [1, 1, 2000],
  [2, 2, 1600],
  [3, 3, 1200],
  [4, 10, 800],
  [11, 50, 400],
  [51, 100, 200],
] as const;

export default {
  hdbuff_258: POOLS.flatMap(([{ name }], index) =>
    STAGES.map((hyjs) => ({
      id: 100_000 * (index + 1) + hyjs,
      qs: index + 1,
      hyjs,
      miaoshu: `${name}${hyjs}阶：试炼凶兽防御降低${AID_A_STAGE * hyjs}%`,
    })),
  ),
  hdslmb_258: eachPeriod(PERIODS, MILESTONES, ([shz, ...reward], { id: ID, qs }) => ({
    ID,
    qs,
    shz,
    reward,
    npc: qs,
  })),
  hdslph_258: eachPeriod(PERIODS, PLACES, ([first, last, jade], { id: ID, qs }) => ({
    ID,
    qs,
    pm: [first, last],
    reward: [
      [JADE, 0, jade],
      [1, FLAME, jade / 100],
      [STONES, 0, 100 * jade],
    ],
  })),
} satisfies TableRows;
