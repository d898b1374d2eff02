/*
 * Declares the seven tables of the event and fills them, along with the rows that it needs in
 * shared tables for its pages, products, item, pass and rules. Short lists hold the figures, and
 * the export turns them into rows whose keys come from their position. Ids link the tables to each
 * other, such as a gift to its product or a floor reward to its pool, so each linking number is a
 * constant or follows from the same list.
 */
import { item_type } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { TaskKind } from '@/player/Task/TaskKind';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';

declare module '@/tables/Tables' {
  interface Tables {
    lytbcsjl_617: lytbcsjl_617;
    lytbzxjc_617: lytbzxjc_617;
    lytbdb_617: lytbdb_617;
    lytblc_617: lytblc_617;
    lytbmrrw_617: lytbmrrw_617;
    lytbzl_617: lytbzl_617;
    lytbphjc_617: lytbphjc_617;
  }

  /** Rewards for floors; the last row is the top. */
  interface lytbcsjl_617 {
    readonly key: number;
    readonly qs: number;
    /**
     * The floor that the reward is for.
     */
    readonly cs: number;
    /** The pool of its grand rewards. */
    readonly type: number;
    readonly reward: GoodsList;
    /**
     * The caption of the reward, built from the floor.
     */
    readonly bt: string;
  }

  /** Grand rewards, by pool. */
  interface lytbzxjc_617 {
    readonly key: number;
    readonly qs: number;
    /**
     * The pool, not a floor: it matches type in lytbcsjl_617.
     */
    readonly cs: number;
    readonly reward: GoodsList;
  }

  interface lytbdb_617 {
    readonly key: number;
    readonly qs: number;
    readonly name: string;
    /** 1 for a limit a day, else for the event. */
    readonly type: number;
    /**
     * How often the gift can be taken within its limit.
     */
    readonly cs: number;
    readonly reward: GoodsList;
    /**
     * The row of chongzhi_602 that sells the gift; gifts that are not sold for money leave it out.
     */
    readonly czid: number;
    readonly item: GoodsList;
  }

  interface lytblc_617 {
    readonly key: number;
    readonly qs: number;
    /** In yuan. */
    readonly jcz: number;
    readonly reward: GoodsList;
  }

  interface lytbmrrw_617 {
    readonly key: number;
    readonly qs: number;
    readonly name: string;
    /**
     * The goal of the task, as a list of one number.
     */
    readonly cs: readonly number[];
    readonly reward: GoodsList;
    readonly type1: TaskKind;
    /**
     * The screen that belongs to the task, or 0 for the login, which has none.
     */
    readonly open: number;
  }

  /** The pass, by floors. */
  interface lytbzl_617 {
    readonly key: number;
    readonly qs: number;
    readonly cs: number;
    readonly reward1: GoodsList;
    readonly reward2: GoodsList;
  }

  interface lytbphjc_617 {
    readonly key: number;
    readonly qs: number;
    /** The first and the last place. */
    readonly mc: readonly number[];
    /** The floor that the first three places take. */
    readonly ml2: number;
    readonly reward: GoodsList;
  }
}

const { treasure_main, treasure_hunt, treasure_task, treasure_rechage, treasure_zl } = UIConstEnum;
const { MainLineChallenge, MainLineGuaji, fuhuaYeQian, daily_trial } = UIConstEnum;
/**
 * Serves as the item's id and its icon number, so the picture has to be named item/212500.
 */
const HAMMER = 212_500;
const PASS_PRODUCT = 617_001;
/**
 * Used both as czid of the third gift and as the id of its product, which ties the two together.
 */
const PAID_GIFT = 617_002;
/**
 * Spread into every row that belongs to a period, so all of them share the same qs.
 */
const PERIOD = { qs: 1 };

const hammers = (count: number) => [1, HAMMER, count] as const;

/**
 * In rising order, as the last one is the top. Floor 15 gives 300 jade and 30 of item 1001; the
 * first two floors use pool 1 and the rest pool 2.
 */
const FLOORS = [5, 10, 15, 20, 30];

/**
 * Each entry becomes a grand reward with the key 10 times its pool plus its place from 0, so the
 * pools have keys 10 to 12 and 20 to 22. An eleventh entry in pool 1 would get key 20 and clash
 * with the first of pool 2. Chosen rewards are sent by key, so the order matters too.
 */
const POOLS: readonly GoodsList[] = [
  [
    [1, 1301, 3],
    [1, 1145, 20],
    [1, 1124, 10],
  ],
  [
    [1, 1301, 10],
    [1, 1307, 10],
    [1, 1102, 10],
  ],
];

type Task = readonly [name: string, kind: TaskKind, goal: number, screen: number, hammers: number];

/**
 * The position gives the key of a task, so a new one belongs at the end if the keys of the others
 * are to stay.
 */
const TASKS: readonly Task[] = [
  ['登录游戏', TaskKind.Login, 1, 0, 2],
  ['挑战主线妖兽', TaskKind.Battle, 3, MainLineChallenge, 2],
  ['快速挂机', TaskKind.QuickIdle, 1, MainLineGuaji, 2],
  ['孵化异兽', TaskKind.Hatch, 2, fuhuaYeQian, 3],
  ['扫荡每日试炼', TaskKind.SweepTrial, 1, daily_trial, 3],
];

