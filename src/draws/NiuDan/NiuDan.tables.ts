/*
 * Supplies the rows of the capsule event and adds the types of its two own tables to Tables. Rows
 * find each other by number: a pack's sp and the id of its product both come from productOf with
 * the same index, so the two lists stay in step. Vouchers and charms are defined as items here and
 * named in the cost of a draw.
 */
import { item_type, MAIN_TYPE } from '@/core/enums/ComConst';
import type { GoodsList } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { BALLS, CHARM, PACKS, productOf, VOUCHER } from './capsules';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    xynd_626: xynd_626;
    xynddjq_626: xynddjq_626;
  }

  /** The price of each draw, from the first one on, and the steps of the progress. */
  interface xynd_626 {
    readonly id: number;
    readonly cost: GoodsList;
    /**
     * Compared with the player's progress: at 25, with rewards claimed up to 10, the step 20 can
     * be claimed.
     */
    readonly lc: number;
  }

  /** Packs of vouchers. */
  interface xynddjq_626 {
    readonly id: number;
    readonly sp: number;
  }
}

const { NiuDang_entry, NiuDang_Main, NiuDang_DaiJingQuan } = UIConstEnum;

/** Vouchers for each draw, and what progress has a reward. */
const DRAWS = [
  [6, 10],
  [10, 20],
  [18, 30],
  [30, 50],
  [60, 80],
  [98, 120],
] as const;

/**
 * Feeds both huodong_209 and xitong_204, so a page has the same id as an activity and as a system.
 * The position here becomes paixu in huodong_209.
 */
const PAGES = [
  { id: NiuDang_Main, name: '幸运绣球', icon: 'capsules' },
  { id: NiuDang_DaiJingQuan, name: '代金券', icon: 'vouchers' },
];

/**
 * Ids follow from the position: the third pair, [18, 30], becomes row 1003, which costs 18
 * vouchers and one charm and has its step at 30. A pair put in between would renumber those after
 * it.
 */
export default {
  xynd_626: DRAWS.map(([vouchers, lc], index) => ({
    id: 1001 + index,
    cost: [
      [1, VOUCHER, vouchers],
      [1, CHARM, 1],
    ],
    lc,
  })),
  xynddjq_626: PACKS.map((_, index) => ({ id: index + 1, sp: productOf(index) })),
  chongzhi_602: PACKS.map(({ price, name }, index) => product(productOf(index), price, name)),
  daoju_201: [
    {
      id: VOUCHER,
      name: '绣球代金券',
      icon: VOUCHER,
      quality: 5,
      leixing: item_type.cost,
      miaoshu: '抽绣球所用，也可抵扣礼包的花费。',
    },
    {
      id: CHARM,
      name: '绣球令',
      icon: CHARM,
      quality: 4,
      leixing: item_type.cost,
      miaoshu: '抽绣球所用。活动期间每日可得，累计抽取也有赠送。',
    },
  ],
  guangbo_207: [{ id: 5301, notice: '恭喜[color=#0b6000]{0}[/color]抽到{1}倍返利' }],
  xtcs_206: [
    { id: Constant.Balls, other: BALLS },
    { id: 215_304, other: [[VOUCHER], [CHARM]] },
  ],
  huodong_209: PAGES.map(({ id, name, icon }, index) => ({
    id,
    type: id,
    main_icon: NiuDang_entry,
    name,
    icon,
    paixu: index,
  })),
  xitong_204: [
    ...PAGES.map(({ id, name }) => ({ ID: id, name, or: 1, ios: 1 })),
    {
      ID: NiuDang_entry,
      name: '幸运绣球',
      icon: 'capsules',
      or: 1,
      ios: 1,
      weizhi: MAIN_TYPE.LEFTUP_BOTTOM_0,
      paixu: 13,
    },
  ],
  shuoming_603: [
    {
      id: 4301,
      neirong: [
        '[b]幸运绣球[/b]',
        '1. 每次抽取消耗一枚[color=#0b6000]绣球令[/color]与若干绣球代金券，抽得越多，所需代金券越多。',
        '2. 抽到的绣球决定返利的倍数，代金券按倍数返还。',
        '3. 活动期间每日赠送3枚绣球令；累计抽取达到进度时，可再领取绣球令。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
