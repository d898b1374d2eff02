import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    jiaose_101: jiaose_101;
    gnyg_100: gnyg_100;
  }

  /** Levels of the role. */
  interface jiaose_101 {
    readonly id: number;
    /** The experience that fills it. */
    readonly exp: number;
    /** What reaching it brings. */
    readonly jl: GoodsList;
  }

  /** What the next levels open. The ids follow the levels. */
  interface gnyg_100 {
    readonly id: number;
    /** The level that opens it. */
    readonly kqdj: number;
    readonly name: string;
    /** Its picture. */
    readonly tbmc: string;
  }

  interface shezhi_210 {
    /** Its bonuses. */
    readonly attr: readonly (readonly [attribute: number, value: number])[];
  }
}

const LEVELS = 200;
/** From then on victories alone no longer fill a level: it takes idling, and the last ones take weeks. */
const EASY_LEVELS = 12;

const experienceOf = (level: number) => 50 + 50 * level + 18 * Math.max(0, level - EASY_LEVELS) ** 2;

export default {
  jiaose_101: Array.from({ length: LEVELS }, (_, index) => ({
    id: index + 1,
    exp: experienceOf(index + 1),
    jl: [[4, 0, 10 + 10 * Math.floor(index / 10)] as const, [5, 0, 200 * (index + 1)] as const],
  })),
} satisfies TableRows;
