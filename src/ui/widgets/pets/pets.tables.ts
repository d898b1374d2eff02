import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    ysstar_209: ysstar_209;
    yshysj_209: yshysj_209;
  }

  /** Stars of pets. */
  interface ysstar_209 {
    readonly ID: number;
    /** The quality that they give. */
    readonly color: number;
  }

  /** Stages of chaos pets. */
  interface yshysj_209 {
    readonly ID: number;
    /** How the badge looks, and the number on it. */
    readonly pz: number;
    readonly hy: number;
  }
}

export default {} satisfies TableRows;
