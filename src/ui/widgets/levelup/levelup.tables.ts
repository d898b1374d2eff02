import type { TableRows } from '@/tables/Tables';
import type { Triple } from '../common/itemLists';

declare module '@/tables/Tables' {
  interface Tables {
    jiaose_101: jiaose_101;
    gnyg_100: gnyg_100;
  }

  /** Levels of the role. */
  interface jiaose_101 {
    readonly id: number;
    /** What reaching it brings. */
    readonly jl: readonly Triple[];
  }

  /** Features to look forward to. */
  interface gnyg_100 {
    readonly id: number;
    /** The level that opens it. */
    readonly kqdj: number;
    /** Its picture. */
    readonly tbmc: string;
  }

  interface shezhi_210 {
    /** Its bonuses. */
    readonly attr: readonly (readonly [attribute: number, value: number])[];
  }
}

export default {
  jiaose_101: [
    {
      id: 30,
      jl: [
        [4, 0, 100],
        [5, 0, 5000],
        [3, 0, 1200],
      ],
    },
  ],
  gnyg_100: [{ id: 1, kqdj: 35, tbmc: 'tower' }],
} satisfies TableRows;
