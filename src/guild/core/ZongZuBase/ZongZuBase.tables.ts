import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    zzlv_217: zzlv_217;
    zzjs_217: zzjs_217;
    zzljjs_217: zzljjs_217;
    zzhy_217: zzhy_217;
    zzhyjl_217: zzhyjl_217;
    guangbo_207: guangbo_207;
  }

  /** Levels of a guild. */
  interface zzlv_217 {
    readonly lv: number;
    /** What it takes to the next one; 0 at the top. */
    readonly exp: number;
    /** How many members it may have. */
    readonly num: number;
    readonly reward: GoodsList;
  }

  /** Kinds of worship: 1 free, 2 paid. */
  interface zzjs_217 {
    readonly id: number;
    /** How often a day. */
    readonly cs: number;
    readonly cost: GoodsList;
    readonly reward: GoodsList;
  }

  /** Boxes that the worships of the whole guild open. */
  interface zzljjs_217 {
    readonly id: number;
    /** After how many. */
    readonly cs: number;
    readonly reward: GoodsList;
  }

  /** Tasks that make a guild active. */
  interface zzhy_217 {
    readonly id: number;
    readonly bt: string;
    readonly tips: string;
    /** The last one is the goal. */
    readonly cs: readonly number[];
    readonly reward: GoodsList;
    /** 1 a weekly, 2 a daily task. */
    readonly dl: number;
    /** The screen where it is done. */
    readonly tz: number;
  }

  /** Rewards for the activity of the whole guild. */
  interface zzhyjl_217 {
    readonly id: number;
    /** From which activity on. */
    readonly zhyz: number;
    readonly reward: GoodsList;
  }

  /** What notices and logs say. */
  interface guangbo_207 {
    readonly id: number;
    /** The converter of each parameter, joined by "_". */
    readonly key: string;
    /** In the chat and in logs. */
    readonly notice2: string;
  }
}

const PEACH = 1001;

/** What each level takes to the next one. */
const EXPERIENCE = [
  500, 1_500, 3_000, 5_000, 8_000, 12_000, 17_000, 22_000, 28_000, 35_000, 42_000, 50_000, 60_000, 72_000,
  86_000, 102_000, 120_000, 140_000, 165_000, 0,
];

export default {
  zzlv_217: EXPERIENCE.map((exp, index) => {
    const lv = index + 1;
    return {
      lv,
      exp,
      num: 20 + Math.round((5 * lv) / 3),
      reward: [
        [JADE, 0, 50 * lv],
        [STONES, 0, 10_000 * lv],
        [1, PEACH, 2 * lv],
      ],
    };
  }),
  xitong_204: [
    { ID: UIConstEnum.zongzu_main, name: '宗族', ios: 1 },
    { ID: UIConstEnum.zongzu_member, name: '宗族信息', ios: 1 },
  ],
  xbq_117: [
    { id: UIConstEnum.zongzu_tuteng, name: '图腾' },
    { id: UIConstEnum.zongzu_huoyue, name: '活跃' },
    { id: UIConstEnum.zongzu_main, name: '大厅' },
    { id: UIConstEnum.zongzu_member, name: '成员' },
    { id: UIConstEnum.zongzu_shenhe, name: '审核' },
    { id: UIConstEnum.zongzu_log, name: '日志' },
  ],
  shuoming_603: [
    {
      id: 1201,
      neirong: '开宗立派，招揽四方道友，共祭天地、同猎妖王。\n宗族越兴旺，族人所得越丰厚。',
    },
  ],
  guangbo_207: [
    { id: 3001, notice2: '{0}开宗立派，号为{1}' },
    { id: 3002, notice2: '{0}加入了宗族' },
    { id: 3003, notice2: '{0}离开了宗族' },
    { id: 3004, notice2: '{0}被{1}请离了宗族' },
    { id: 3005, key: '0_0_zongzuJob', notice2: '{0}任命{1}为{2}' },
    { id: 3006, notice2: '{0}将族长之位传给了{1}' },
    { id: 3007, notice2: '宗族更名为{0}' },
  ],
  xtcs_206: [
    // The recharge that founding a guild takes, and its price.
    { id: Constant.RechargeToFound, num: 0 },
    { id: Constant.PriceToFound, other: [[JADE, 0, 500]] },
    // The emblems to choose from.
    { id: Constant.Emblems, other: [[1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12]] },
    // The price of a new name.
    { id: Constant.PriceOfName, other: [[JADE, 0, 300]] },
    // Seconds between two calls for members.
    { id: Constant.SecondsToRecruit, num: 300 },
  ],
  ztm_007: [
    { id: 30001, wz: '宗族人数已满' },
    { id: 30002, wz: '请先转让族长之位' },
    { id: 30003, wz: '权限不足' },
    { id: 30004, wz: '名字中有不能使用的字符' },
    { id: 30005, wz: '宗族已解散' },
  ],
} satisfies TableRows;
