import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { Constant } from './constants';
import { CAVES, PREY } from './prey';

declare module '@/tables/Tables' {
  interface Tables {
    zzdtly_217: zzdtly_217;
    zzlyjd_217: zzlyjd_217;
    zzlyjc_217: zzlyjc_217;
  }

  /** The bosses of the cave hunt. */
  interface zzdtly_217 {
    readonly id: number;
    /** The stage, and its name. */
    readonly jied: number;
    readonly jdm: string;
    readonly ywmz: string;
    /** Its picture. */
    readonly ywtp: string;
    /** What one should know of it. */
    readonly jcwb: string;
  }

  /** What a stage brings each member. */
  interface zzlyjd_217 {
    readonly id: number;
    readonly jd: number;
    readonly reward: GoodsList;
  }

  /** What lies in boxes. */
  interface zzlyjc_217 {
    readonly id: number;
    readonly reward: GoodsList;
  }
}

const PORTRAIT = 2;
const [FEATHER, BAG_OF_STONES, LUCKY_BAG, INCENSE] = [1201, 1115, 1101, 1121];

const BOXES: GoodsList = [
  [JADE, 0, 80],
  [ITEM, FEATHER, 5],
  [STONES, 0, 20_000],
  [ITEM, BAG_OF_STONES, 2],
  [ITEM, INCENSE, 3],
  [JADE, 0, 200],
  [ITEM, LUCKY_BAG, 1],
];

export default {
  zzdtly_217: PREY.map(({ id, stage: jied, cave: jdm, name: ywmz, beast, habit: jcwb }) => {
    return { id, jied, jdm, ywmz, ywtp: `yw_${beast}`, jcwb };
  }),
  // What beasts show above the field when they fight alone, here and in other trials.
  shezhi_210: PREY.map(({ beast }) => ({
    ID: kindCalled(beast),
    resource: [PORTRAIT, `yw_${beast}`] as const,
  })),
  zzlyjd_217: CAVES.map((_, depth) => ({
    id: depth + 1,
    jd: depth + 1,
    reward: [
      [JADE, 0, 50 * (depth + 2)],
      [ITEM, FEATHER, 10 * (depth + 1)],
      [ITEM, BAG_OF_STONES, depth + 1],
      ...(depth % 2 ? [[ITEM, LUCKY_BAG, 1] as const] : []),
    ],
  })),
  zzlyjc_217: BOXES.map((goods, index) => ({ id: index + 1, reward: [goods] })),
  xtcs_206: [
    // How many challenges a member may buy a day. One costs as much as an attack on a territory.
    { id: Constant.Purchases, num: 5 },
    // What each battle brings.
    {
      id: Constant.Rewards,
      other: [
        [STONES, 0, 5_000],
        [ITEM, FEATHER, 2],
      ],
    },
    // The boxes of a boss.
    { id: Constant.Boxes, num: 9 },
  ],
  ztm_007: [
    { id: 30101, wz: '这只妖王已被击败' },
    { id: 30102, wz: '今日挑战次数已用完' },
    { id: 30103, wz: '这个宝箱已被开启' },
  ],
  shuoming_603: [
    {
      id: 1206,
      neirong: [
        '[b]洞天猎妖[/b]',
        '1. 洞天共八重，每重有一至四只妖王，其血量由全族共同削减。',
        '2. 每日可挑战3次，次数不足时可用仙玉购买，每日8点重置。',
        '3. 击败妖王后留下九个宝箱，每人[color=#0b6000]每只妖王可开启一个[/color]。',
        '4. 一重洞天的妖王全部被击败后，族人皆可领取阶段奖励，并进入下一重。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
