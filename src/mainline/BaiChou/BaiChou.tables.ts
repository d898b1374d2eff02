import { kindCalled } from '@/pets/YiShou/kinds';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { CHAPTERS, STAGES_OF_CHAPTER } from '../ZhuxianGuaji/chapters';

declare module '@/tables/Tables' {
  interface Tables {
    bchl_226: bchl_226;
    zjjl_227: zjjl_227;
  }

  /** Gifts for newcomers: the first three for time online, the others for days of login. */
  interface bchl_226 {
    readonly id: number;
    /** 1 counts minutes online, 2 days of login. */
    readonly ly: number;
    readonly value: number;
    readonly reward: GoodsList;
  }

  /** Rewards for clearing stages. */
  interface zjjl_227 {
    readonly id: number;
    /** The stage: chapter × 1000 + stage. */
    readonly gk: number;
    readonly reward: GoodsList;
  }
}

type Goods = GoodsList[number];

const FEATHER = 1201;
const SOULFLAME = 1202;
const BAG_OF_STONES = 1115;
const LUCKY_BAG = 1101;
const FOX_CARDS = 1141;
const EGG = 1301;
/** Never in the pictorial. */
const HIDDEN = 1_000_000;

const ONLINE: readonly (readonly [minutes: number, gift: Goods])[] = [
  [1, [JADE, 0, 100]],
  [3, [ITEM, BAG_OF_STONES, 5]],
  [5, [ITEM, LUCKY_BAG, 3]],
];

/** From the second day on. */
const DAYS: readonly Goods[] = [
  [ITEM, FEATHER, 60],
  [JADE, 0, 200],
  [ITEM, LUCKY_BAG, 5],
  [ITEM, SOULFLAME, 40],
  [ITEM, FOX_CARDS, 5],
  [JADE, 0, 500],
  [ITEM, BAG_OF_STONES, 20],
  [ITEM, FOX_CARDS, 5],
];

/** Twice a chapter. */
const stages = CHAPTERS.flatMap((_, chapter) =>
  [STAGES_OF_CHAPTER / 2, STAGES_OF_CHAPTER].map((stage) => (chapter + 1) * 1000 + stage),
);

export default {
  bchl_226: [
    ...ONLINE.map(([value, gift], index) => ({ id: index + 1, ly: 1, value, reward: [gift] })),
    ...DAYS.map((gift, index) => ({ id: index + 4, ly: 2, value: index + 2, reward: [gift] })),
  ],
  zjjl_227: stages.map((gk, index) => ({
    id: index + 1,
    gk,
    reward: [
      [JADE, 0, 50 + 10 * index],
      [STONES, 0, 5000 * (index + 1)],
      index % 2 ? [ITEM, LUCKY_BAG, 1] : [ITEM, FEATHER, 10 + 5 * index],
      // The tutorial hatches these at once.
      ...(index === 0 ? [[ITEM, EGG, 10] as const] : []),
    ],
  })),
  xbq_117: [
    { id: UIConstEnum.MainLineChapterReward_entry, name: '章节奖励' },
    { id: UIConstEnum.baichou_haoli, name: '新手好礼' },
  ],
  xtcs_206: [
    // Who stands on the page of the gifts, and on that of the chapters, before which picture.
    { id: 202101, num: kindCalled('luanniao') },
    { id: 202201, num: kindCalled('qilin') },
    { id: 202202, num: 2022 },
  ],
  // Their effects adorn the same pages.
  yishou_209: [
    { ID: 104050, effect: 104050, day: HIDDEN },
    { ID: 204060, effect: 204060 },
  ],
} satisfies TableRows;
