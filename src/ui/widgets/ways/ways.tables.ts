import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface xitong_204 {
    /** Its picture and its name among the ways to get something. */
    readonly icon?: string;
    readonly name?: string;
  }
}

export default {} satisfies TableRows;
