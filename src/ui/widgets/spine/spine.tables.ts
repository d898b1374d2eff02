import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    yshx_209: yshx_209;
  }

  /** Portraits with a variant. */
  interface yshx_209 {
    readonly ID: number;
    /** 1 for a variant. */
    readonly hx: number;
  }
}

export default {} satisfies TableRows;
