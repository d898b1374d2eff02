/*
 * Declares the row types of the war's tables and computes their rows: 96 stages, the conditions
 * for their stars, the boxes of each chapter and the tiers of the daily reward. Nearly everything
 * follows from an index and a few counts, so changing a count moves foes, lands and rewards along.
 * Ids tie the tables together: `sxtj` of a stage lists conditions, and `zj` of a box names its
 * chapter.
 */
import { StarKind } from '@/battle/BuZhen/rules/starConditions';
import { kindOf } from '@/pets/YiShou/kinds';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import type { Beast } from '@/ui/figures/beasts/rigOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/**
 * Merges into the interface of that module, which makes these rows known to typed lookups. It adds
 * types only; the rows themselves come from the default export.
 */
declare module '@/tables/Tables' {
  interface Tables {
    zlzjjl_222: zlzjjl_222;
    zlmrjl_222: zlmrjl_222;
  }

  interface zlzzgk_222 {
    readonly zj: number;
    readonly gk: number;
    readonly reward: GoodsList;
    /** The pictures of who waits there, and of the land. */
    readonly rwkp: number;
    readonly bjt: number;
  }

  interface zlsx_222 {
    readonly smwz: string;
  }

  /** Boxes that the stars of a chapter open. */
  interface zlzjjl_222 {
    readonly id: number;
    readonly zj: number;
    readonly star: number;
    readonly reward: GoodsList;
    /** Its first entry pictures the chapter. */
    readonly yl: GoodsList;
  }

  /** What so many stars of yesterday bring today. */
  interface zlmrjl_222 {
    readonly id: number;
    readonly zxs: number;
    readonly reward: GoodsList;
  }
}

const { ZhuluzhizhanBase, Zhuluzhizhan, ZhuluzhizhanZhangjieReward } = UIConstEnum;
const CHAPTERS = 12;
const STAGES = 8;
/**
 * `bjt` runs from 1 to this number, and each value needs its picture.
 */
const LANDS = 5;
/**
 * They ask for 3, 15, 27 stars and so on, up to 3 + 12 * 19 = 231 of the 288 that 96 stages can
 * give.
 */
const TIERS = 20;

/** They wait in turn. */
const FOES: readonly Beast[] = [
  'kuiniu',
  'taowu',
  'qiongqi',
  'bifang',
  'xiangliu',
  'hundun',
  'taotie',
  'yinglong',
];

/** Kinds that only the battle decides: to win it, and to keep so many pets. */
const [VICTORY, SURVIVORS] = [1, 2];

/**
 * The id of a condition is its place here plus one. Stages name the first three outright, 1 on
 * every stage and 2 or 3 in turn, so these must keep their places.
 */
const CONDITIONS: readonly (readonly [kind: number, target: number, count: number, words: string])[] = [
  [VICTORY, 0, 0, '赢得战斗'],
  [SURVIVORS, 0, 3, '至少3只异兽存活'],
  [SURVIVORS, 0, 5, '至少5只异兽存活'],
  ...['火', '水', '木', '土'].flatMap((camp, index) => [
    [StarKind.CampAtLeast, index + 1, 2, `上阵至少2只${camp}系异兽`] as const,
    [StarKind.CampAtMost, index + 1, 1, `上阵至多1只${camp}系异兽`] as const,
  ]),
  ...['斗士', '守护', '术士', '医者'].flatMap((calling, index) => [
    [StarKind.ClassAtLeast, index + 1, 2, `上阵至少2只${calling}`] as const,
    [StarKind.ClassAtMost, index + 1, 1, `上阵至多1只${calling}`] as const,
  ]),
];
/**
 * Without the three that the battle decides, 16 remain, with ids 4 to 19. The third condition of a
 * stage is 4 + ((5 * index + 1) % 16): index 0 gives 5, index 3 gives 4. As 5 and 16 share no
 * factor, 16 stages in a row all get different ones.
 */
