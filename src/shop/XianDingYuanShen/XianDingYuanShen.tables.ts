/*
 * Declares the task table and fills it with goals for drawing spirits and one task for a payment.
 * The other rows announce the activity, name its system and choose the page's scenery. The
 * activity has an id of its own and carries the system's id as its type.
 */
import { DRAW_ITEM } from '@/draws/YuanShengChoujiang/wishedSpirits';
import { kindCalled } from '@/pets/YiShou/kinds';
import { TaskKind } from '@/player/Task/TaskKind';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SPIRIT_ACTIVITY } from './spiritActivity';

declare module '@/tables/Tables' {
  interface Tables {
    xdys_248: xdys_248;
  }

  /** Tasks of the limited spirit. */
  interface xdys_248 {
    readonly ID: number;
    /**
     * The text without its count, which the row on the page adds.
     */
    readonly ms: string;
    /** The goal comes first; 0 for what is done once. */
    readonly cs: readonly number[];
    readonly reward: GoodsList;
    /**
     * What is counted towards the goal: draws or payments.
     */
    readonly rwlx: TaskKind;
  }
}

const { XianDingYuanShen, kaifu_qingdian } = UIConstEnum;
const NAME = '限定元神';
const CRYSTAL = 110_915;

/**
 * Each entry is a goal and then its rewards. The position makes the task's ID: these six become 1
 * to 6 and the payment task 7, so an entry put in between renumbers those after it, while progress
 * is looked up by ID.
 */
const DRAWS: readonly (readonly [goal: number, ...GoodsList])[] = [
  [10, [1, DRAW_ITEM, 1], [JADE, 0, 50]],
  [30, [1, DRAW_ITEM, 2], [JADE, 0, 100]],
  [40, [1, DRAW_ITEM, 3], [JADE, 0, 150]],
  [50, [1, DRAW_ITEM, 5], [1, CRYSTAL, 3]],
  [60, [1, DRAW_ITEM, 8], [1, CRYSTAL, 5]],
  [75, [1, DRAW_ITEM, 10], [1, CRYSTAL, 10]],
];

export default {
  xdys_248: [
    ...DRAWS.map(([goal, ...reward], index) => ({
      ID: index + 1,
      ms: `元神召唤${goal}次`,
      cs: [goal],
      reward,
      rwlx: TaskKind.DrawSpirit,
    })),
    {
      ID: DRAWS.length + 1,
      ms: '购得任意礼包',
      cs: [0],
      reward: [[1, DRAW_ITEM, 3]],
      rwlx: TaskKind.Payment,
    },
  ],
  huodong_209: [
    {
      id: SPIRIT_ACTIVITY,
      type: XianDingYuanShen,
      main_icon: kaifu_qingdian,
      name: NAME,
      icon: 'limited-spirit',
      paixu: 5,
      opday: [[1, 7]],
    },
  ],
  xitong_204: [{ ID: XianDingYuanShen, name: NAME, or: 1, ios: 1 }],
  h_124: [{ id: XianDingYuanShen, bjt: 'yuanshenchoujiangBg', lhid: kindCalled('jiuwei') }],
} satisfies TableRows;
