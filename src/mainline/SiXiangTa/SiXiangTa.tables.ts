/*
 * Declares the tables of the towers and the stars, and makes up their rows. Towers, floors and
 * keepers come from the towers module; floorRow and giftRow turn a tower's number and a position
 * into a row, and the export runs them over all towers. The rows refer to each other by number:
 * gifts name floors, the pass names its product, and messages name gifts and prizes. A change in
 * how an id is made therefore has to be followed wherever that id is used.
 */
import { madeUpPower } from '@/battle/BuZhen/madeUpTeam';
import { CHART, SAND, STAR_DUST } from '@/growth/LunarMasion/constellations';
import { FEATHER, SOUL_FLAME } from '@/pets/YiShou/growth';
import { KINDS } from '@/pets/YiShou/kinds';
import { rankType } from '@/player/Rank/RankConst';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, ITEM, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import { rowIn } from '@/tables/rowIn';
import type { Row, TableRows } from '@/tables/Tables';
import { DEW } from '../DemonTower/dailyTier';
import { Constant } from './constants';
import { campBonusAt, FLOORS, floorIdOf, keeperOf, TOWERS, towerOf } from './towers';

/**
 * Adds these tables to the shared interface, which gives Row<'sxt_261'> and its like their types.
 */
declare module '@/tables/Tables' {
  interface Tables {
    sxtkq_261: sxtkq_261;
    sxt_261: sxt_261;
    sxcj_261: sxcj_261;
    gxjc_262: gxjc_262;
    gxzl_262: gxzl_262;
  }

  /** The towers, from 1 on. */
  interface sxtkq_261 {
    readonly ID: number;
    readonly name: string;
    /**
     * The name of a picture in SiXiangTa.pictures: scene0 for tower 1.
     */
    readonly bg: string;
    /** The camp whose pets are stronger there. */
    readonly zy: number;
    readonly zyName: string;
    /** Its board. */
    readonly rankId: number;
    /** The two days on which it is open, Monday being 1. */
    readonly open: readonly [number, number];
    /** What it brings. */
    readonly yl: GoodsList;
  }

  /** Floors. */
  interface sxt_261 {
    /** Counted through for each tower. */
    readonly id: number;
    /** Its tower. */
    readonly type: number;
    /** Its number in the tower. */
    readonly chapter: number;
    readonly reward: GoodsList;
    readonly power: number;
    /** What its pets gain, in words. */
    readonly buff_show: string;
    /** Of its guardian. */
    readonly model: number;
  }

  /** What single floors bring once. */
  interface sxcj_261 {
    /**
     * The tower times 100 plus the gift's place: 203 is the third gift of tower 2.
     * LvoryTower.rewardFloor holds such a number.
     */
    readonly ID: number;
    readonly type: number;
    /** The floor that has to be cleared. */
    readonly tower: number;
    readonly reward: GoodsList;
  }

  /** What the stars can bring. */
  interface gxjc_262 {
    /**
     * What WatchStarStruct.rewardId names. It starts at 1, as 0 means that no prize waits.
     */
    readonly ID: number;
    readonly item: GoodsList;
  }

  /** The pass of the gazers. */
  interface gxzl_262 {
    readonly ID: number;
    /** So many gazes unlock it. */
    readonly gxcs: number;
    /**
     * The free track.
     */
    readonly reward1: GoodsList;
    /**
     * The paid track, open once the pass is bought.
     */
    readonly reward2: GoodsList;
  }
}

const PILL = 3_200_020;
const POUCH = 1115;
const FLOORS_A_GIFT = 5;
/**
 * FLOORS has to be a multiple of 5, or this is no whole number of gifts.
 */
const GIFTS = FLOORS / FLOORS_A_GIFT;
/**
 * With 20 steps, the last one unlocks at 80 gazes.
 */
const GAZES_A_STEP = 4;
const STEPS = 20;
/**
 * The pass and its product share a number but live in different tables: this one is a row of
 * zl_010, the next a row of chongzhi_602.
 */
const PASS = 12_001;
const PASS_PRODUCT = 12_001;

/**
 * Order matters: these become rows 1 to 3 of gxjc_262 and the others 4 to 7. A prize put in
 * between shifts the numbers of those after it.
 */
const BEST_PRIZES = [
  [ITEM, CHART, 4],
  [ITEM, PILL, 2],
  [ITEM, SOUL_FLAME, 10],
] as const;
const OTHER_PRIZES = [
  [ITEM, SAND, 12],
  [ITEM, FEATHER, 150],
  [ITEM, POUCH, 5],
  [ITEM, DEW, 10],
] as const;
/**
 * Keeps the second entry of each triple, the item's number, and drops kind and amount.
 */
const itemsOf = (prizes: GoodsList) => prizes.map(([, item]) => item);

/** Turns with the steps. */
const FREE = [
  [ITEM, SAND, 10],
  [JADE, 0, 50],
  [STAR_DUST, 0, 60],
  [JADE, 0, 60],
] as const;

/**
 * Towers are numbered by their place in TOWERS, from 1 on.
 */
const types = TOWERS.map((_, index) => index + 1);

/**
 * The guardian's power and model come from the same keeper, so they belong together. Rewards grow
 * in steps: floor 40 gives 1 + 2 = 3 of the material, 2 + 4 = 6 sand and 2000 + 8000 = 10,000
 * stones; floor 39 still gives 2 and 5 of the first two.
 */