const OF_FORMATIONS = CONDITIONS.length - 3;

/**
 * Chapters and stages count from 1, the index from 0: index 8 is chapter 2, stage 1.
 */
const stages = Array.from({ length: CHAPTERS * STAGES }, (_, index) => {
  return { index, chapter: 1 + Math.floor(index / STAGES), stage: 1 + (index % STAGES) };
});

/**
 * Stages take them in turn by index, boxes by chapter: chapter 1 gives 1145, chapter 6 starts over
 * with 1102.
 */
const PREVIEWS = [1102, 1145, 1120, 1124, 1122, 1119];

export default {
  zlsx_222: CONDITIONS.map(([tjlx, target, count, smwz], index) => {
    return { id: index + 1, tjlx, cs: [target, count] as const, smwz };
  }),
  zlzzgk_222: stages.map(({ index, chapter, stage }) => ({
    ID: 1000 * chapter + stage,
    zj: chapter,
    gk: stage,
    sxtj: [1, 2 + (index % 2), 4 + ((5 * index + 1) % OF_FORMATIONS)],
    reward: [
      [JADE, 0, 30 + 5 * chapter],
      [ITEM, PREVIEWS[index % PREVIEWS.length] ?? 0, 2 + chapter],
      [STONES, 0, 5_000 * chapter],
    ],
    rwkp: kindOf(FOES[index % FOES.length] ?? 'kuiniu').id,
    bjt: 1 + (index % LANDS),
  })),
  zlzjjl_222: fromTo(1, CHAPTERS).flatMap((chapter) =>
    [8, 16, 3 * STAGES].map((star, box) => {
      // One item for all boxes of a chapter, so that the picture in `yl` fits each of them. The 15
      // there is what the last box holds, 5 * 3. That box needs 24 stars, three on each of the 8
      // stages. Ids join chapter and box: the second box of chapter 3 is 32.
      const preview = PREVIEWS[chapter % PREVIEWS.length] ?? 0;
      return {
        id: 10 * chapter + box + 1,
        zj: chapter,
        star,
        reward: [
          [ITEM, preview, 5 * (box + 1)],
          [ITEM, 1001, 2 + box],
          [JADE, 0, 60 * (box + 1)],
        ],
        yl: [[ITEM, preview, 15]],
      };
    }),
  ),
  zlmrjl_222: Array.from({ length: TIERS }, (_, index) => ({
    id: index + 1,
    zxs: 3 + 12 * index,
    reward: [
      [STONES, 0, 10_000 + 4_000 * index],
      [ITEM, 1001, 10 + 4 * index],
      [JADE, 0, 20 + 2 * index],
    ],
  })),
  xitong_204: [
    { ID: ZhuluzhizhanBase, name: '涿鹿之战', open: [[1, 1009]], ios: 1 },
    { ID: Zhuluzhizhan, name: '涿鹿之战', open: [[1, 1009]], ios: 1 },
    { ID: ZhuluzhizhanZhangjieReward, name: '章节奖励', open: [[1, 1009]], ios: 1 },
  ],
  xbq_117: [
    { id: Zhuluzhizhan, name: '涿鹿之战' },
    { id: ZhuluzhizhanZhangjieReward, name: '章节奖励' },
  ],
  shuoming_603: [
    {
      id: 2001,
      neirong: [
        '[b]涿鹿之战[/b]',
        '1. 每关有三个条件，战胜时每达成一个即得[color=#0b6000]一星[/color]。',
        '2. 章节累计的星数可开启该章的星级宝箱。',
        '3. 每日[color=#0b6000]8:00[/color]按前一日的总星数发放每日奖励。',
        '4. 未满三星的关卡可在“补星”中再次挑战。',
      ].join('\n'),
    },
  ],
  ztm_007: [{ id: 30_301, wz: '前置关卡未通关' }],
} satisfies TableRows;
