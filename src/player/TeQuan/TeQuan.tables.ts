import type { GoodsList } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    zstq_231: zstq_231;
  }

  /** Privilege cards. */
  interface zstq_231 {
    readonly id: number;
    /** Where it is sold: 1 among the cards, 2 beside the daily privilege. */
    readonly gs: number;
    readonly name: string;
    /** What it does. */
    readonly ms: string;
    /** Who stands on it. */
    readonly pic: string;
    /** The slip on the card, counted from 1, and the tag that tells how long it lasts; 0 for none. */
    readonly bq: number;
    readonly tsbq: number;
    /** What comes with it. */
    readonly jlzs: GoodsList;
    /** The product that brings it; 0 when it is paid with goods. */
    readonly czsp: number;
    readonly cost: GoodsList;
    /** For how many days; 0 for ever. */
    readonly czts: number;
  }
}

const { recharge_main, teQuan } = UIConstEnum;

export default {
  zstq_231: [
    {
      id: 1,
      gs: 1,
      name: '仙途特权',
      ms: '山中长老引路，激活即得厚礼',
      pic: 'elder',
      bq: 1,
      tsbq: 1,
      jlzs: [
        [4, 0, 300],
        [1, 1001, 20],
      ],
      cost: [[4, 0, 1_280]],
    },
    {
      id: 2,
      gs: 2,
      name: '至尊特权',
      ms: '通关主线后自动挑战下一关，挂机时有仙子相随',
      jlzs: [
        [4, 0, 300],
        [1, 1102, 1],
        [1, 1003, 10],
      ],
      czsp: 23102,
      czts: 30,
    },
    {
      id: 3,
      gs: 1,
      name: '破阵特权',
      ms: '鸣锣开道，激活即得利器',
      pic: 'herald',
      bq: 2,
      tsbq: 1,
      jlzs: [
        [1, 1124, 10],
        [1, 3100040, 30],
      ],
      czsp: 23103,
    },
    {
      id: 4,
      gs: 1,
      name: '灵宠特权',
      ms: '灵兽结伴，激活即得灵蛋',
      pic: 'maiden',
      bq: 3,
      tsbq: 2,
      jlzs: [
        [1, 1301, 1],
        [1, 1115, 5],
      ],
      cost: [[1, 1122, 1]],
      czts: 30,
    },
  ],
  chongzhi_602: [product(23102, 30, '至尊特权'), product(23103, 30, '破阵特权')],
  xitong_204: [
    { ID: teQuan, name: '特权卡', icon: 'privileges', paixu: 3, ios: 1 },
    { ID: recharge_main, main_icon: [teQuan] },
  ],
  h_124: [{ id: teQuan, bjt: 'privilegeBg', lhid: 404410 }],
} satisfies TableRows;
