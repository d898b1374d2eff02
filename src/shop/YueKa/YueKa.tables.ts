import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    yueka_233: yueka_233;
  }

  /** Monthly cards. */
  interface yueka_233 {
    readonly id: number;
    /** What a card gives every day, and once when it becomes active. */
    readonly reward: GoodsList;
    readonly ljkl: GoodsList;
    /** The money that activates it. */
    readonly lcje: number;
  }
}

const { recharge_main, yue_ka } = UIConstEnum;

export default {
  yueka_233: [
    { id: 1, reward: [[4, 0, 120]], ljkl: [[1, 1102, 1]], lcje: 30 },
    { id: 2, reward: [[4, 0, 300]], ljkl: [[1, 1301, 10]], lcje: 98 },
  ],
  xitong_204: [
    { ID: yue_ka, name: '月卡', icon: 'month', paixu: 5, ios: 1 },
    { ID: recharge_main, main_icon: [yue_ka] },
  ],
} satisfies TableRows;
