/*
 * Builds the table rows for the weekly and monthly packs from two short lists. A pack gets its id
 * from its place in its list, and a paid one also gets a product whose id derives from the pack
 * id, which keeps the two linked. The other rows give the screen its menu entry, its scenery and
 * the portrait of a pet.
 */
import { kindCalled } from '@/pets/YiShou/kinds';
import { portraitOnly } from '@/pets/YiShou/portraitOnly';
import { RINGS } from '@/social/XianYuan/items';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { PackTerm } from './PackTerm';

declare module '@/tables/Tables' {
  interface Tables {
    xglb_232: xglb_232;
  }

  /** Packs that can be had so many times a week or a month. */
  interface xglb_232 {
    readonly id: number;
    readonly lx: PackTerm;
    readonly name: string;
    /**
     * How many times the pack can be had within its week or month.
     */
    readonly xgcs: number;
    /** The product that is paid with money, or 0. */
    readonly czsp: number;
    readonly reward: GoodsList;
    /** The bond rings in it: who has one is not shown the pack. */
    readonly item: readonly number[];
  }
}

const { MeiZhouMeiYueXianGou, recharge_main } = UIConstEnum;
/**
 * Added to a pack id to make its product id, so pack 102 is sold as product 23302.
 */
const FIRST_PRODUCT = 23_200;

/**
 * A price of 0 makes the pack free, and all that follows the price is its reward.
 */
type Pack = readonly [name: string, limit: number, price: number, ...GoodsList];

/**
 * The ids follow from the places in the list, so a pack put in the middle would shift the ids of
 * those after it, and their products as well.
 */
const WEEKLY: readonly Pack[] = [
  ['每周福利', 1, 0, [JADE, 0, 100], [1, 1001, 20], [STONES, 0, 30_000]],
  ['灵草礼包', 3, 6, [JADE, 0, 60], [1, 1120, 5], [1, 1202, 20]],
  ['寻兽礼包', 3, 30, [JADE, 0, 300], [1, 1124, 10], [1, 1115, 5]],
  ['炼器礼包', 2, 68, [JADE, 0, 680], [1, 1145, 15], [1, 1171, 30]],
  ['仙缘礼包', 2, 128, [JADE, 0, 1280], [1, 270_102, 1], [1, 1118, 20]],
];

const MONTHLY: readonly Pack[] = [
  ['每月福利', 1, 0, [JADE, 0, 300], [1, 1124, 5], [STONES, 0, 100_000]],
  ['月华礼包', 3, 30, [JADE, 0, 300], [1, 1125, 20], [1, 1122, 3]],
  ['星河礼包', 2, 98, [JADE, 0, 980], [1, 1119, 20], [1, 1102, 5]],
  ['瑞兽礼包', 2, 198, [JADE, 0, 1980], [1, 1124, 40], [1, 1301, 2]],
  ['乾坤礼包', 1, 328, [JADE, 0, 3280], [1, 1145, 60], [1, 1301, 5]],
];

/**
 * Weekly ids count from 101 and monthly ones from 201, so the weekly list has room for 100 packs
 * before the two would meet.
 */
const PACKS = [
  ...WEEKLY.map((pack, index) => ({ pack, id: 101 + index, lx: PackTerm.Week })),
  ...MONTHLY.map((pack, index) => ({ pack, id: 201 + index, lx: PackTerm.Month })),
];

export default {
  xglb_232: PACKS.map(({ pack: [name, xgcs, price, ...reward], id, lx }) => {
    // Takes those ids from the reward that RINGS holds too; a pack without a ring gets an empty
    // list.
    const item = reward.map(([, thing]) => thing).filter((thing) => RINGS.includes(thing));
    // A price of 0 passes through as czsp 0, which is how the client tells a free pack from a paid
    // one.
    return { id, lx, name, xgcs, czsp: price && FIRST_PRODUCT + id, reward, item };
  }),
  chongzhi_602: PACKS.flatMap(({ pack: [name, , price], id }) =>
    price ? product(FIRST_PRODUCT + id, price, name) : [],
  ),
  xitong_204: [
    { ID: MeiZhouMeiYueXianGou, name: '每周每月限购', icon: 'limited-packs', paixu: 6, ios: 1 },
    { ID: recharge_main, main_icon: [MeiZhouMeiYueXianGou] },
  ],
  h_124: [{ id: MeiZhouMeiYueXianGou, bjt: 'limitedPacksBg', lhid: kindCalled('dangkang') }],
  yishou_209: [portraitOnly(103_020, 'yutu')],
} satisfies TableRows;
