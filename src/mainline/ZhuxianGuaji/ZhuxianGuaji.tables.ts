import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    jcyt_213: jcyt_213;
  }

  /** Floors of the demon tower, from 1 on. */
  interface jcyt_213 {
    readonly id: number;
  }
}

export default {
  xtcs_206: [
    // Who has cleared this stage may leave a battle that runs.
    { id: 101209, num: 1010 },
  ],
} satisfies TableRows;
