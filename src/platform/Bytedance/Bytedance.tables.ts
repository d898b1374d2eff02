import type { TableRows } from '@/tables/Tables';

export default {
  xtcs_206: [
    // For coming from the sidebar, for adding the shortcut, for logging in by it.
    {
      id: 215101,
      other: [
        [4, 0, 100],
        [5, 0, 20_000],
      ],
    },
    { id: 215102, other: [[4, 0, 50]] },
    { id: 215103, other: [[5, 0, 50_000]] },
  ],
} satisfies TableRows;
