import { type GoodsList, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    yqs_220: yqs_220;
    yqlx_220: yqlx_220;
  }

  /** What the bowl yields, by the role's level. */
  interface yqs_220 {
    readonly id: number;
    /** The first and the last level. */
    readonly level: readonly number[];
    readonly reward1: GoodsList;
    readonly reward2: GoodsList;
    readonly reward3: GoodsList;
  }

  /** What each kind of claim costs; the first one is free. */
  interface yqlx_220 {
    readonly id: number;
    readonly cost: GoodsList;
  }
}

const LEVELS_A_BAND = 20;
const BANDS = 50;

const stones = (count: number): GoodsList => [[STONES, 0, count]];

export default {
  yqs_220: Array.from({ length: BANDS }, (_, band) => {
    const yields = 1800 * (band + 2);
    return {
      id: band + 1,
      level: [band * LEVELS_A_BAND + 1, (band + 1) * LEVELS_A_BAND],
      reward1: stones(yields),
      reward2: stones(2 * yields),
      reward3: stones(5 * yields),
    };
  }),
  yqlx_220: [
    { id: 1, cost: [] },
    { id: 2, cost: [[4, 0, 20]] },
    { id: 3, cost: [[4, 0, 50]] },
  ],
} satisfies TableRows;
