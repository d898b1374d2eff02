/*
 * Builds the table rows of the realms: spirits at each level, boxes, the two passes, and the item,
 * menu entry, rules and error texts around them. Most rows are computed from REALMS, SPIRITS and
 * short lists of steps, so ids follow from position and reordering those lists changes the ids.
 * The interfaces at the top add the row types to the shared Tables.
 */
import { MAIN_TYPE } from '@/core/enums/ComConst';
import type { OpenCondition } from '@/core/unlock/openConditions';
import { COCOON, crystalOf, DEW, LOTUS, SAND, SPIRITS } from '@/growth/YaoLing/spirits';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { LEVELS, REALMS, STAMINA, spiritsOf, stageOf } from './realms';

declare module '@/tables/Tables' {
  interface Tables {
    ylmjfb_271: ylmjfb_271;
    ylmjbx_271: ylmjbx_271;
    ylmjzl_271: ylmjzl_271;
    /**
     * Both passes have steps of the same shape, so they share one row type.
     */
    ylzl_271: ylmjzl_271;
  }

  interface ylmjlx_271 {
    readonly name: string;
    /** On which days of the week it is open, Sunday being 7. */
    readonly kq: readonly number[];
    /** Its spirits. */
    readonly dyyl: readonly number[];
    /** What the formation screen tells of it. */
    readonly dyms: string;
  }

  /** A spirit at a level, and what it brings when it is swept, or beaten for the first time. */
  interface ylmjfb_271 {
    /**
     * Made by stageOf from spirit and level, so one number tells both.
     */
    readonly id: number;
    /**
     * A single spirit's id here, while the realm's field of the same name holds a list.
     */
    readonly dyyl: number;
    readonly mjdj: number;
    /**
     * Crystals grow by one every four levels: level 10 gives 3 + 2 = 5.
     */
    readonly reward1: GoodsList;
    /**
     * At level 10 these are 4 cocoons, 20 lotus and 20 jade.
     */
    readonly reward2: GoodsList;
  }

  /** Boxes of a realm, for so many spirits of a level. */
  interface ylmjbx_271 {
    /**
     * A hundred for each realm plus the box's place: the third box of realm 2 is 203.
     */
    readonly bh: number;
    readonly mjlx: number;
    /**
     * The level that the spirits have to reach.
     */
    readonly tj: number;
    /**
     * The box's own level, its place from 1 to 15; the sixth box has 6 here though it asks for
     * level 13.
     */
    readonly bxdj: number;
    readonly reward: GoodsList;
  }

  /** Steps of the passes, free and paid. */
  interface ylmjzl_271 {
    readonly ID: number;
    /**
     * The total progress a step needs, counted from the start of the pass and not from the step
     * before.
     */
    readonly gxcs: number;
    readonly reward1: GoodsList;
    readonly reward2: GoodsList;
  }
}

const { yaoLingMiJing_Main } = UIConstEnum;
/**
 * Has to rise, as a later box stands for a higher level. The gaps are 2 up to level 10 and 3 from
 * there.
 */
const BOX_LEVELS = [2, 4, 6, 8, 10, 13, 16, 19, 22, 25, 28, 31, 34, 37, 40];
const STEPS = 15;
/** The stage of the road that opens it. */
const OPEN: readonly OpenCondition[] = [[1, 2005]];
const CARD_PASS = 8002;
const POWER_PASS = 8003;
/**
 * Each id links a pass to the product that is bought for it, so both tables below take it from
 * here.
 */
const [CARD_PRODUCT, POWER_PRODUCT] = [271_101, 271_102];

const levels = fromTo(1, LEVELS);
/**
 * Makes the steps of one pass, its needs rising evenly and its goods with each step. With every at
 * 5, step 3 needs 15 and gives 7 of the material for free; the paid side gives 14, with 2 dew and
 * 80 jade.
 */
const steps = (every: number, material: number) =>
  Array.from({ length: STEPS }, (_, index) => ({
    ID: index + 1,
    gxcs: every * (index + 1),
    reward1: [[1, material, 5 + index]] as GoodsList,
    reward2: [
      [1, material, 10 + 2 * index],
      [1, DEW, 2],
      [JADE, 0, 60 + 10 * index],
    ] as GoodsList,
  }));

