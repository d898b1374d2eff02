/*
 * Makes the table rows of the KunLun event: a pass with three tracks, a ladder of gifts, tasks,
 * sources of points, a ranking and the pages that show them. Short lists such as GIFTS, TASKS and
 * PLACES hold the values, and the export unfolds them into rows. Points tie the parts together:
 * tasks and sources bring them, the pass and its box ask for them, and the first places of the
 * ranking require them.
 */
import { item_type, MAIN_TYPE } from '@/core/enums/ComConst';
import { kindCalled } from '@/pets/YiShou/kinds';
import { TaskKind } from '@/player/Task/TaskKind';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { ADVANCED, LUXURY, POINTS, SOURCES } from './kunlun';

/**
 * Merges these row types into the shared Tables interface, so the new tables are known by name and
 * type wherever that interface is used.
 */
declare module '@/tables/Tables' {
  interface Tables {
    klzl_614: klzl_614;
    klzllb_614: klzllb_614;
    klzlrw_614: klzlrw_614;
    klzlhy_614: klzlhy_614;
    klzlph_614: klzlph_614;
  }

  /** The pass: from so many points on, what its three tracks bring. */
  interface klzl_614 {
    readonly id: number;
    readonly qs: number;
    /**
     * Counted in total, not from the step before.
     */
    readonly jf: number;
    /** The first two show their first entry. */
    readonly reward1: GoodsList;
    readonly reward2: GoodsList;
    readonly reward3: GoodsList;
  }

  /** The ladder of gifts. */
  interface klzllb_614 {
    readonly id: number;
    readonly key: number;
    readonly qishu: number;
    /** From 1 on. */
    readonly paixu: number;
    readonly name: string;
    /** The page of its colour. */
    readonly colour: number;
    /** 1 for a free one; any other has a product. */
    readonly free: number;
    /**
     * The number of its product in chongzhi_602, 0 for a free gift.
     */
    readonly charge: number;
    /** How often it can be had. */
    readonly time: number;
    readonly award: GoodsList;
  }

  interface klzlrw_614 {
    readonly key: number;
    readonly qs: number;
    /** 1 for the day, 2 for the whole event. */
    readonly type: number;
    readonly ms: string;
    readonly cs: number;
    readonly award: GoodsList;
    readonly go: number;
    /** What it counts. */
    readonly kind: TaskKind;
  }

  /** What brings points. */
  interface klzlhy_614 {
    readonly id: number;
    readonly key: number;
    readonly qs: number;
    /** Listed while this system is open. */
    readonly appear: number;
    readonly name: string;
    readonly describe: string;
    /**
     * The points that the source can bring at most.
     */
    readonly limit: number;
    /** The picture of its card. */
    readonly kp: string;
    readonly go: number;
  }

  /** What the places of the ranking bring. */
  interface klzlph_614 {
    readonly id: number;
    readonly qs: number;
    /**
     * First place of the range; b_rank is the last, and both belong to it: 4 and 10 cover seven
     * places.
     */
    readonly s_rank: number;
    readonly b_rank: number;
    readonly award: GoodsList;
    /** The points that the first three places take. */
    readonly limit: number;
  }
}

const { kunlun, kunlun_zl, kunlun_day, kunlun_active, kunlun_task } = UIConstEnum;
const { MainLineChallenge, MainLineGuaji, fuhuaYeQian, Equip, zongzu_main, daily_trial } = UIConstEnum;
/**
 * Spread into the rows whose column is called qs. klzllb_614 calls it qishu and takes the number
 * itself.
 */
const PERIOD = { qs: 1 };
/**
 * A gift's product is this plus its index in GIFTS, so a gift put in between moves the numbers of
 * those after it.
 */
const FIRST_GIFT = 614_010;

/**
 * Each step takes 250 points, so the pass is full at 3000.
 */
const STEPS = fromTo(1, 12);
const DAILY = 1;
const CHALLENGE = 2;

type Gift = readonly [name: string, price: number, ...GoodsList];

