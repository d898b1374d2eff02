import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    W_118: W_118;
  }

  interface chongzhi_602 {
    readonly name: string;
  }

  /** What mini-games may notify their players of. */
  interface W_118 {
    readonly ID: number;
    /** The template, as the platform knows it. */
    readonly id: string;
  }
}

export default {
  W_118: [
    { ID: 1, id: 'idle-reward-a' },
    { ID: 2, id: 'idle-reward-b' },
  ],
} satisfies TableRows;
