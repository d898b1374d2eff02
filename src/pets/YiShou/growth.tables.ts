import { item_type } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { attributesAt, FEATHER, levelCapOf, MOST_STARS, powerAt, SOUL_FLAME } from './growth';
import { Calling } from './kinds';

declare module '@/tables/Tables' {
  interface Tables {
    ysjie_209: ysjie_209;
    yssj_209: yssj_209;
    ysdjxz_209: ysdjxz_209;
  }

  /** Steps. */
  interface ysjie_209 {
    readonly ID: number;
    /** The level at which the step ends; 0 for the last one. */
    readonly level: number;
    /** What the next step costs. */
    readonly loss: GoodsList;
    /** What all steps up to this one have cost. */
    readonly itemReturn: GoodsList;
    /** By calling. */
    readonly [attributes: `attr${number}`]: AttributeList;
  }

  /** Levels. */
  interface yssj_209 {
    readonly ID: number;
    /** What the next level costs; "0" at the top. */
    readonly loss: GoodsList | '0';
    /** What all levels up to this one have cost. */
    readonly rebornReturn: GoodsList;
    readonly power: number;
    /** By calling. */
    readonly [attributes: `attr${number}`]: AttributeList;
  }

  /** Levels that wait until the first pets have come after. */
  interface ysdjxz_209 {
    readonly ID: number;
    readonly other_level: number;
  }
}

const TOP_LEVEL = levelCapOf(MOST_STARS);
const LEVELS_A_STEP = 40;
const STEPS = 7;

/** From such a level on a pet waits for the others, and for which level of theirs. */
const LIMITS = [
  [200, 140],
  [160, 80],
  [120, 40],
] as const;

/** What steps give: life, attack and the two defences, by other numbers than those of levels. */
const OF_STEPS = [
  [51, '生命'],
  [53, '攻击'],
  [27, '物防'],
  [28, '法防'],
] as const;
/** Each step gives as much as so many of the first levels. */
const LEVELS_IN_A_STEP = 6;

/** Attributes beyond life, attack and defence, all of them percentages. */
const SPECIALS = [
  [205, '暴击'],
  [206, '抗暴'],
  [207, '命中'],
  [208, '闪避'],
  [209, '格挡'],
  [210, '破格'],
  [211, '控制'],
  [212, '免控'],
  [215, '治疗'],
  [216, '受疗'],
  [217, '吸血'],
  [218, '反伤'],
  [401, '增伤'],
  [402, '减伤'],
  [403, '暴击增伤'],
  [404, '暴击减伤'],
  [411, '克火增伤'],
  [412, '克水增伤'],
  [413, '克木增伤'],
  [414, '克土增伤'],
] as const;

const callings = [Calling.Fighter, Calling.Guardian, Calling.Sorcerer, Calling.Healer];

function byCalling(attributesOf: (calling: Calling) => AttributeList | string) {
  return Object.fromEntries(callings.map((calling) => [`attr${calling}`, attributesOf(calling)]));
}

const costOfLevel = (level: number): GoodsList => [
  [STONES, 0, 100 * level],
  [1, FEATHER, Math.ceil(level / 10)],
];
const costOfStep = (number: number): GoodsList => [
  [STONES, 0, 5000 * number],
  [1, FEATHER, 20 * number],
];

/** What the first levels or steps cost together. */
function together(count: number, costOf: (number: number) => GoodsList): GoodsList {
  const costs = fromTo(1, count).map(costOf);
  return costOf(1).map(([type, id], place) => {
    return [type, id, costs.reduce((sum, cost) => sum + (cost[place]?.[2] ?? 0), 0)];
  });
}

function attributesOfStep(step: number, calling: Calling): AttributeList {
  const values = attributesAt(LEVELS_IN_A_STEP * step, calling);
  return OF_STEPS.map(([id], place) => [id, values[place]?.[1] ?? 0]);
}

export default {
  // Its lists are written as JSON.
  yssj_209: fromTo(1, TOP_LEVEL).map((level) => ({
    ID: level,
    loss: level < TOP_LEVEL ? JSON.stringify(costOfLevel(level)) : '0',
    rebornReturn: together(level - 1, costOfLevel),
    power: powerAt(level),
    ...byCalling((calling) => JSON.stringify(attributesAt(level, calling))),
  })),
  // The last step has no end.
  ysjie_209: fromTo(1, STEPS).map((number) => ({
    ID: number - 1,
    level: number < STEPS ? LEVELS_A_STEP * number : 0,
    loss: number < STEPS ? costOfStep(number) : [],
    itemReturn: together(number - 1, costOfStep),
    ...byCalling((calling) => attributesOfStep(number - 1, calling)),
  })),
  ysdjxz_209: fromTo(1, TOP_LEVEL).flatMap((level) => {
    const limit = LIMITS.find(([from]) => level >= from);
    return limit ? { ID: level, other_level: limit[1] } : [];
  }),
  sx_005: [
    ...OF_STEPS.map(([id, name]) => ({ id, name, type: 1 })),
    ...SPECIALS.map(([id, name]) => ({ id, name, type: 2 })),
  ],
  // Below this level pets rise by several levels at once.
  xtcs_206: [{ id: Constant.FirstSlowLevel, num: 100 }],
  daoju_201: [
    {
      id: FEATHER,
      name: '凤羽',
      icon: FEATHER,
      quality: 4,
      leixing: item_type.cost,
      miaoshu: '凤凰换下的尾羽，异兽衔之可长修为。',
      get: [UIConstEnum.MainLineGuaji, UIConstEnum.demon_tower],
      tiaozhuan: UIConstEnum.yishou,
    },
    {
      id: SOUL_FLAME,
      name: '魂火',
      icon: SOUL_FLAME,
      quality: 5,
      leixing: item_type.cost,
      miaoshu: '上古异兽留下的一点魂火，升星时用来点亮星辰。',
      get: [UIConstEnum.fusangshu_bingjie, UIConstEnum.task_zl],
      tiaozhuan: UIConstEnum.yishou,
    },
  ],
} satisfies TableRows;
