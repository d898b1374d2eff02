import { eachPeriod } from '@/tables/eachPeriod';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { CHAOS_PETS, PERIODS, POOLS } from '../chaosPets';
import { FLAME } from '../items';

declare module '@/tables/Tables' {
  interface Tables {
    hdzh_258: hdzh_258;
    hdzhzs_258: hdzhzs_258;
    hdjc_258: hdjc_258;
    hdzhph_258: hdzhph_258;
  }

  /** The recruiting of each period. */
  interface hdzh_258 {
    readonly id: number;
    /** What one draw costs, and what ten do. */
    readonly dcdj: GoodsList;
    readonly sldj: GoodsList;
    /** Its pool. */
    readonly jc: number;
    /** The recording of a battle that shows the pet. */
    readonly video: number;
  }

  /** Whom each period is about. */
  interface hdzhzs_258 {
    readonly id: number;
    readonly lh: number;
    /** How far it stands from its usual place: in the hub, at the recruiting and in the trial. */
    readonly py: readonly number[];
    readonly py2: readonly number[];
    readonly py3: readonly number[];
    /** The call in its pop-up. */
    readonly pl_pic: string;
  }

  /** What can be drawn. */
  interface hdjc_258 {
    readonly ID: number;
    readonly jc: number;
    /** 1 for a grand prize, which the player chooses. */
    readonly sfdj: number;
    readonly item: GoodsList;
  }

  /** What the places of the ranking bring. */
  interface hdzhph_258 {
    readonly ID: number;
    readonly qs: number;
    /** From the first place to the last. */
    readonly pm: readonly number[];
    readonly reward: GoodsList;
    /** So many draws it takes. */
    readonly sbcs: number;
  }
}

const GRAND = 1;

const PRIZES: readonly GoodsList[] = [
  [[1, 1124, 2]],
  [[1, 1120, 3]],
  [[1, 1145, 2]],
  [[1, 1202, 5]],
  [[1, 1115, 2]],
  [[1, 1001, 5]],
  [[JADE, 0, 20]],
];

const PLACES = [
  [1, 1, 100, 2000],
  [2, 2, 80, 1600],
  [3, 3, 60, 1200],
  [4, 10, 40, 800],
  [11, 50, 20, 400],
  [51, 100, 10, 200],
] as const;

const AT_ITS_PLACE = [0, 0];

export default {
  hdzh_258: PERIODS.map((id) => ({
    id,
    dcdj: [[1, FLAME, 1]] as const,
    sldj: [[1, FLAME, 10]] as const,
    jc: id,
    video: 2580 + id,
  })),
  hdzhzs_258: POOLS.map(([{ id: lh }], index) => ({
    id: index + 1,
    lh,
    py: AT_ITS_PLACE,
    py2: AT_ITS_PLACE,
    py3: AT_ITS_PLACE,
    pl_pic: 'call',
  })),
  hdjc_258: POOLS.flatMap((pets, index) => {
    const jc = index + 1;
    const prizes = [...pets.map(({ core }): GoodsList => [[1, core, 1]]), ...PRIZES];
    return prizes.map((item, place) => {
      return { ID: 100 * jc + place, jc, sfdj: place < pets.length ? GRAND : 0, item };
    });
  }),
  hdzhph_258: eachPeriod(PERIODS, PLACES, ([first, last, sbcs, jade], { id: ID, qs }) => ({
    ID,
    qs,
    pm: [first, last],
    sbcs,
    reward: [
      [JADE, 0, jade],
      [1, FLAME, jade / 100],
      [STONES, 0, 100 * jade],
    ],
  })),
  xtcs_206: [
    // What circles in the pop-up, pair by pair.
    {
      id: 212_803,
      other: [
        [CHAOS_PETS[2].core, 1124],
        [1145, 1120],
      ],
    },
    // What floats about the pet.
    { id: 212_804, other: [[1124, 1145, CHAOS_PETS[2].core, 1120, 1202]] },
  ],
  shuoming_603: [
    {
      id: 3602,
      neirong: [
        '[b]异兽招募[/b]',
        '1. 招募消耗[color=#0b6000]混元灵焰[/color]，每次必得一份奖励。',
        '2. 招募前可从大奖中选定一只混沌异兽，次数满后必得该异兽。',
        '3. 更换所选异兽不影响已积累的次数。',
        '4. 招募排行的奖励在活动结束后通过邮件发放。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
