/*
 * Supplies the tournament's rows for the game's tables: prizes by place, the contents of a red
 * packet, the betting coin, tab names, rules, error texts and constants. Two tables are its own
 * and are declared here; the others are shared, and only rows are added to them. The prizes are
 * calculated from the position of a band or the number of won bets, so moving an entry changes its
 * amounts.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { BattleType, item_type, MAIN_TYPE } from '@/core/enums/ComConst';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

/**
 * Merges the two tables into the shared Tables interface, by which their rows below are typed.
 */
declare module '@/tables/Tables' {
  interface Tables {
    fsb_112: fsb_112;
    szjc_113: szjc_113;
  }

  /** What the places of the investiture tournament bring. */
  interface fsb_112 {
    readonly id: number;
    /**
     * The first place of a band, and zgpm the last, both included: 5 and 8 cover four places.
     */
    readonly zdpm: number;
    readonly zgpm: number;
    readonly jl: GoodsList;
  }

  /** What lies in its red packets. */
  interface szjc_113 {
    readonly id: number;
    readonly hb: GoodsList;
  }
}

/**
 * MERIT is a kind of goods and stands first in an entry, like JADE; the other three are item ids
 * and need ITEM before them.
 */
const [MERIT, EGG, PEACH, CHARM] = [7, 1122, 1118, 1102];
const ROUNDS_OF_A_BATTLE = 15;

/**
 * The bands join without a gap and cover places 1 to 64, as many as are admitted. Their order sets
 * both the row's id and its prizes.
 */
const BANDS = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 4],
  [5, 8],
  [9, 16],
  [17, 32],
  [33, 64],
] as const;

const {
  fengshenbang,
  fengshenbang_bisai,
  fengshenbang_saicheng,
  fengshenbang_jingcai,
  fengshenbang_zhanshi,
} = UIConstEnum;

/**
 * The prizes in fsb_112 fall evenly with the index. The last band, index 7, gets 900 - 700 = 200
 * JADE, 400 - 315 = 85 MERIT, 20,000 STONES and 4 PEACH; a tenth band would bring MERIT to -5. EGG
 * goes to the first four only, from 4 down to 1. In xtcs_206 the rows for 1, 3, 5 and 7 won bets
 * get the ids 202021 to 202024, and seven of them bring 140 JADE.
 */
export default {
  fsb_112: BANDS.map(([zdpm, zgpm], index) => ({
    id: index + 1,
    zdpm,
    zgpm,
    jl: [
      [JADE, 0, 900 - 100 * index],
      [MERIT, 0, 400 - 45 * index],
      [STONES, 0, 90_000 - 10_000 * index],
      [ITEM, PEACH, 18 - 2 * index],
      ...(index < 4 ? [[ITEM, EGG, 4 - index] as const] : []),
    ],
  })),
  szjc_113: [
    {
      id: 1,
      hb: [
        [JADE, 0, 50],
        [STONES, 0, 20_000],
        [ITEM, PEACH, 3],
        [ITEM, CHARM, 1],
      ],
    },
  ],
  zdlx_008: [{ ID: BattleType.fengshenbang, huihe: ROUNDS_OF_A_BATTLE, scene: 'palace' }],
  daoju_201: [
    {
      id: AttrNameConst.jingcaibi,
      name: '竞猜币',
      icon: AttrNameConst.jingcaibi,
      quality: 3,
      leixing: item_type.cost,
      miaoshu: '封神榜开赛后，可用来竞猜每轮的胜者。',
    },
  ],
  xbq_117: [
    { id: fengshenbang_bisai, name: '我的比赛' },
    { id: fengshenbang_saicheng, name: '赛程' },
    { id: fengshenbang_jingcai, name: '竞猜' },
    { id: fengshenbang_zhanshi, name: '展示' },
  ],
  shuoming_603: [
    {
      id: 2101,
      neirong: [
        '[b]封神榜[/b]',
        '1. 开赛日21:00开始，万妖斗法前64名自动参赛，无需报名。',
        '2. 选手分为八个小组，各组三轮淘汰，胜出者晋级八强。',
        '3. 八强之后依次进行四强赛、季军赛与冠军赛。',
        '4. 每轮分为准备、布阵、竞猜与战斗四个阶段，布阵阶段可调整阵容。',
        '5. 比赛自动进行，奖励按最终名次通过邮件发放。',
      ].join('\n'),
    },
    {
      id: 2102,
      neirong: [
        '[b]竞猜[/b]',
        '1. 开赛当天8:00至21:00，可竞猜本届冠、亚、季、殿四个名次，每个名次一次。',
        '2. 每轮的竞猜阶段，可用竞猜币支持一场比赛的一方，猜中后返还奖励。',
        '3. 累计猜中的次数越多，赛后邮件中的奖励越丰厚。',
        '4. 每轮有一个红包，开奖前参与即可获得其中一份。',
      ].join('\n'),
    },
  ],
  ztm_007: [
    { id: 31107, wz: '每个名次只能竞猜一次，且不能重复选择同一人' },
    { id: 31108, wz: '封神榜已开赛，竞猜已截止' },
    { id: 31115, wz: '当前不能竞猜' },
    { id: 31116, wz: '每场只能支持一方' },
    { id: 31123, wz: '红包已开奖' },
  ],
  xtcs_206: [
    // Seconds between two messages in the chat.
    { id: 200_101, num: 10 },
    // The places in the score arena that admit, in a zone and between zones.
    { id: 202_003, num: 64 },
    { id: 202_017, num: 64 },
    // How long a red packet waits for those who join it.
    { id: Constant.PacketSeconds, num: 180 },
    // The coins of a bet's unit, and what it wins.
    { id: Constant.BetUnit, num: 100 },
    { id: Constant.BetPrize, num: 190 },
    // What so many bets that were won bring.
    ...[1, 3, 5, 7].map((num, index) => ({
      id: 202_021 + index,
      num,
      other: [
        [JADE, 0, 20 * num],
        [STONES, 0, 5000 * num],
        [ITEM, PEACH, num],
      ],
    })),
    {
      id: 202_031,
      other: [
        [JADE, 0, 100],
        [MERIT, 0, 50],
        [STONES, 0, 20_000],
        [ITEM, PEACH, 2],
      ],
    },
  ],
  xitong_204: [
    {
      ID: fengshenbang,
      icon: String(fengshenbang),
      or: 1,
      weizhi: MAIN_TYPE.LEFTUP_BOTTOM_0,
      paixu: 12,
    },
  ],
} satisfies TableRows;
