import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { item_type } from '@/core/enums/ComConst';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    xlzcpm_615: xlzcpm_615;
  }

  /** Bands of places, the best first; the first one holds the first place alone. */
  interface xlzcpm_615 {
    /** Also the id of its achievement. */
    readonly key: number;
    readonly low: number;
    readonly up: number;
    /** What it brings at the end of a season, every evening, and once. */
    readonly award: GoodsList;
    readonly d_award: GoodsList;
    readonly cj_award: GoodsList;
  }
}

const FAME = AttrNameConst.sheng_wang;
const TICKET = 1182;
/** The first place of each band; the last one has no end. */
const BANDS = [1, 2, 3, 4, 11, 21, 51];
const LAST_PLACE = 999;

/** Better bands bring more. */
const awardOf = (band: number, share: number): GoodsList => [
  [JADE, 0, share * (160 - 20 * band)],
  [FAME, 0, share * (80 - 10 * band)],
  [STONES, 0, share * (24_000 - 3_000 * band)],
];

export default {
  xlzcpm_615: BANDS.map((low, band) => ({
    key: band + 1,
    low,
    up: (BANDS[band + 1] ?? LAST_PLACE + 1) - 1,
    award: awardOf(band, 7),
    d_award: awardOf(band, 1),
    cj_award: [
      [JADE, 0, 500 - 60 * band],
      [ITEM, TICKET, 10 - band],
    ],
  })),
  xitong_204: [{ ID: UIConstEnum.xiuLuoZhanchang_Main, open: [[1, 1005]] }],
  daoju_201: [
    {
      id: TICKET,
      name: '修罗令',
      icon: TICKET,
      quality: 5,
      leixing: item_type.cost,
      leixing2: 0,
      miaoshu: '修罗战场只认此令，不问来处。',
    },
  ],
  xtcs_206: [
    // A challenge takes one ticket, which costs so much jade; so many can be bought a day.
    { id: Constant.Ticket, other: [[ITEM, TICKET, 1]] },
    { id: Constant.TicketPrice, num: 30 },
    { id: Constant.TicketsADay, num: 5 },
    // What every battle brings.
    {
      id: Constant.Rewards,
      other: [
        [FAME, 0, 10],
        [STONES, 0, 1_500],
      ],
    },
    // After so many battles they can be skipped.
    { id: Constant.FightsToSkip, num: 5 },
    // How long the button for other opponents rests, in seconds; less than 3 would lock it.
    { id: 212309, num: 3 },
    // The titles above the three best.
    { id: 212317, other: [[4001, 4003, 4002]] },
  ],
  ztm_007: [
    { id: 31_743, wz: '该名次已易主' },
    { id: 31_744, wz: '本赛季已结算' },
  ],
  shuoming_603: [
    {
      id: 3101,
      neirong: [
        '[b]修罗战场[/b]',
        '1. 各区修士同榜相争，战胜排名更高者即可[color=#0b6000]互换名次[/color]。',
        '2. 每场挑战消耗一枚修罗令；排名低于自己的对手可以直接扫荡。',
        '3. 每日21:00按排名发放奖励，赛季结束另有厚赏。',
        '4. 防守失利后，可在战报中向对手复仇。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