/**
 * Realms are numbered from 1 while the arrays start at 0, hence the added ones. The realm number
 * also picks the crystal in its boxes, so the order of REALMS has to agree with the elements, as
 * does the list of element names in the formation text.
 */
export default {
  ylmjlx_271: REALMS.map(({ name, days }, index) => ({
    bh: index + 1,
    name,
    kq: days,
    zdzy: index + 1,
    tszy: 1,
    dyyl: spiritsOf(index + 1).map(({ id }) => id),
    dyms: `仅限${['火', '水', '木', '土'][index]}系异兽\n混沌至多一只`,
  })),
  ylmjfb_271: SPIRITS.flatMap(({ id, element }) =>
    levels.map((level) => ({
      id: stageOf(id, level),
      dyyl: id,
      mjdj: level,
      reward1: [[1, crystalOf(element), 3 + Math.floor(level / 4)]],
      reward2: [
        [1, COCOON, 2 + Math.floor(level / 5)],
        [1, LOTUS, 10 + level],
        [JADE, 0, 20],
      ],
    })),
  ),
  ylmjbx_271: REALMS.flatMap((_, realm) =>
    BOX_LEVELS.map((level, index) => ({
      bh: 100 * (realm + 1) + index + 1,
      mjlx: realm + 1,
      tj: level,
      bxdj: index + 1,
      reward: [
        [1, crystalOf(realm + 1), 10 + 5 * index],
        [1, SAND, 5 + index],
        [JADE, 0, 50 + 10 * index],
      ],
    })),
  ),
  ylmjzl_271: steps(5, SAND),
  ylzl_271: steps(6, COCOON),
  zl_010: [
    { id: CARD_PASS, name: '秘境战令', cz: CARD_PRODUCT, tj: '消耗体力' },
    { id: POWER_PASS, name: '妖灵战令', cz: POWER_PRODUCT, tj: '战胜妖灵' },
  ].map((pass) => ({ ...pass, lx: PassKind.YaoLingMiJing, mf: '免费', jj: '进阶', bjt: 'spiritRealm' })),
  chongzhi_602: [product(CARD_PRODUCT, 68, '秘境战令'), product(POWER_PRODUCT, 98, '妖灵战令')],
  daoju_201: [
    {
      id: STAMINA,
      name: '秘境体力',
      icon: STAMINA,
      quality: 3,
      miaoshu: '每次挑战或扫荡秘境消耗一点，每日8:00恢复。',
    },
  ],
  xtcs_206: [
    { id: 215_503, other: [[1, STAMINA, 1]] },
    // Jade for a stamina.
    { id: Constant.StaminaPrice, num: 50 },
  ],
  xitong_204: [
    {
      ID: yaoLingMiJing_Main,
      name: '妖灵秘境',
      icon: 'spirit-realm',
      weizhi: MAIN_TYPE.LEFTUP_BOTTOM_0,
      paixu: 0,
      ios: 1,
      open: OPEN,
      xianshi: JSON.stringify(OPEN),
    },
  ],
  shuoming_603: [
    {
      id: yaoLingMiJing_Main,
      neirong: [
        '[b]妖灵秘境[/b]',
        '1. 四处秘境各在每周的[color=#0b6000]几日[/color]开启，境中各有四只妖灵。',
        '2. 击败妖灵后，它的秘境等级提升，下次更强，奖励也更厚。',
        '3. 等级高于1级的妖灵可以直接[color=#0b6000]扫荡[/color]。',
        '4. 四只妖灵都达到要求的等级，即可领取该秘境的宝匣。',
        '5. 挑战与扫荡消耗体力，推进秘境战令；战胜妖灵推进妖灵战令。',
      ].join('\n'),
    },
  ],
  ztm_007: [
    { id: 24_201, wz: '体力不足' },
    { id: 24_203, wz: '秘境今日未开启' },
    { id: 24_205, wz: '上阵异兽不符合秘境要求，请重新布阵' },
    { id: 24_211, wz: '妖灵高于1级后方可扫荡' },
  ],
} satisfies TableRows;
