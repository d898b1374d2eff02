import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LAST_DAY_OF_FIVE_DRAWS } from './activity/constants';
import type { CityArea } from './enums/ComConst';
import type { OpenCondition } from './unlock/openConditions';

declare module '@/tables/Tables' {
  interface Tables {
    xitong_204: xitong_204;
    xtcs_206: xtcs_206;
    ztm_007: ztm_007;
    sx_005: sx_005;
    daoju_201: daoju_201;
    equip_208: equip_208;
    zbpztz_208: zbpztz_208;
    chongzhi_602: chongzhi_602;
    huodong_209: huodong_209;
    zhuxian_601: zhuxian_601;
    ysjcdj_110: ysjcdj_110;
  }

  /** Systems, by their ids in `UIConstEnum`. */
  interface xitong_204 {
    readonly ID: number;
    /** What opens it. */
    readonly open: readonly OpenCondition[];
    /** What shows it. */
    readonly xianshi: readonly OpenCondition[];
    /** The only platforms that have it, unless empty. */
    readonly platform_open: readonly string[];
    /** 0 hides it while a build is under review. */
    readonly ios: number;
    /** The systems that are tabs under its button. */
    readonly main_icon: readonly number[];
    /** 0 for a system that stays; others follow the server's announcements. */
    readonly or: number;
    /** Where its button stands in the main city; 0 for none. */
    readonly weizhi: 0 | CityArea;
    /** Above 0: its button opens this system alone. */
    readonly duli: number;
  }

  /** Constants. */
  interface xtcs_206 {
    readonly id: number;
    readonly num: number;
    readonly other: readonly (readonly number[])[];
  }

  /** What the server's status codes say. */
  interface ztm_007 {
    readonly id: number;
    readonly wz: string;
  }

  /** Attributes. */
  interface sx_005 {
    readonly id: number;
    readonly name: string;
    /** 2 for a percentage. */
    readonly type: number;
  }

  /** Items. */
  interface daoju_201 {
    readonly id: number;
    readonly name: string;
    readonly quality: number;
  }

  /** Equipment. */
  interface equip_208 {
    readonly id: number;
    /** Its quality. */
    readonly color: number;
    /** The slot in which it is worn. */
    readonly bw: number;
    /** Its power. */
    readonly zl: number;
    /** Its row in `zbpztz_208`. */
    readonly tz: number;
  }

  /** Tiers of equipment. */
  interface zbpztz_208 {
    readonly id: number;
    /** The corner mark. */
    readonly biaoshi: number;
  }

  /** Products for money. */
  interface chongzhi_602 {
    readonly id: number;
    /** In yuan. */
    readonly price: number;
    /** The VIP experience that it brings. */
    readonly vip: GoodsList;
    /** 0 for what the recharge screen sells. */
    readonly type: number;
  }

  /** Activities that the server announces. */
  interface huodong_209 {
    readonly id: number;
    /** Its system. */
    readonly type: number;
    /** The system under whose button it stands. */
    readonly main_icon: number;
    /** The picture of that button. */
    readonly main_icon2: string;
    /** Its tab there: picture, title, and lower numbers first. */
    readonly icon?: string;
    readonly name?: string;
    readonly paixu?: number;
    /** Above 0: its button opens this activity alone. */
    readonly duli: number;
  }

  /** Stages of the main line: chapter × 1000 + stage. */
  interface zhuxian_601 {
    readonly id: number;
    readonly chapter: number;
  }

  /** Spirits. */
  interface ysjcdj_110 {
    readonly id: number;
    readonly ysmc: string;
  }
}

export default {
  xitong_204: [
    {
      ID: UIConstEnum.main_city,
      open: [],
      xianshi: '',
      platform_open: [],
      ios: 1,
      main_icon: [],
      or: 0,
      weizhi: 0,
      duli: 0,
    },
    {
      ID: UIConstEnum.transfer_enter,
      main_icon: [UIConstEnum.transfer_login, UIConstEnum.transfer_recharge],
    },
  ],
  xtcs_206: [
    // Up to this stage the game begins with the main line instead of the city.
    { id: 101206, num: 1010, other: [] },
    { id: LAST_DAY_OF_FIVE_DRAWS, num: 7 },
  ],
  ztm_007: [
    { id: 1, wz: '数量不足' },
    { id: 2, wz: '名字不能为空' },
    { id: 3, wz: '名字太长' },
    { id: 4, wz: '名字已被使用' },
    { id: 5, wz: '等级达到{0}级后开启' },
    { id: 6, wz: '该商品暂时无法购买' },
    { id: 7, wz: '操作失败，请稍后再试' },
    { id: 8, wz: '没有可领取奖励' },
    { id: 9, wz: '主力异兽均达到{0}级后才能继续提升' },
    { id: 10, wz: '未加入宗族' },
  ],
  sx_005: [
    { id: 101, name: '生命', type: 1 },
    { id: 102, name: '攻击', type: 1 },
    { id: 103, name: '物防', type: 1 },
    { id: 104, name: '法防', type: 1 },
    { id: 201, name: '生命加成', type: 2 },
    { id: 202, name: '攻击加成', type: 2 },
    { id: 203, name: '物防加成', type: 2 },
    { id: 204, name: '法防加成', type: 2 },
  ],
} satisfies TableRows;
