import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    xbq_117: xbq_117;
  }

  /** The names of tabs, by system, or by system and tab. */
  interface xbq_117 {
    readonly id: number | string;
    readonly name: string;
  }
}

export default {} satisfies TableRows;
