/*
 * Supplies the rows for both gifts: constants, the voucher as an item, the portrait and the two
 * entries. Views and zone code look up the same `Constant` ids, so what is shown and what is
 * awarded come from one place.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { item_type, MAIN_TYPE } from '@/core/enums/ComConst';
import { portraitOnly } from '@/pets/YiShou/portraitOnly';
import { JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { PORTRAIT } from './portrait';

const { ShanCeFanLi_QuDao, HaoPingYouLi_QuDao } = UIConstEnum;
/**
 * Serves as the voucher's item id, its icon and the number behind `Constant.Voucher`, which have
 * to agree.
 */
const { daijinquan1: VOUCHER } = AttrNameConst;

/**
 * The rows 213000 and 214002 carry bare numbers that the views repeat as their own constants, so
 * both sides must change together. A pair such as `[7, 150]` means a factor of 1.5 from the
 * seventh day.
 */
export default {
  xtcs_206: [
    // Days logged in, and how many hundredths of the vouchers come back.
    {
      id: 213000,
      other: [
        [1, 50],
        [2, 70],
        [3, 100],
        [5, 120],
        [7, 150],
        [10, 180],
        [14, 200],
      ],
    },
    { id: Constant.Voucher, num: VOUCHER },
    {
      id: Constant.ReviewGift,
      other: [
        [JADE, 0, 200],
        [1, 1001, 20],
        [1, 1120, 5],
        [1, 1124, 5],
      ],
    },
    // Seconds that a visit takes.
    { id: 214002, num: 15 },
  ],
  daoju_201: [
    {
      id: VOUCHER,
      name: '代金券',
      icon: VOUCHER,
      quality: 5,
      leixing: item_type.cost,
      miaoshu: '购买礼包时抵扣同等数额的花费。',
    },
  ],
  yishou_209: [portraitOnly(PORTRAIT, 'pixiu')],
  xitong_204: [
    {
      ID: ShanCeFanLi_QuDao,
      name: '充值返利',
      icon: 'rebate',
      or: 1,
      weizhi: MAIN_TYPE.MIDDLE,
      paixu: 12,
      ios: 1,
    },
    {
      ID: HaoPingYouLi_QuDao,
      name: '好评有礼',
      icon: 'review',
      or: 1,
      weizhi: MAIN_TYPE.LEFTUP_TYPE,
      paixu: 13,
      ios: 1,
    },
  ],
} satisfies TableRows;
