import { item_type } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';
import type { GoodsList } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import {
  attributesAt,
  FEATHER,
  levelCapOf,
  petsForStarAfter,
  powerAt,
  qualityOf,
  SOUL_FLAME,
} from './growth';
import { Calling } from './kinds';
import { PetCost, type PetCosts } from './PetCost';

declare module '@/tables/Tables' {
  interface Tables {
    ysjie_209: ysjie_209;
    yssj_209: yssj_209;
    ysdjxz_209: ysdjxz_209;
    ysxj_209: ysxj_209;
  }

  interface ysstar_209 {
    readonly name: string;
    /** The highest level with so many stars. */
    readonly level_max: number;
    /** What the next star costs. */
    readonly item: GoodsList;
    readonly hero: PetCosts;
  }

  interface yshysj_209 {
    /** What the next stage costs. */
    readonly ysxh: PetCosts;
  }

  /** Steps. */
  interface ysjie_209 {
    readonly ID: number;
    /** The level at which the step ends; 0 for the last one. */
    readonly level: number;
    /** What the next step costs. */
    readonly loss: GoodsList;
  }

  /** Levels. */
  interface yssj_209 {
    readonly ID: number;
    /** What the next level costs; "0" at the top. */
    readonly loss: GoodsList | '0';
    readonly power: number;
    /** By calling. */
    readonly [attributes: `attr${number}`]: AttributeList;
  }

  /** Levels that wait until the first pets have come after. */
  interface ysdjxz_209 {
    readonly ID: number;
    readonly other_level: number;
  }

  /** Immortal steps: the star to which they lead × 100 + 1 to 4. */
  interface ysxj_209 {
    readonly ID: number;
    readonly item: GoodsList;
    readonly hero: PetCosts;
  }
}

const LING_SHI = 5;
const MOST_STARS = 25;
/** Stars that are reached by immortal steps. */
const IMMORTAL_STARS = [16, 17, 18, 19, 20, 21];
const IMMORTAL_STEPS = [1, 2, 3, 4];
const LEVELS_A_STEP = 40;
const STEPS = 7;
const CHAOS_STAGES = 6;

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
const numbers = (count: number) => Array.from({ length: count }, (_, index) => index + 1);

export default {
  ysstar_209: numbers(MOST_STARS).map((star) => ({
    ID: star,
    color: qualityOf(star),
    level_max: levelCapOf(star),
    item: star < MOST_STARS ? [[1, SOUL_FLAME, 20 * star] as const] : [],
    hero: star < MOST_STARS ? petsForStarAfter(star) : [],
  })),
  yssj_209: numbers(levelCapOf(MOST_STARS)).map((level) => ({
    ID: level,
    loss:
      level < levelCapOf(MOST_STARS)
        ? [[LING_SHI, 0, 100 * level] as const, [1, FEATHER, Math.ceil(level / 10)] as const]
        : '0',
    power: powerAt(level),
    ...Object.fromEntries(callings.map((calling) => [`attr${calling}`, attributesAt(level, calling)])),
  })),
  // The last step has no end.
  ysjie_209: numbers(STEPS).map((number) => ({
    ID: number - 1,
    level: number < STEPS ? LEVELS_A_STEP * number : 0,
    loss: number < STEPS ? [[LING_SHI, 0, 5000 * number] as const, [1, FEATHER, 20 * number] as const] : [],
  })),
  ysdjxz_209: [
    { ID: 120, other_level: 40 },
    { ID: 160, other_level: 80 },
    { ID: 200, other_level: 140 },
  ],
  ysxj_209: IMMORTAL_STARS.flatMap((star) =>
    IMMORTAL_STEPS.map((step) => ({
      ID: 100 * star + step,
      item: [[1, SOUL_FLAME, 40 * step] as const],
      hero: [[PetCost.SameCamp, 5, 1] as const],
    })),
  ),
  yshysj_209: numbers(CHAOS_STAGES).map((number) => ({
    ID: number - 1,
    pz: Math.floor((number - 1) / 2),
    hy: number - 1,
    ysxh: number < CHAOS_STAGES ? [[PetCost.SameKind, 0, 1] as const] : [],
  })),
  sx_005: SPECIALS.map(([id, name]) => ({ id, name, type: 2 })),
  // From this star on immortal steps lead to the next one.
  xtcs_206: [{ id: 101006, num: 15 }],
  daoju_201: [
    {
      id: FEATHER,
      name: '凤羽',
      icon: FEATHER,
      quality: 4,
      leixing: item_type.cost,
      miaoshu: '凤凰换下的尾羽，异兽衔之可长修为。',
      tiaozhuan: UIConstEnum.yishou,
    },
    {
      id: SOUL_FLAME,
      name: '魂火',
      icon: SOUL_FLAME,
      quality: 5,
      leixing: item_type.cost,
      miaoshu: '上古异兽留下的一点魂火，升星时用来点亮星辰。',
      tiaozhuan: UIConstEnum.yishou,
    },
  ],
} satisfies TableRows;
