import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    jhrw_113: jhrw_113;
  }

  interface skill_001 {
    /** Its picture. */
    readonly ID: number;
  }

  /** Ranks on the path of evolution. */
  interface jhrw_113 {
    readonly id: number;
  }
}

const RANKS = 12;

export default {
  jhrw_113: Array.from({ length: RANKS }, (_, index) => ({ id: index + 1 })),
  xtcs_206: [
    // The portrait and the frame of players who have none.
    { id: 100003, num: 2001 },
    { id: 100002, num: 3001 },
  ],
} satisfies TableRows;
