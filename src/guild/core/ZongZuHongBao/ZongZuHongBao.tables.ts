/*
 * Declares the table of packet kinds and supplies its rows, together with the rows that red
 * packets need in other tables: the item, the scenery, the names of the views, the limits and the
 * texts. The views find these rows by number, so the ids must agree with their constants, such as
 * 304030 for the portrait and 106102 for the store in HongBaoSendView.
 */
import { kindCalled } from '@/pets/YiShou/kinds';
import { portraitOnly } from '@/pets/YiShou/portraitOnly';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

/**
 * Adds to the existing Tables interface by declaration merging, so the rows below are checked
 * against it.
 */
declare module '@/tables/Tables' {
  interface Tables {
    zzhb_217: zzhb_217;
  }

  /** Kinds of red packets. */
  interface zzhb_217 {
    readonly id: number;
    /** Its wish. */
    readonly tips: string;
    /** The first one is shared out. */
    readonly reward: GoodsList;
    /** Among so many. */
    readonly num: number;
  }
}

/** Of an item that every player can have. */
const FROM_BAG = 4001;

/**
 * The reward is the whole sum and num the number of shares: kind 1003 splits 300 between two
 * players, which lets a test use a packet up quickly. Kind 4001 belongs to the item of the bag.
 */
export default {
  zzhb_217: [
    { id: 1001, tips: '花好月圆，见者有份', reward: [[JADE, 0, 1888]], num: 10 },
    { id: 1002, tips: '宗族兴旺，岁岁平安', reward: [[JADE, 0, 888]], num: 8 },
    { id: 1003, tips: '道友同乐', reward: [[JADE, 0, 300]], num: 2 },
    { id: FROM_BAG, tips: '恭喜发财，大吉大利', reward: [[JADE, 0, 666]], num: 6 },
  ],
  daoju_201: [
    {
      id: 3_700_001,
      name: '宗族红包',
      icon: 3_700_001,
      quality: 6,
      leixing: 2,
      leixing2: 0,
      miaoshu: '发给同宗道友的红包，手快有，手慢无。',
      fangshi: 1,
      tiaozhuan: UIConstEnum.zongzu_hongbao,
    },
  ],
  h_124: [{ id: UIConstEnum.zongzu_hongbao, bjt: 'zongzuBg', lhid: kindCalled('pixiu') }],
  yishou_209: [portraitOnly(304030, 'jiuwei')],
  xitong_204: [
    { ID: UIConstEnum.zongzu_hongbao, name: '宗族红包', ios: 1 },
    { ID: UIConstEnum.zongzu_hongbao_rec, name: '抢红包', ios: 1 },
    { ID: UIConstEnum.zongzu_hongbao_send, name: '发红包', ios: 1 },
  ],
  xbq_117: [
    { id: UIConstEnum.zongzu_hongbao_rec, name: '抢红包' },
    { id: UIConstEnum.zongzu_hongbao_send, name: '发红包' },
  ],
  xtcs_206: [
    // Packets that a player can grab a day, and that he can store.
    { id: Constant.GrabsADay, num: 10 },
    { id: 106102, num: 20 },
  ],
  ztm_007: [{ id: 30131, wz: '红包已被抢完' }],
  shuoming_603: [
    { id: 1203, neirong: '这里存放着你可以发给宗族的红包。\n发出后，同宗道友人人可抢一份，先到先得。' },
    { id: 1204, neirong: '每位族人每个红包只能抢一份，每日可抢的次数有限。\n红包里的数额随机，全凭手气。' },
  ],
} satisfies TableRows;
