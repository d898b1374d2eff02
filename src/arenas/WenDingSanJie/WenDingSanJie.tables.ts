/*
 * Declares the types of the ladder's three tables and makes up rows for them. Tasks and prizes are
 * generated tier by tier from short lists, with amounts that grow with the tier, and the type
 * check at the end holds the rows to the declared tables. A few rows for shared tables follow.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { TaskKind } from '@/player/Task/TaskKind';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

/**
 * Merges the tables into the common interface, which is what lets `Config` and `Row` know them by
 * name.
 */
declare module '@/tables/Tables' {
  interface Tables {
    wdbm_254: wdbm_254;
    wdrw_254: wdrw_254;
    wdsjpm_254: wdsjpm_254;
  }

  /** The tiers. */
  interface wdbm_254 {
    readonly ID: number;
    /** So many pets with at least so many stars. */
    readonly tjcs: readonly [star: number, count: number];
    /** The same in words. */
    readonly wzxs: string;
    /** What can be won. */
    readonly show: GoodsList;
  }

  /** Tasks by tier: 1 for the day, 2 for the season. */
  interface wdrw_254 {
    readonly ID: number;
    readonly fz: number;
    /**
     * 1 or 2, as given by `DAILY` and `SEASON`.
     */
    readonly rcsj: number;
    readonly rwms: string;
    /** How often it has to happen. */
    readonly rwcs: readonly number[];
    readonly reward: GoodsList;
    /** What it counts. */
    readonly type: TaskKind;
  }

  /** What places of a tier bring at the end of a season. */
  interface wdsjpm_254 {
    readonly ID: number;
    readonly fz: number;
    /**
     * Both ends belong to the range: [3, 10] covers eight places, and [1, 1] just the first.
     */
    readonly pmqj: readonly [first: number, last: number];
    readonly reward_c: GoodsList;
  }
}

const BOND = AttrNameConst.xian_yuan;
/**
 * Goes into both the condition and its wording, so that the text on the card can't drift from what
 * is demanded.
 */
const PETS = 6;
const TIERS = [1, 2, 3];
/** Stars that the pets need, by tier. */
const STARS = [2, 5, 10];

const { LadderMatch, LadderVictory } = TaskKind;
const [DAILY, SEASON] = [1, 2];

/**
 * Columns are the period, the wording, what is counted, the goal and the jade for the first tier.
 * The goal is also written out in the wording, so the two have to be changed together.
 */
const TASKS = [
  [DAILY, '参与1场匹配', LadderMatch, 1, 20],
  [DAILY, '参与5场匹配', LadderMatch, 5, 40],
  [DAILY, '取得3场胜利', LadderVictory, 3, 50],
  [SEASON, '赛季内参与10场匹配', LadderMatch, 10, 80],
  [SEASON, '赛季内取得10场胜利', LadderVictory, 10, 120],
  [SEASON, '赛季内取得30场胜利', LadderVictory, 30, 200],
] as const;

/**
 * The ranges follow on each other without gap or overlap, so a rank up to 100 has exactly one row.
 */
const PLACES = [
  [1, 1],
  [2, 2],
  [3, 10],
  [11, 20],
  [21, 50],
  [51, 100],
] as const;

/**
 * IDs are 100 times the tier plus the position from 1, which keeps them unique below 100 rows a
 * tier. The second task of tier 2 is thus 202, with goal 5 and 2 * 40 = 80 jade. Places 3 to 10 of
 * tier 3 have index 2 and ID 303: 3 * (400 - 120) = 840 jade. Amounts fall with the index, and at
 * index 7 the jade would drop below 0.
 */
export default {
  wdbm_254: TIERS.map((tier, index) => ({
    ID: tier,
    tjcs: [STARS[index] ?? 0, PETS],
    wzxs: `拥有${PETS}只${STARS[index]}星异兽`,
    show: [
      [JADE, 0, 400 * tier],
      [BOND, 0, 300 * tier],
      [ITEM, 1123, 5 * tier],
      [ITEM, 1112, 1],
      [STONES, 0, 30_000 * tier],
    ],
  })),
  wdrw_254: TIERS.flatMap((fz) =>
    TASKS.map(([rcsj, rwms, type, times, jade], index) => ({
      ID: 100 * fz + index + 1,
      fz,
      rcsj,
      rwms,
      rwcs: [times],
      type,
      reward: [
        [JADE, 0, jade * fz],
        [BOND, 0, jade * fz],
      ],
    })),
  ),
  wdsjpm_254: TIERS.flatMap((fz) =>
    PLACES.map((pmqj, index) => ({
      ID: 100 * fz + index + 1,
      fz,
      pmqj,
      reward_c: [
        [JADE, 0, fz * (400 - 60 * index)],
        [BOND, 0, fz * (300 - 45 * index)],
        [STONES, 0, fz * (30_000 - 4_000 * index)],
      ],
    })),
  ),
  xitong_204: [{ ID: UIConstEnum.WenDingSanJie_BaoMing, open: [[1, 1005]] }],
  xtcs_206: [
    // For signing up.
    { id: Constant.SignUpReward, other: [[JADE, 0, 300]] },
  ],
  ztm_007: [
    { id: 23_001, wz: '报名已截止' },
    { id: 23_003, wz: '当前无法匹配' },
  ],
  shuoming_603: [
    {
      id: 2801,
      neirong: [
        '[b]问鼎三界[/b]',
        '1. 每周六、周日可报名参加，幽界、人界、天界对异兽星级各有要求。',
        '2. 比赛期间可随时匹配同界对手，获胜增加积分，落败扣除积分。',
        '3. 完成每日任务与赛季任务，可领取[color=#0b6000]奖励[/color]。',
        '4. 赛季结束时，按各界积分排名发放奖励。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
