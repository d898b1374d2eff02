/*
 * Declares the tables of the divine abilities and their draws, and fills them, mostly by deriving
 * rows from the lists in abilities. An ability's id is its place in ABILITIES counted from 1;
 * st_265 leads through group to the units, whose rows in stsx_265 hold prices and attributes by
 * star. Both the server and the controller read these rows, so their order and ids matter to both.
 * Moving an ability within the list changes its id.
 */
import { item_type } from '@/core/enums/ComConst';
import type { AttributeList } from '@/tables/attributeLists';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE } from '@/tables/GoodsList';
import type { Pack } from '@/tables/Pack';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ABILITIES, DRAW_ITEMS, MOST_STARS, SCROLL, SCROLLS, UNITS, unitId } from './abilities';
import { Constant } from './constants';

/**
 * Merges the new tables into the shared interface, so that a lookup by table name is typed
 * elsewhere too.
 */
declare module '@/tables/Tables' {
  interface Tables {
    st_265: st_265;
    stsx_265: stsx_265;
    stjn_265: stjn_265;
    styx_266: styx_266;
    styxjc_266: styxjc_266;
    /** Packs beside the draws. */
    styxlb_266: Pack;
  }

  /** Divine abilities. */
  interface st_265 {
    /**
     * Counted from 1, as stjn_265 refers to it in st.
     */
    readonly ID: number;
    readonly type: number;
    readonly name: string;
    /** The frame of its card, and its picture. */
    readonly colour: number;
    readonly card: string;
    /** The page of its card: 1 when it is to be had for a time only. */
    readonly limit: number;
    /** The items that are its units. */
    readonly group: readonly number[];
    /** How many pets can hold it; more than two are all. */
    readonly num: number;
    readonly skill_icon: string;
    readonly skill_name: string;
    /** The most stars that a unit can have. */
    readonly star: number;
  }

  /** The rows of a unit are its stars from 0 on. */
  interface stsx_265 {
    /**
     * Ten times the item plus the star: unit 265_001 at star 2 has 2_650_012. This stays unique
     * only while a unit has fewer than ten stars.
     */
    readonly id: number;
    /**
     * The unit, which is also an item in the bag: its stars are paid with further copies of it.
     */
    readonly item: number;
    /**
     * Also the row's place among the rows of its unit. Server and controller both find a row by
     * using the star as an index, so the rows must run from 0 without a gap.
     */
    readonly star: number;
    readonly name: string;
    /** The price of the next star: goods, and fragments of a quality. */
    readonly cost1: GoodsList;
    /**
     * Empty when no fragments are needed. The server reads the first pair alone, so a second
     * quality would not be charged.
     */
    readonly cost2: readonly (readonly [quality: number, count: number])[];
    /**
     * The whole gain at this star, not the step from the one before: the server adds up one row
     * for each unit.
     */
    readonly attr: AttributeList;
  }

  /** The rows of an ability are the levels of its skill from 1 on. */
  interface stjn_265 {
    /**
     * Ten times the ability plus the level, such as 12 for level 2 of the first ability.
     */
    readonly id: number;
    readonly st: number;
    readonly star: number;
    readonly tips: string;
  }

  /** The two pools. */
  interface styx_266 {
    /**
     * The same number as in the enum Pool, by which the controller looks up the draw item.
     */
    readonly id: number;
    /** What a draw costs. */
    readonly dcxh: GoodsList;
  }

  /** Prizes of the pools. */
  interface styxjc_266 {
    readonly ID: number;
    /** 1 when the player can wish for it. */
    readonly sfxy: number;
    readonly reward: GoodsList;
  }
}

const { tianshu, guji } = DRAW_ITEMS;
/**
 * Joins the pack sold for money in styxlb_266 to its product in chongzhi_602, so both have to use
 * this number.
 */
const PAID_PACK = 266_001;
/** These stars take fragments too. */
const FROM_WITH_SCROLLS = 2;

/**
 * Star 0 is the unit before its activation. The skill has no such level, hence the slice(1)
 * further down.
 */
const STARS = fromTo(0, MOST_STARS);

/**
 * Units above quality 5 are paid with fragments of quality 5; lower ones with their own quality.
 */
const scrollQuality = (quality: number) => Math.min(5, quality);

/**
 * The price in a row is that of the next star, while its attributes are those of the star itself.
 * A unit of quality 5 at star 3 gives 60 * 5 * 3 = 900 attack, and its next star costs 4 copies
 * and 6 fragments of quality 5.
 */
function starRow({ id, name, quality }: (typeof UNITS)[number], star: number) {
  // The last star has nothing to buy. Its empty cost1 is what makes shentongRed pass over the row.
  const isLast = star === MOST_STARS;
  const needsScrolls = star >= FROM_WITH_SCROLLS && !isLast;
  return {
    id: 10 * id + star,
    item: id,
    star,
    name,
    cost1: isLast ? [] : [[1, id, star + 1] as const],
    cost2: needsScrolls ? [[scrollQuality(quality), 2 * star] as const] : [],
    attr: [
      [ATTACK, 60 * quality * star],
      [LIFE, 400 * quality * star],
      [ARMOUR, 15 * quality * star],
      [WARD, 15 * quality * star],
    ] as AttributeList,
  };
}

