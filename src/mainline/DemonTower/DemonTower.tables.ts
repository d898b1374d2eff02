import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    jcytzl_213: jcytzl_213;
  }

  /** The tower's pass: a row a step. */
  interface jcytzl_213 {
    readonly id: number;
    /** The level of the pass that it belongs to. */
    readonly qs: number;
    /** The floor that unlocks it. */
    readonly tongguan: number;
    /** The first is given without the paid track. */
    readonly mianfei: GoodsList;
    readonly fufei: GoodsList;
  }
}

export default {} satisfies TableRows;