function floorRow(type: number, chapter: number): Row<'sxt_261'> {
  const { campName, material } = towerOf(type);
  const keeper = keeperOf(type, chapter);
  const bonus = campBonusAt(chapter);
  return {
    id: floorIdOf(type, chapter),
    type,
    chapter,
    reward: [
      [ITEM, material, 1 + Math.floor(chapter / 20)],
      [ITEM, SAND, 2 + Math.floor(chapter / 10)],
      [STONES, 0, 2000 + 200 * chapter],
    ],
    power: madeUpPower(keeper),
    buff_show: `${campName}异兽攻击+${bonus}%<br/>${campName}异兽生命+${bonus}%`,
    model: rowIn(KINDS, keeper.seed).id,
  };
}

/**
 * One gift for every fifth floor. Place 4 in tower 2 makes row 204 for floor 20, with 2 + 1 = 3 of
 * the material, 10 + 8 = 18 sand and 50 + 40 = 90 jade. The ids stay apart as long as a tower has
 * fewer than 100 gifts.
 */
function giftRow(type: number, place: number): Row<'sxcj_261'> {
  return {
    ID: 100 * type + place,
    type,
    tower: floorIdOf(type, FLOORS_A_GIFT * place),
    reward: [
      [ITEM, towerOf(type).material, 2 + Math.floor(place / 4)],
      [ITEM, SAND, 10 + 2 * place],
      [JADE, 0, 50 + 10 * place],
    ],
  };
}

/**
 * The boards are counted on from the first tower's, so rankType has to list them one after the
 * other in the order of TOWERS. On the pass, the free track takes one entry of FREE by the
 * remainder of step / 4: step 1 gives 50 jade, step 4 comes round to the 10 sand at the front.
 * Step 10 unlocks at 40 gazes and pays 1 + 2 = 3 charts, 40 sand and 200 jade on the paid track.
 */
export default {
  sxtkq_261: TOWERS.map(({ name, camp, campName, days, material }, index) => ({
    ID: index + 1,
    name,
    bg: `scene${index}`,
    zy: camp,
    zyName: campName,
    rankId: rankType.qinglongta + index,
    open: days,
    yl: [
      [ITEM, material, 1],
      [ITEM, SAND, 1],
      [STONES, 0, 1],
    ] as const,
  })),
  sxt_261: types.flatMap((type) => fromTo(1, FLOORS).map((chapter) => floorRow(type, chapter))),
  sxcj_261: types.flatMap((type) => fromTo(1, GIFTS).map((place) => giftRow(type, place))),
  gxjc_262: [...BEST_PRIZES, ...OTHER_PRIZES].map((prize, index) => ({ ID: index + 1, item: [prize] })),
  gxzl_262: fromTo(1, STEPS).map((step) => ({
    ID: step,
    gxcs: GAZES_A_STEP * step,
    reward1: FREE.slice(step % FREE.length).slice(0, 1),
    reward2: [
      [ITEM, CHART, 1 + Math.floor(step / 5)],
      [ITEM, SAND, 20 + 2 * step],
      [JADE, 0, 100 + 10 * step],
    ] as const,
  })),
  zl_010: [
    {
      id: PASS,
      lx: PassKind.SiXiangTa,
      qs: 1,
      cz: PASS_PRODUCT,
      mf: '免费',
      tj: '观星次数',
      jj: '进阶',
      bjt: 'sixiangta',
      name: '观星战令',
    },
  ],
  chongzhi_602: [product(PASS_PRODUCT, 68, '观星战令')],
  xtcs_206: [
    // Challenges a day, and how often an invited player fights.
    { id: Constant.ChallengesADay, num: 10 },
    { id: Constant.HelpsADay, num: 5 },
    // What a redraw costs that is not free, and an invitation.
    { id: Constant.Redraw, other: [[JADE, 0, 50]] },
    { id: Constant.Invitation, other: [[STONES, 0, 20_000]] },
    { id: 214_406, other: [itemsOf(BEST_PRIZES)] },
    { id: 214_407, other: [itemsOf(OTHER_PRIZES)] },
  ],
  ztm_007: [
    { id: 31_825, wz: '今日挑战次数已用完' },
    { id: 31_826, wz: '该塔今日未开放' },
    { id: 31_827, wz: '已登上塔顶' },
    { id: 31_833, wz: '今日助拳次数已用完' },
    { id: 31_837, wz: '该玩家今日已无法邀请' },
    { id: 31_843, wz: '请先领取当前的观星奖励' },
    { id: 31_823, wz: '今日重置次数已用完' },
  ],
  shuoming_603: [
    {
      id: 3703,
      neirong: `1. 四象塔共有五座，各在每周的两天开放，每座${FLOORS}层。\n2. 五座塔共用每日的挑战次数，每天早上8点恢复；挑战失败不消耗次数。\n3. 每座塔各有一个阵营的异兽得到加成，层数越高加成越多。\n4. 首次登上指定的楼层可领取通关奖励。\n5. 可邀请其他玩家的阵容助拳，代替自己出战。`,
    },
    { id: 3704, neirong: '上传阵容后，其他玩家可邀请你助拳。上传的是当前的主线阵容，更换阵容后请重新上传。' },
  ],
} satisfies TableRows;
