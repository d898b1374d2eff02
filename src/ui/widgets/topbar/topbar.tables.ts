import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface Tables {
    fslx_214: fslx_214;
    fuhua_211: fuhua_211;
  }

  /** Kinds of shops. */
  interface fslx_214 {
    readonly id: number;
    /** What is paid with there. */
    readonly hb: readonly [readonly [number, number]];
  }

  /** Kinds of summons. */
  interface fuhua_211 {
    readonly id: number;
    /** What one costs in a currency, or in items. */
    readonly dan_huobi: GoodsList;
    readonly dan_daoju: GoodsList;
  }
}

export default {} satisfies TableRows;
