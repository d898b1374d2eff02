import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    chuangjue_229: chuangjue_229;
  }

  /** Appearances for new roles. */
  interface chuangjue_229 {
    readonly id: number;
    /** The picture of the head. */
    readonly tx: number;
    /** The figure, and where it stands. */
    readonly lg: number;
    readonly pyxy: readonly [x: number, y: number];
  }
}

const portraits = [1010204, 2010204, 3010204, 4010204];

export default {
  chuangjue_229: portraits.map((lg, index) => ({ id: index + 1, tx: lg, lg, pyxy: [360, 836] })),
  yshx_209: portraits.map((ID) => ({ ID, hx: 0 })),
} satisfies TableRows;