/**
 * First place, last place, floor needed and jade. Hammers follow as one for each 100 jade, rounded
 * up: places 4 to 10 get 800 jade and 8 hammers. The ranges join without gap or overlap, so a
 * place finds one row at most. Rewards reach down to place 50, although only 20 places are shown.
 */
const PLACES = [
  [1, 1, 30, 3000],
  [2, 2, 25, 2000],
  [3, 3, 20, 1500],
  [4, 10, 0, 800],
  [11, 50, 0, 300],
] as const;

/**
 * Feeds three shared tables: the scenery in h_124, the tabs in huodong_209 and the entries in
 * xitong_204. The order here is the order of the tabs, through paixu.
 */
const PAGES = [
  { id: treasure_hunt, name: '灵蛋寻宝', icon: 'treasure-eggs', beast: 'zhuque' },
  { id: treasure_task, name: '寻宝任务', icon: 'treasure-tasks', beast: 'tianma' },
  { id: treasure_rechage, name: '寻宝充值', icon: 'treasure-recharge', beast: 'pixiu' },
  { id: treasure_zl, name: '寻宝战令', icon: 'treasure-pass', beast: 'baize' },
] as const;

/**
 * The pass has ten rows, one for every third floor, so its last falls on floor 30, the top of
 * FLOORS. Its fourth row is for floor 12, with 60 jade on one track, and 5 of item 1124, 6 of item
 * 1145 and 140 jade on the other. Recharge rows grow in the same way: 68 yuan is the third and
 * gives 15 hammers and 340 jade.
 */
export default {
  lytbcsjl_617: FLOORS.map((cs, index) => ({
    key: index + 1,
    ...PERIOD,
    cs,
    type: index < 2 ? 1 : 2,
    bt: `通过第${cs}层`,
    reward: [
      [JADE, 0, 20 * cs],
      [1, 1001, 2 * cs],
    ],
  })),
  lytbzxjc_617: POOLS.flatMap((pool, index) =>
    pool.map((reward, place) => ({
      key: 10 * (index + 1) + place,
      ...PERIOD,
      cs: index + 1,
      reward: [reward],
    })),
  ),
  lytbdb_617: [
    { key: 1, ...PERIOD, name: '砸蛋小礼', type: 1, cs: 1, reward: [hammers(3)] },
    { key: 2, ...PERIOD, name: '金锤香囊', type: 1, cs: 5, reward: [hammers(5)], item: [[JADE, 0, 100]] },
    {
      key: 3,
      ...PERIOD,
      name: '金锤珍藏',
      type: 2,
      cs: 3,
      czid: PAID_GIFT,
      reward: [hammers(40), [1, 1145, 10]],
    },
  ],
  lytblc_617: [6, 30, 68, 128, 328].map((jcz, index) => ({
    key: index + 1,
    ...PERIOD,
    jcz,
    reward: [hammers(5 * (index + 1)), [JADE, 0, 5 * jcz]],
  })),
  lytbmrrw_617: TASKS.map(([name, type1, goal, open, count], index) => ({
    key: index + 1,
    ...PERIOD,
    name,
    type1,
    cs: [goal],
    open,
    reward: [hammers(count)],
  })),
  lytbzl_617: Array.from({ length: 10 }, (_, index) => ({
    key: index + 1,
    ...PERIOD,
    cs: 3 * (index + 1),
    reward1: [[JADE, 0, 30 + 10 * index]],
    reward2: [
      [1, 1124, 2 + index],
      [1, 1145, 3 + index],
      [JADE, 0, 80 + 20 * index],
    ],
  })),
  lytbphjc_617: PLACES.map(([first, last, ml2, jade], index) => ({
    key: index + 1,
    ...PERIOD,
    mc: [first, last],
    ml2,
    reward: [[JADE, 0, jade], hammers(Math.ceil(jade / 100))],
  })),
  zl_010: [{ id: 8001, lx: PassKind.TreasureHunt, ...PERIOD, cz: PASS_PRODUCT }],
  chongzhi_602: [product(PASS_PRODUCT, 98, '寻宝战令'), product(PAID_GIFT, 68, '金锤珍藏')],
  daoju_201: [
    {
      id: HAMMER,
      name: '寻宝金锤',
      icon: HAMMER,
      quality: 4,
      leixing: item_type.cost,
      miaoshu: '敲开灵蛋所用，每日任务与礼包皆可得。',
      get: [UIConstEnum.treasure_task],
    },
  ],
  xtcs_206: [
    { id: Constant.Hammer, other: [hammers(1)] },
    // So many places are shown.
    { id: 212_503, num: 20 },
  ],
  h_124: PAGES.map(({ id, beast }) => ({ id, bjt: 'shopBg', lhid: kindCalled(beast) })),
  huodong_209: PAGES.map(({ id, name, icon }, index) => ({
    id,
    type: id,
    main_icon: treasure_main,
    name,
    icon,
    paixu: index,
  })),
  xitong_204: PAGES.map(({ id, name }) => ({ ID: id, name, or: 1, ios: 1 })),
  shuoming_603: [
    {
      id: 3301,
      neirong: [
        '[b]灵蛋寻宝[/b]',
        '1. 每敲一枚灵蛋消耗一把[color=#0b6000]寻宝金锤[/color]，必得奖励。',
        '2. 每层有一枚灵蛋藏着通往下一层的路，找到它即可上楼。',
        '3. 越过奖励所在的楼层后，可领取层数奖励与自选的大奖。',
        '4. 排行的奖励在活动结束后通过邮件发放。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
