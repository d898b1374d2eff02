/*
 * Holds the stock of the shops as plain data: for each shop id a list of goods with price,
 * currency, limit and label. Nothing runs here but the building of the table when the module
 * loads. The last shop's list is completed from RINGS, where each ring costs three times the one
 * before: index 0 gives 188 jade, index 1 gives 564 and index 2 gives 1,692.
 */
import { RINGS } from '@/social/XianYuan/items';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Limit } from './Limit';

export interface Good {
  readonly item: number;
  /**
   * Pieces handed over in one purchase. The price is for all of them together: num 5 at 12,000
   * means 12,000 for the five, not for each.
   */
  readonly num?: number;
  readonly price: number;
  /** Else in the shop's own currency. */
  readonly paysJade?: true;
  /**
   * The period and the number of purchases in it, not of pieces: [Day, 3] with num 5 allows 15
   * pieces a day. The zone's automatic buying runs only while a limit has something left, so it
   * passes over goods without one.
   */
  readonly limit?: readonly [Limit, number];
  /**
   * ShopItem uses a mark directly as the page of its select controller and takes page 1 for
   * discounts. The marks here therefore start at 2, and no good in the table has both.
   */
  readonly mark?: number;
  /**
   * Percent of the full price, for the label: 50 reads 5折. The zone charges a row's cost without
   * looking at its discount.
   */
  readonly discount?: number;
}

/**
 * Day and Today read the same on a good, and the zone counts both by the day. The shop screen,
 * however, has a reset time for Day and none for Today. Life never starts over.
 */
const { Day, Week, Month, Life, Today } = Limit;
const SOUGHT = 2;
const NEW = 3;
/**
 * Shops and screens share one set of ids, so the same number opens the screen on a shop and sets
 * its red dot. A new shop needs its id there before it can have goods here.
 */
const shop = UIConstEnum;

/**
 * The const assertion keeps the type at true, which paysJade demands; a plain object would widen
 * it to boolean and no longer fit Good.
 */
const jade = { paysJade: true } as const;

