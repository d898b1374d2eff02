import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface xitong_204 {
    /** Its picture among the ways to get something. */
    readonly icon?: string;
  }
}

export default {} satisfies TableRows;
