import type { TableRows } from '@/tables/Tables';

declare module '@/tables/Tables' {
  interface daoju_201 {
    /** What it is good for. */
    readonly miaoshu: string;
  }

  interface equip_208 {
    readonly name: string;
  }
}

export default {} satisfies TableRows;
