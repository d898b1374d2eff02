import { SCENES } from '@/battle/BuZhen/scenes';
import { kindCalled } from '@/pets/YiShou/kinds';
import { EXPERIENCE, type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { CHAPTERS, STAGES_OF_CHAPTER } from './chapters';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    guajimap_601: guajimap_601;
    zhuxiansaodang_601: zhuxiansaodang_601;
  }

  interface zhuxian_601 {
    readonly chap_name: string;
    /** Its number within the chapter. */
    readonly type: number;
    /** The role level that it asks for. */
    readonly level: number;
    /** What a minute of idling brings once it is cleared: all stages list the same things in one order. */
    readonly regular: GoodsList;
    /** The stage before it. */
    readonly pre: number;
    /** Counts through all chapters. */
    readonly xuhao: number;
  }

  /** Chapters. */
  interface guajimap_601 {
    readonly id: number;
    readonly wb: string;
    /** The portrait that announces it, and where it stands. */
    readonly lihui: number;
    readonly zb: readonly [x: number, y: number];
  }

  /** What the quick idles of a day cost, one after the other. */
  interface zhuxiansaodang_601 {
    readonly id: number;
    readonly loss: GoodsList;
  }
}

const FEATHER = 1201;
/** So far victories alone bring the levels that the next stages ask for. */
const EASY_STAGES = 20;
const PRICES = [0, 20, 40, 60, 80, 100];
const FIRST_TALK = 601_001;

const TALK = ['宝贝越攒越多！', '我替主人看着。', '一枚也没少。'];

const stages = CHAPTERS.flatMap(({ name, scene }, chapter) =>
  Array.from({ length: STAGES_OF_CHAPTER }, (_, stage) => {
    const count = chapter * STAGES_OF_CHAPTER + stage + 1;
    return { name, scene, chapter: chapter + 1, stage: stage + 1, count };
  }),
);

const idOf = (count: number) => {
  const stage = stages[count - 1];
  return stage ? stage.chapter * 1000 + stage.stage : 0;
};

const levelOf = (count: number) => Math.max(1, Math.floor(count / 2) + Math.max(0, count - EASY_STAGES));

export default {
  ztm_007: [{ id: 55701, wz: '通关第一关后开始挂机' }],
  zhuxian_601: stages.map(({ name, scene, chapter, stage, count }) => ({
    id: idOf(count),
    chapter,
    type: stage,
    chap_name: name,
    fightid: 1 + SCENES.indexOf(scene),
    level: levelOf(count),
    regular: [
      [STONES, 0, 90 + 10 * count],
      [EXPERIENCE, 0, 8 + 2 * count],
      [1, FEATHER, 1 + Math.floor(count / 5)],
    ],
    pre: idOf(count - 1),
    xuhao: count,
  })),
  guajimap_601: CHAPTERS.map(({ story, master }, index) => ({
    id: index + 1,
    wb: story,
    lihui: kindCalled(master),
    zb: [360, 560] as const,
  })),
  zhuxiansaodang_601: PRICES.map((price, index) => ({
    id: index + 1,
    loss: price ? [[JADE, 0, price] as const] : [],
  })),
  shuoming_603: TALK.map((neirong, index) => ({ id: FIRST_TALK + index, neirong })),
  xtcs_206: [
    // Idling counts up to this many minutes.
    { id: Constant.MostMinutes, num: 720 },
    // The idle figure speaks every so many seconds, for so many, one of these texts.
    { id: 101104, other: [[24, 6, ...TALK.map((_, index) => FIRST_TALK + index)]] },
    // After so many minutes its pile has grown, and is full.
    { id: 101105, other: [[30, 240]] },
    // From this stage on a victory can lead straight to the next stage: before it, lessons wait in between.
    { id: 101108, num: 1010 },
    // From this stage on idling has its privilege.
    { id: 101109, num: 1010 },
    // What flies from the hero to the pile.
    { id: 101111, other: [[STONES, EXPERIENCE, FEATHER, 1001]] },
    // After so many hours the idle income shows itself.
    { id: 101113, num: 8 },
    // What idling will bring, before it has begun.
    {
      id: 101208,
      other: [
        [STONES, 0, 6000],
        [EXPERIENCE, 0, 600],
        [1, FEATHER, 60],
      ],
    },
    // Who has cleared this stage may leave a battle that runs.
    { id: 101209, num: 1010 },
  ],
} satisfies TableRows;
