import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface skill_001 {
    /** Its picture. */
    readonly ID: number;
  }
}

export default {
  xtcs_206: [
    // The portrait and the frame of players who have none.
    { id: 100003, num: 2001 },
    { id: 100002, num: 3001 },
  ],
} satisfies TableRows;
