import type { GoodsList } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    zstq_231: zstq_231;
  }

  /** Privilege cards. */
  interface zstq_231 {
    readonly id: number;
    /** The product that brings it; 0 when it is paid with goods. */
    readonly czsp: number;
    readonly cost: GoodsList;
    /** For how many days; 0 for ever. */
    readonly czts: number;
  }
}

export default {
  zstq_231: [
    { id: 1, czsp: 0, cost: [[4, 0, 1_280]], czts: 0 },
    { id: 2, czsp: 23102, cost: [], czts: 30 },
  ],
  chongzhi_602: [product(23102, 30)],
} satisfies TableRows;