/** What each shop sells, in its order. */
export const GOODS: Readonly<Record<number, readonly Good[]>> = {
  [shop.shop_meiri]: [
    { item: 1101, price: 60, ...jade, limit: [Today, 1], discount: 50 },
    { item: 1001, num: 5, price: 12_000, limit: [Day, 3], mark: SOUGHT },
    { item: 1003, num: 10, price: 5_000, limit: [Day, 5] },
    { item: 3100040, num: 20, price: 8_000, limit: [Day, 5] },
    { item: 1301, price: 120, ...jade, limit: [Day, 2], discount: 80 },
    { item: 1123, num: 10, price: 3_000, limit: [Day, 10] },
    { item: 1102, price: 980, ...jade, limit: [Life, 1], mark: NEW },
    { item: 1120, price: 1_500 },
    { item: 1121, num: 2, price: 2_000 },
    { item: 3_700_001, price: 666, ...jade, limit: [Day, 1] },
  ],
  [shop.shop_honghuang]: [
    { item: 1301, price: 150, ...jade, limit: [Day, 1], discount: 85 },
    { item: 1307, price: 300, ...jade, limit: [Day, 1], mark: SOUGHT },
    { item: 272_234, price: 80_000, limit: [Day, 1] },
    { item: 1119, num: 5, price: 30_000, limit: [Day, 2] },
    { item: 1118, num: 3, price: 25_000, limit: [Day, 2] },
    { item: 1201, num: 20, price: 20_000, limit: [Day, 2] },
    { item: 1202, num: 10, price: 25_000, limit: [Day, 2] },
    { item: 3100140, num: 10, price: 60, ...jade, limit: [Day, 2], discount: 50 },
    { item: 3100150, num: 10, price: 15_000, limit: [Day, 2] },
    { item: 3100160, num: 10, price: 15_000, limit: [Day, 2] },
    { item: 1122, price: 12_800, ...jade, limit: [Day, 1] },
    { item: 1010, num: 5, price: 200, ...jade, limit: [Day, 1], mark: NEW },
  ],
  [shop.shop_yuanshen]: [
    { item: 110_030, price: 800, limit: [Month, 1], mark: SOUGHT },
    { item: 1111, price: 300, limit: [Week, 2] },
    { item: 110_906, price: 1_280, ...jade, limit: [Month, 1], discount: 90 },
    { item: 110_913, num: 5, price: 60, limit: [Week, 5] },
    { item: 110_914, num: 5, price: 60, limit: [Week, 10] },
    { item: 110_916, num: 2, price: 120, limit: [Week, 3] },
    { item: 110_920, price: 200, limit: [Week, 5] },
    { item: 1119, num: 5, price: 40 },
  ],
  [shop.shop_bingjie]: [
    { item: 1211, num: 10, price: 500, limit: [Day, 1], mark: SOUGHT },
    { item: 1214, num: 10, price: 500, limit: [Day, 1], mark: SOUGHT },
    { item: 1213, num: 10, price: 300, limit: [Day, 1] },
    { item: 1215, num: 10, price: 300, limit: [Day, 1] },
    { item: 1217, num: 10, price: 300, limit: [Day, 1] },
    { item: 1212, num: 10, price: 200, limit: [Day, 2] },
    { item: 1216, num: 10, price: 200, limit: [Day, 2] },
    { item: 1141, num: 5, price: 160, ...jade, limit: [Day, 1], discount: 70 },
    { item: 1201, num: 20, price: 60, limit: [Day, 3] },
    { item: 1202, num: 10, price: 80, limit: [Day, 3] },
  ],
  [shop.shop_fabao]: [
    { item: 250102, num: 5, price: 400, limit: [Week, 2], mark: SOUGHT },
    { item: 250107, num: 5, price: 400, limit: [Week, 2] },
    { item: 250108, num: 5, price: 400, limit: [Week, 2] },
    { item: 250103, num: 5, price: 250, limit: [Week, 3] },
    { item: 250106, num: 5, price: 250, limit: [Week, 3] },
    { item: 250104, num: 5, price: 150, limit: [Week, 5] },
    { item: 250100, num: 10, price: 300, ...jade, limit: [Week, 2], discount: 75 },
    { item: 3100140, num: 5, price: 30 },
  ],
  [shop.shop_faxiang]: [
    { item: 1143, num: 5, price: 500, limit: [Month, 4], mark: SOUGHT },
    { item: 1119, num: 10, price: 100, limit: [Week, 5] },
    { item: 272_234, price: 680, ...jade, limit: [Month, 2], discount: 80 },
    { item: 1118, num: 2, price: 40 },
  ],
  [shop.shop_yishou]: [
    { item: 1304, price: 200, limit: [Week, 2] },
    { item: 1303, price: 200, limit: [Week, 2] },
    { item: 1305, price: 200, limit: [Week, 2] },
    { item: 1306, price: 200, limit: [Week, 2] },
    { item: 1307, price: 480, ...jade, limit: [Week, 1], discount: 90 },
    { item: 1010, num: 5, price: 150, limit: [Week, 4] },
    { item: 1301, price: 60 },
  ],
  [shop.shop_battle]: [
    { item: 21_161, price: 500, limit: [Week, 1], mark: SOUGHT },
    { item: 11_162, price: 300, limit: [Week, 2] },
    { item: 1163, price: 100, limit: [Week, 5] },
    { item: 1164, price: 100, limit: [Week, 5] },
    { item: 1165, price: 100, limit: [Week, 5] },
    { item: 217_101, num: 20, price: 80, limit: [Week, 10] },
    { item: 217_102, num: 5, price: 120, limit: [Week, 5] },
    { item: 217_103, price: 150, limit: [Week, 5] },
    { item: 1001, num: 10, price: 60 },
    { item: 3100040, num: 50, price: 40 },
  ],
  [shop.shop_xiuluozhanchang]: [
    { item: 1145, price: 400, limit: [Week, 2], mark: SOUGHT },
    { item: 1144, num: 5, price: 120, limit: [Week, 4] },
    { item: 3100150, num: 10, price: 50 },
    { item: 3100160, num: 10, price: 50 },
  ],
  [shop.shop_dianfengduijue]: [
    { item: 1114, price: 2_000, limit: [Life, 1], mark: NEW },
    { item: 1113, price: 1_200, limit: [Life, 1] },
    { item: 110_030, price: 900, limit: [Month, 1] },
    { item: 1004, price: 60 },
  ],
  [shop.shop_zhuxian]: [
    { item: 1002, num: 5, price: 500, limit: [Week, 2], mark: SOUGHT },
    { item: 1142, num: 5, price: 300, limit: [Week, 3] },
    { item: 3100040, num: 50, price: 40 },
    { item: 1120, price: 20 },
  ],
  [shop.shop_battle_sanhuang]: [
    { item: 110_906, price: 3_000, limit: [Month, 1], mark: SOUGHT },
    { item: 272_234, price: 400, limit: [Month, 4] },
    { item: 1122, price: 300, limit: [Month, 4] },
    { item: 1118, price: 20 },
  ],
  [shop.shop_wendingsanjie]: [
    { item: 1112, price: 1_500, limit: [Life, 1], mark: NEW },
    { item: 1214, num: 10, price: 800, limit: [Life, 5], mark: SOUGHT },
    { item: 1307, price: 300, limit: [Life, 20] },
    { item: 1123, num: 10, price: 20 },
    ...RINGS.map((item, index) => ({ item, price: 188 * 3 ** index, ...jade })),
  ],
};