/**
 * Free and paid gifts take turns, and since they are taken in order, a free one has to be claimed
 * before the paid one after it can be bought. A price of 0 marks a free gift; colour, free and
 * charge all follow from it.
 */
const GIFTS: readonly Gift[] = [
  ['雪莲小礼', 0, [JADE, 0, 60], [1, 1001, 5]],
  ['玉虚礼包', 6, [JADE, 0, 120], [1, 1120, 5], [1, 1202, 10]],
  ['瑶池小礼', 0, [JADE, 0, 80], [1, 1115, 2]],
  ['瑶池礼包', 12, [JADE, 0, 180], [1, 1124, 5], [1, 1122, 3]],
  ['玄圃小礼', 0, [STONES, 0, 100_000], [1, 1118, 3]],
  ['玄圃礼包', 30, [JADE, 0, 400], [1, 1145, 10], [1, 1102, 1]],
  ['天墉小礼', 0, [JADE, 0, 100], [1, 1145, 3]],
  ['天墉礼包', 68, [JADE, 0, 900], [1, 1301, 2], [1, 1124, 10]],
];

type Task = readonly [
  key: number,
  type: number,
  text: string,
  TaskKind,
  goal: number,
  screen: number,
  points: number,
];

/**
 * The points must be even, since the jade of a task is half of them: 30 points come with 15 jade.
 * The login has no screen to go to, hence its 0.
 */
const TASKS: readonly Task[] = [
  [1, DAILY, '挑战主线妖兽', TaskKind.Battle, 3, MainLineChallenge, 30],
  [2, DAILY, '快速挂机', TaskKind.QuickIdle, 1, MainLineGuaji, 30],
  [3, DAILY, '孵化异兽', TaskKind.Hatch, 2, fuhuaYeQian, 40],
  [TaskKind.GuildWorship, DAILY, '参与宗族祭祀', TaskKind.GuildWorship, 1, zongzu_main, 30],
  [101, CHALLENGE, '累计登录', TaskKind.Login, 5, 0, 200],
  [102, CHALLENGE, '累计孵化异兽', TaskKind.Hatch, 30, fuhuaYeQian, 300],
  [103, CHALLENGE, '累计扫荡试炼', TaskKind.SweepTrial, 10, daily_trial, 200],
  [104, CHALLENGE, '累计强化装备', TaskKind.StrengthenEquipment, 50, Equip, 200],
];

/**
 * First place, last place, jade and the points needed. The ranges follow each other without a gap
 * up to 50, which is also the number of places shown. The jade has to be a multiple of 40, as the
 * other award is a fortieth of it: 2000 gives 50 pieces.
 */
const PLACES = [
  [1, 1, 2000, 3000],
  [2, 2, 1600, 2500],
  [3, 3, 1200, 2000],
  [4, 10, 800, 0],
  [11, 50, 400, 0],
] as const;

/**
 * A page goes into h_124, huodong_209 and xitong_204 under the same id, so a new one needs just a
 * line here. Its place in this list becomes its paixu among the activities.
 */
const PAGES = [
  { id: kunlun_zl, name: '昆仑战令', icon: 'kunlun-pass', beast: 'luanniao' },
  { id: kunlun_day, name: '昆仑礼包', icon: 'kunlun-gifts', beast: 'yutu' },
  { id: kunlun_active, name: '积分来源', icon: 'kunlun-sources', beast: 'qilin' },
  { id: kunlun_task, name: '昆仑任务', icon: 'kunlun-tasks', beast: 'baize' },
] as const;

/**
 * Step 4 shows how the tracks are made: jf is 250 * 4 = 1000, reward1 has 30 + 10 * 4 = 70 jade,
 * as only each third step gives an item there, reward2 has 6 of item 1120, and reward3 has 4 of
 * 1124, 4 of 1145 and 140 jade. A gift with price 0 gets charge 0 and no product, because flatMap
 * drops the empty array; the one at index 1 becomes product 614011 in both tables.
 */
