/*
 * Defines the daily privilege, the product that pays for it and its place in the menu.
 */
import type { GoodsList } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    mrtq_616: mrtq_616;
  }

  /** The daily privilege. */
  interface mrtq_616 {
    readonly id: number;
    readonly reward: GoodsList;
    /** What it does, line by line, with "@" between them. */
    readonly ms: string;
    /**
     * The id of the product in chongzhi_602 that the buy button offers.
     */
    readonly czsp: number;
  }
}

/**
 * Used in both rows below, so that the privilege and its product cannot drift apart.
 */
const PRODUCT = 61601;
const { recharge_main, meiri_tequan } = UIConstEnum;

/**
 * The view looks the privilege up by the id 1001. Its text holds one "@" and so becomes two lines.
 */
export default {
  mrtq_616: [
    {
      id: 1001,
      reward: [
        [4, 0, 680],
        [1, 3200020, 5],
        [1, 1124, 10],
        [1, 1102, 2],
      ],
      ms: '孵化积分可召唤异兽@一次购买，永久有效',
      czsp: PRODUCT,
    },
  ],
  chongzhi_602: [product(PRODUCT, 68, '每日特权')],
  xitong_204: [
    { ID: meiri_tequan, name: '特权', icon: 'daily-privilege', paixu: 4, ios: 1 },
    { ID: recharge_main, main_icon: [meiri_tequan] },
  ],
} satisfies TableRows;
