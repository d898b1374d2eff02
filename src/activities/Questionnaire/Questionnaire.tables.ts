/*
 * Declares the reward table of the questionnaire and supplies its rows, along with those for its
 * activity and its entry.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    dcwj_610: dcwj_610;
  }

  /** What the questionnaire of the customer service brings. */
  interface dcwj_610 {
    readonly id: number;
    /**
     * Each entry reads kind, id, amount: `[1, 1001, 30]` is thirty of item 1001.
     */
    readonly reward: GoodsList;
  }
}

/**
 * One number serves as activity id, type, icon and system id, which ties the rows below together.
 */
const { questionnaire } = UIConstEnum;

export default {
  dcwj_610: [
    {
      id: 1,
      reward: [
        [JADE, 0, 200],
        [1, 1001, 30],
        [1, 1122, 2],
      ],
    },
  ],
  huodong_209: [
    {
      id: questionnaire,
      type: questionnaire,
      main_icon: questionnaire,
      main_icon2: 'questionnaire',
      duli: 1,
      name: '有奖问卷',
    },
  ],
  xitong_204: [{ ID: questionnaire, name: '有奖问卷', or: 1, weizhi: MAIN_TYPE.MIDDLE, paixu: 15, ios: 1 }],
} satisfies TableRows;