export default {
  klzl_614: STEPS.map((step) => ({
    id: step,
    ...PERIOD,
    jf: 250 * step,
    reward1: [step % 3 ? [JADE, 0, 30 + 10 * step] : [1, 1145, 2]],
    reward2: [step % 2 ? [1, 1001, 5 + step] : [1, 1120, 2 + step]],
    reward3: [
      [1, 1124, 2 + Math.ceil(step / 3)],
      [1, 1145, 2 + Math.ceil(step / 2)],
      [JADE, 0, 60 + 20 * step],
    ],
  })),
  klzllb_614: GIFTS.map(([name, price, ...award], index) => ({
    id: index + 1,
    key: index + 1,
    qishu: PERIOD.qs,
    paixu: index + 1,
    name,
    award,
    time: 1,
    colour: Number(price > 0),
    free: Number(!price),
    charge: price && FIRST_GIFT + index,
  })),
  klzlrw_614: TASKS.map(([key, type, ms, kind, cs, go, points]) => ({
    key,
    ...PERIOD,
    type,
    ms,
    kind,
    cs,
    go,
    award: [
      [POINTS, 0, points],
      [JADE, 0, points / 2],
    ],
  })),
  klzlhy_614: SOURCES.map(({ kind, name, deed, points, limit, screen, beast }) => ({
    id: kind,
    key: kind,
    ...PERIOD,
    appear: screen,
    go: screen,
    name,
    limit,
    describe: `每次${deed}可得${points}积分`,
    kp: String(kindCalled(beast)),
  })),
  klzlph_614: PLACES.map(([s_rank, b_rank, jade, limit], index) => ({
    id: index + 1,
    ...PERIOD,
    s_rank,
    b_rank,
    limit,
    award: [
      [JADE, 0, jade],
      [1, 1145, jade / 40],
    ],
  })),
  zl_010: [ADVANCED, LUXURY].map((cz, index) => ({ id: 7001 + index, lx: PassKind.KunLun, ...PERIOD, cz })),
  chongzhi_602: [
    product(ADVANCED, 68, '进阶战令'),
    product(LUXURY, 128, '豪华战令'),
    ...GIFTS.flatMap(([name, price], index) => (price ? product(FIRST_GIFT + index, price, name) : [])),
  ],
  daoju_201: [
    {
      id: POINTS,
      name: '昆仑积分',
      icon: 'kunlun-points',
      quality: 3,
      leixing: item_type.huobi,
      miaoshu: '昆仑盛会期间各处历练所得，积得越多，战令的奖励越厚。',
    },
  ],
  xtcs_206: [
    // So many points more fill the box, with its reward.
    { id: Constant.Box, num: 500, other: [[1, 1102, 1]] },
    // So many places are shown.
    { id: 212_202, num: 50 },
  ],
  h_124: PAGES.map(({ id, beast }) => ({ id, bjt: 'kunlunBg', lhid: kindCalled(beast) })),
  huodong_209: PAGES.map(({ id, name, icon }, index) => ({
    id,
    type: id,
    main_icon: kunlun,
    name,
    icon,
    paixu: index,
  })),
  xitong_204: [
    ...PAGES.map(({ id, name }) => ({ ID: id, name, or: 1, ios: 1 })),
    {
      ID: kunlun,
      name: '昆仑盛会',
      icon: 'kunlun',
      or: 1,
      ios: 1,
      weizhi: MAIN_TYPE.LEFTUP_BOTTOM_0,
      paixu: 14,
    },
  ],
  shuoming_603: [
    {
      id: 2901,
      neirong: [
        '[b]昆仑战令[/b]',
        '1. 活动期间游历、试炼、孵化等皆可获得[color=#0b6000]昆仑积分[/color]。',
        '2. 积分达到要求时可领取免费奖励；解锁进阶或豪华战令后，还可领取对应的奖励。',
        '3. 战令满级后，每多得500积分可开启一次宝箱，须已解锁进阶或豪华战令。',
        '4. 积分排行的奖励在活动结束后通过邮件发放。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
