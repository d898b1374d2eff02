import { MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    zqzy_611: zqzy_611;
  }

  /** What the camp battle brings, by how far one comes. */
  interface zqzy_611 {
    readonly id: number;
    readonly name: string;
    readonly jl: GoodsList;
  }
}

const [CARD, FRUIT] = [1102, 1118];
const PHRASES = 2703;

const TIERS = ['霸主', '亚军', '四强', '八强', '十六强', '海选', '参与'];

export default {
  zqzy_611: TIERS.map((name, index) => ({
    id: index + 1,
    name,
    jl: [
      [JADE, 0, 700 - 100 * index],
      [STONES, 0, 70_000 - 10_000 * index],
      [ITEM, FRUIT, 14 - 2 * index],
      ...(index < 4 ? [[ITEM, CARD, 4 - index] as const] : []),
    ],
  })),
  shuoming_603: [
    {
      id: 2702,
      neirong: [
        '[b]阵营战[/b]',
        '1. 报名后按最强阵容分配至四大阵营之一。',
        '2. 预选赛中自动与同阵营玩家交战，积分最高的八人晋级淘汰赛。',
        '3. 淘汰赛每轮开战前，可为一名选手押注，猜中与否均有奖励。',
        '4. 各阵营的冠军成为该阵营的霸主。',
      ].join('\n'),
    },
    { id: PHRASES, neirong: '这一场要见真章了、好一手先发制人、我押左边、我押右边、速战速决、别眨眼' },
  ],
  ztm_007: [
    { id: 31_651, wz: '报名已结束' },
    { id: 31_659, wz: '当前阶段下注已结束' },
  ],
  xtcs_206: [
    // The price of a bet, and what it brings when it is won and when it is lost.
    { id: Constant.BetPrice, other: [[JADE, 0, 50]] },
    { id: Constant.BetWon, other: [[JADE, 0, 100]] },
    { id: Constant.BetLost, other: [[STONES, 0, 5000]] },
    // The beast of each camp: its size in hundredths, and how far it stands from its place.
    {
      id: 210_013,
      other: [
        [1, kindCalled('yinglong'), 166, 0, 0],
        [2, kindCalled('taowu'), 150, -24, 0],
        [3, kindCalled('zhuyan'), 166, 0, 0],
        [4, kindCalled('zhulong'), 156, 8, 0],
      ],
    },
    {
      id: 210_014,
      other: [
        [JADE, 0, 100],
        [STONES, 0, 20_000],
        [ITEM, FRUIT, 5],
      ],
    },
    // How many seconds spectators are silent, and how long they talk.
    { id: 210_017, other: [[4, 4]] },
    { id: Constant.Phrases, num: PHRASES },
  ],
  xitong_204: [
    { ID: UIConstEnum.campBattle, icon: 'camps', or: 1, weizhi: MAIN_TYPE.RIGHTUP_TYPE, paixu: 16 },
  ],
} satisfies TableRows;
