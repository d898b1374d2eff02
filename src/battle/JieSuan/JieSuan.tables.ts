import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    sbjs_123: sbjs_123;
  }

  /** What is offered after a defeat. */
  interface sbjs_123 {
    /** The system that it leads to. */
    readonly id: number;
    /** The first one that is still to be had is shown. */
    readonly wyid: number;
    /** The product of the first recharge. */
    readonly czid: number;
    /** Its picture. */
    readonly zybh: number;
  }
}

const { first_charge, daily_deals, teQuan, theme_purchase, MeiZhouMeiYueXianGou } = UIConstEnum;

export default {
  sbjs_123: [
    { id: first_charge, wyid: 1, czid: 111, zybh: 1 },
    { id: daily_deals, wyid: 2, zybh: 2 },
    { id: teQuan, wyid: 3, zybh: 1 },
    { id: theme_purchase, wyid: 4, zybh: 2 },
    { id: MeiZhouMeiYueXianGou, wyid: 5, zybh: 2 },
  ],
  xitong_204: [
    { ID: UIConstEnum.yishou, name: '异兽', ios: 1 },
    { ID: UIConstEnum.Equip, name: '装备', ios: 1 },
    { ID: UIConstEnum.jinhua, name: '进化', ios: 1 },
    { ID: UIConstEnum.fabao, name: '法宝', ios: 1 },
    { ID: first_charge, name: '首充豪礼', ios: 1 },
  ],
  // For battles against beasts.
  ztm_007: [{ id: 23_884, wz: '今日挑战次数已用完' }],
  // The ways to become stronger.
  xtcs_206: [
    {
      id: 101110,
      other: [
        [
          UIConstEnum.yishou,
          UIConstEnum.Equip,
          UIConstEnum.jinhua,
          UIConstEnum.fabao,
          UIConstEnum.zongzu_main,
        ],
      ],
    },
  ],
} satisfies TableRows;
