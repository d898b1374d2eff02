/*
 * Supplies the rows behind the jade page: its products, its name and icon, and its background.
 */
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface chongzhi_602 {
    /** The jade that is bought, and what comes with it when it is not the first time. */
    readonly gold: number;
    readonly gift: number;
  }
}

const { recharge, recharge_main } = UIConstEnum;

/**
 * Price, jade and later gift. The place gives the product's id, from 1 on, and the view's order
 * picks its picture, so inserting a heap renumbers all that follow.
 */
const HEAPS = [
  [6, 60, 3],
  [30, 300, 15],
  [68, 680, 50],
  [128, 1280, 128],
  [328, 3280, 480],
  [648, 6480, 1000],
] as const;

export default {
  chongzhi_602: HEAPS.map(([price, gold, gift], index) => ({
    ...product(index + 1, price, `${gold}仙玉`),
    type: 0,
    gold,
    gift,
  })),
  xitong_204: [
    { ID: recharge, name: '充值', icon: 'recharge', paixu: 1, ios: 1 },
    { ID: recharge_main, main_icon: [recharge] },
  ],
  h_124: [{ id: recharge, bjt: 'shopBg', lhid: 404470 }],
} satisfies TableRows;
