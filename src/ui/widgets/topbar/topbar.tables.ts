import type { TableRows } from '@/tables/Tables';

type Pairs = readonly (readonly [number, number])[];

declare module '@/tables/Tables' {
  interface Tables {
    fslx_214: fslx_214;
    fuhua_211: fuhua_211;
  }

  /** Kinds of shops. */
  interface fslx_214 {
    readonly id: number;
    /** What is paid with there. */
    readonly hb: Pairs;
  }

  /** Kinds of summons. */
  interface fuhua_211 {
    readonly id: number;
    /** What one costs: currencies, or type, id and count of items. */
    readonly dan_huobi: Pairs;
    readonly dan_daoju: readonly (readonly [type: number, id: number, count: number])[];
  }
}

export default {} satisfies TableRows;
