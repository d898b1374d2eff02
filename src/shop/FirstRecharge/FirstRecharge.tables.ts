import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    shouc_228: shouc_228;
  }

  /** Rewards: three days of the first tier, then one of each other tier. */
  interface shouc_228 {
    readonly ID: number;
    /** The product of its tier. */
    readonly cz: number;
    readonly reward1: GoodsList;
    /** The pet, or the skin, that is shown. */
    readonly zs1: number;
  }
}

const { first_charge } = UIConstEnum;
const FIRST_PRODUCT = 111;
const [FOX_CARDS, FEATHER, SOUL_FLAME, EGG, LUCKY_BAG, INCENSE, PEACH] = [
  1141, 1201, 1202, 1301, 1101, 1121, 1001,
];

type Tier = readonly [price: number, shown: Beast, ...rewards: GoodsList[]];

/** In the order of their rows; the last one is shown third. */
const TIERS: readonly Tier[] = [
  [
    6,
    'jiuwei',
    [
      [ITEM, FOX_CARDS, 50],
      [JADE, 0, 300],
      [ITEM, INCENSE, 10],
      [ITEM, PEACH, 20],
    ],
    [
      [ITEM, FEATHER, 200],
      [JADE, 0, 200],
      [ITEM, LUCKY_BAG, 2],
      [STONES, 0, 50_000],
    ],
    [
      [ITEM, SOUL_FLAME, 100],
      [ITEM, EGG, 10],
      [ITEM, LUCKY_BAG, 3],
      [STONES, 0, 100_000],
    ],
  ],
  [30, 'fenghuang', giftsOf(10)],
  [68, 'qilin', giftsOf(20)],
  [128, 'kun', giftsOf(40)],
  [98, 'yinglong', giftsOf(30)],
];

function giftsOf(count: number): GoodsList {
  return [
    [ITEM, EGG, count],
    [ITEM, FEATHER, 10 * count],
    [ITEM, SOUL_FLAME, 5 * count],
    [ITEM, LUCKY_BAG, count / 10],
    [JADE, 0, 30 * count],
    [ITEM, PEACH, 2 * count],
    [ITEM, INCENSE, count],
    [STONES, 0, 10_000 * count],
  ];
}

export default {
  shouc_228: TIERS.flatMap(([, shown, ...rewards], tier) =>
    rewards.map((reward1) => ({ cz: FIRST_PRODUCT + tier, reward1, zs1: kindCalled(shown) })),
  ).map((row, index) => ({ ID: index + 1, ...row })),
  chongzhi_602: TIERS.map(([price], tier) => product(FIRST_PRODUCT + tier, price, '首充豪礼')),
  huodong_209: [
    {
      id: first_charge,
      type: first_charge,
      main_icon: first_charge,
      main_icon2: '',
      duli: 1,
      name: '首充豪礼',
    },
  ],
  zdlx_011: [{ id: 10001, luxiang: 12 }],
  ztm_007: [{ id: 21501, wz: '第{0}天可领取' }],
  xtcs_206: [
    // The stages between which a bubble in the city, and after a defeat the offer itself, remind of it.
    { id: 201201, other: [[1003, 3010]] },
    { id: 201202, other: [[1006, 4010]] },
    // The stage after which it shows itself.
    { id: 201203, other: [[1006]] },
    // The pet that comes with it.
    { id: 201206, num: kindCalled('jiuwei') },
  ],
} satisfies TableRows;