/**
 * The skill's text is computed too: 8 + 4 * star gives 12% at level 1 and 20% at level 3. Prizes
 * from quality 5 on can be wished for.
 */
export default {
  st_265: ABILITIES.map(({ name, card, quality, type, holders, skill, units, isLimited }, index) => ({
    ID: index + 1,
    type,
    name,
    colour: quality,
    card,
    limit: Number(!!isLimited),
    group: units.map((_, place) => unitId(index, place)),
    num: holders,
    skill_icon: skill,
    skill_name: name,
    star: MOST_STARS,
  })),
  stsx_265: UNITS.flatMap((unit) => STARS.map((star) => starRow(unit, star))),
  stjn_265: ABILITIES.flatMap(({ deed }, index) =>
    STARS.slice(1).map((star) => ({
      id: 10 * (index + 1) + star,
      st: index + 1,
      star,
      tips: deed(`[color=#0b6000]${8 + 4 * star}%[/color]`),
    })),
  ),
  styx_266: [
    { id: 1, dcxh: [[1, tianshu, 1]] },
    { id: 2, dcxh: [[1, guji, 1]] },
  ],
  styxjc_266: UNITS.map(({ id, quality }, index) => ({
    ID: index + 1,
    sfxy: Number(quality >= 5),
    reward: [[1, id, 1]],
  })),
  styxlb_266: [
    { id: 1, name: '晨读小礼', czlx: 1, xgcs: 1, reward: [[1, guji, 1]] },
    { id: 2, name: '古籍残页', czlx: 1, xgcs: 5, cost: [[JADE, 0, 80]], reward: [[1, guji, 1]] },
    {
      id: 3,
      name: '天书一卷',
      czlx: 2,
      xgcs: 3,
      cost: [[JADE, 0, 600]],
      reward: [
        [1, tianshu, 5],
        [1, 1145, 5],
        [1, 265_905, 5],
      ],
    },
    {
      id: 4,
      name: '藏经阁珍藏',
      czlx: 2,
      xgcs: 2,
      czsp: PAID_PACK,
      reward: [
        [1, tianshu, 10],
        [1, 265_904, 10],
      ],
    },
  ],
  chongzhi_602: [product(PAID_PACK, 30, '藏经阁珍藏')],
  shuoming_603: [
    {
      id: 3801,
      neirong: [
        '[b]神通[/b]',
        '1. 每门神通由数件根基组成，激活并升星可[color=#0b6000]提升异兽属性[/color]。',
        '2. 全部根基激活后方可参悟神通，神通等级与星级最低的根基相同。',
        '3. 神通可交给一只或两只异兽，也有的对全体异兽生效；每只异兽只能修习一门神通。',
        '4. 根基可在研习中获得。',
      ].join('\n'),
    },
    {
      id: 3802,
      neirong: [
        '[b]神通研习[/b]',
        '1. 研习天书前须先选择心愿，心愿可随时更换。',
        '2. 保底次数用尽时，[color=#0b6000]必得所选的心愿[/color]。',
        '3. 研习古籍无需心愿，可获得各门神通的根基。',
        '4. 礼包按每日或每周限购，到期重置。',
      ].join('\n'),
    },
  ],
  xtcs_206: [
    { id: 214_602, other: [[0, 1, 2, 3].map((ability) => unitId(ability, 0))] },
    {
      id: Constant.PackOfDraws,
      other: [
        [1, guji, 1],
        [JADE, 0, 100],
      ],
    },
  ],
  daoju_201: [
    ...UNITS.map(({ id, name, quality }) => ({
      id,
      name,
      icon: id,
      quality,
      leixing: item_type.cost,
      leixing2: 0,
      tiaozhuan: UIConstEnum.shenTong,
      get: [UIConstEnum.shenYanxi],
      miaoshu: '神通的根基，集齐一组方能参悟。',
    })),
    ...SCROLLS.slice(1).map(([quality, id, name]) => ({
      id,
      name,
      icon: id,
      quality,
      leixing: item_type.frag,
      leixing2: SCROLL,
      miaoshu: '集齐后可参悟神通。',
    })),
    {
      id: tianshu,
      name: '天书签',
      icon: tianshu,
      quality: 5,
      leixing: item_type.cost,
      leixing2: 0,
      miaoshu: '翻开天书，心愿所指。',
    },
    {
      id: guji,
      name: '古籍签',
      icon: guji,
      quality: 4,
      leixing: item_type.cost,
      leixing2: 0,
      miaoshu: '翻阅古籍，偶有所得。',
    },
  ],
  xitong_204: [
    { ID: UIConstEnum.shenTong, name: '神通' },
    { ID: UIConstEnum.shenYanxi, name: '研习' },
  ],
  ztm_007: [{ id: 31_901, wz: '神通未激活' }],
  xbq_117: [
    { id: 10_830_003, name: '混元' },
    { id: 10_830_002, name: '天罡' },
    { id: 10_830_001, name: '地煞' },
    { id: UIConstEnum.shenYanxi, name: '神通' },
  ],
} satisfies TableRows;
