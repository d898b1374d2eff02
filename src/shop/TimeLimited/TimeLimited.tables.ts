import { MAIN_TYPE } from '@/core/enums/ComConst';
import { HOUR } from '@/core/time/duration';
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

declare module '@/tables/Tables' {
  interface Tables {
    B_116: B_116;
  }

  /** Packs that the server offers on its own. */
  interface B_116 {
    readonly gift_id: number;
    /** The product that is paid. */
    readonly recharge_id: number;
    /** What it is worth, in percent of its price. */
    readonly percent: number;
    /** For how many seconds it is offered, and how often it can be bought. */
    readonly time: number;
    readonly limit: number;
    /** Offered at a level (2), or on a day of the server (3). */
    readonly trigger_type: number;
    readonly trigger_type_value: number;
    readonly reward: GoodsList;
    readonly text: string;
    /** 1 calls back who has been away. */
    readonly wake_up: number;
  }
}

const { timeLimited, wakeUpLimited } = UIConstEnum;
const [AT_LEVEL, ON_DAY] = [2, 3];

const RISEN = '恭喜上仙更上一层，我们为您准备了超值礼包，只此一次，助您快速成长！';
const CALLED = '久候上仙，备下厚礼，只待归来！';

type Pack = readonly [trigger: number, value: number, price: number, percent: number, ...GoodsList];

const PACKS: readonly Pack[] = [
  [AT_LEVEL, 10, 6, 1200, [JADE, 0, 120], [1, 1001, 20], [1, 1120, 5]],
  [AT_LEVEL, 20, 30, 1500, [JADE, 0, 480], [1, 1145, 10], [1, 1202, 30]],
  [AT_LEVEL, 30, 68, 1800, [JADE, 0, 1080], [1, 1124, 15], [1, 1102, 2]],
  [ON_DAY, 5, 68, 2400, [JADE, 0, 1280], [1, 1301, 3], [1, 1124, 10]],
  [ON_DAY, 5, 128, 2800, [JADE, 0, 2480], [1, 1301, 5], [1, 1307, 10]],
];

const productOf = (index: number) => 40_001 + index;

export default {
  B_116: PACKS.map(([trigger_type, trigger_type_value, , percent, ...reward], index) => {
    const wake_up = Number(trigger_type === ON_DAY);
    return {
      gift_id: 10_001 + index,
      recharge_id: productOf(index),
      percent,
      time: 10 * HOUR,
      limit: 1,
      trigger_type,
      trigger_type_value,
      reward,
      wake_up,
      text: wake_up ? CALLED : RISEN,
    };
  }),
  chongzhi_602: PACKS.map(([, , price], index) => product(productOf(index), price, '限时礼包')),
  h_124: [
    { id: timeLimited, lhid: kindCalled('pixiu') },
    { id: wakeUpLimited, lhid: kindCalled('baize') },
  ],
  xitong_204: [
    {
      ID: timeLimited,
      name: '限时礼包',
      icon: 'time-limited',
      weizhi: MAIN_TYPE.MIDDLE,
      paixu: 17,
      or: 1,
      ios: 1,
    },
    {
      ID: wakeUpLimited,
      name: '仙尊助力',
      icon: 'wake-up',
      weizhi: MAIN_TYPE.MIDDLE,
      paixu: 18,
      or: 1,
      ios: 1,
    },
  ],
} satisfies TableRows;
