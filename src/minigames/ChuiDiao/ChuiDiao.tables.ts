/*
 * Builds the table rows of the fishing game from `WATERS` and a few constants. The interfaces give
 * the types of the game's own tables, and the default export holds their rows together with those
 * for shared tables, such as items, passes and settings. Ids tie them together: a fish's item
 * stands both in its own row and among the items, and one number links the pass with its product.
 */
import { AttrNameConst } from '@/core/enums/AttrNameConst';
import { item_type } from '@/core/enums/ComConst';
import { TaskKind } from '@/player/Task/TaskKind';
import type { AttributeList } from '@/tables/attributeLists';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, JADE, STONES } from '@/tables/GoodsList';
import { PassKind } from '@/tables/PassKind';
import { product } from '@/tables/product';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { Constant } from './constants';
import { BAIT, BAMBOO, Quality, WATERS } from './fishes';

/**
 * Declaration merging adds these names to the `Tables` of that module.
 */
declare module '@/tables/Tables' {
  interface Tables {
    cdfish_255: cdfish_255;
    cdsy_255: cdsy_255;
    cdlv_255: cdlv_255;
    cdyg_255: cdyg_255;
    cdcj_255: cdcj_255;
    cdzl_255: cdzl_255;
  }

  interface cdfish_255 {
    readonly ID: number;
    /** Its water area. */
    readonly sy: number;
    /**
     * Its number also enters the attributes, so a new quality changes more than the colour and the
     * order.
     */
    readonly pz: Quality;
    readonly name: string;
    /** The first entry is what a level takes; its picture is that of the fish. */
    readonly item: GoodsList;
    /** What each level gives. */
    readonly sx: AttributeList;
  }

  interface cdsy_255 {
    readonly ID: number;
    readonly name: string;
    /** The fishing level that unlocks it. */
    readonly cdlv: number;
    /**
     * `water` with the ID; the pictures use the same name under `ChuiDiao/`.
     */
    readonly pic: string;
  }

  interface cdlv_255 {
    readonly lv: number;
    /** Fills the level. */
    readonly exp: number;
  }

  /** The rod by its stars. */
  interface cdyg_255 {
    readonly ID: number;
    /** In hundredths of a percent. */
    readonly jcbl: number;
    /** What the next star costs. */
    readonly reduce: GoodsList;
  }

  // Each goal is a row of its own, and the goals of a line share `cjlx`.
  interface cdcj_255 {
    readonly ID: number;
    /** Of a line only one achievement is shown. */
    readonly cjlx: number;
    /**
     * Already has the goal in place of `{0}`.
     */
    readonly ms: string;
    /**
     * Holds the goal as its single entry.
     */
    readonly cs: readonly number[];
    readonly reward: GoodsList;
    /** The screen that leads there. */
    readonly tz: number;
    readonly kind: TaskKind;
  }

  interface cdzl_255 {
    readonly id: number;
    /**
     * The points that reach the step, from 20 up to 300.
     */
    readonly cs: number;
    /**
     * For the free track, while `reward2` belongs to the paid one.
     */
    readonly reward: GoodsList;
    readonly reward2: GoodsList;
  }
}

const { hp_max, att, phy_def, spell_def } = AttrNameConst;
const { chuidiao_zhutian, chuidiao_chengjiu, chuidiao_tujian, chuidiao_shuiyu, chuidiao_yugan_upstar } =
  UIConstEnum;
const { Fine, Rare, Epic, Supreme } = Quality;

const LEVELS = fromTo(1, 50);
/**
 * Begins at 0, because a rod without stars needs a row for the price of its first one.
 */
const STARS = fromTo(0, 10);
const STEPS = fromTo(1, 15);
/**
 * Serves as the id of the pass, as its `cz` and as the id of the product, which have to agree.
 */
const PASS = 22_001;

/**
 * Pieces of its own item that a fish takes for a level. The Record type makes the compiler ask for
 * an entry when a quality is added.
 */
const PIECES_A_LEVEL: Readonly<Record<Quality, number>> = { [Fine]: 3, [Rare]: 2, [Epic]: 2, [Supreme]: 1 };
/**
 * A fish's ID picks from this by its remainder, so another order gives the fishes other
 * attributes.
 */
const ATTRIBUTES = [hp_max, att, phy_def, spell_def];
/** Life counts in larger numbers. */
const worth = (attribute: number) => (attribute === hp_max ? 40 : 4);

const STORIES: Readonly<Record<Quality, string>> = {
  [Fine]: '水边人家桌上的常客，养上一缸也赏心悦目。',
  [Rare]: '不是每天都能遇上的鱼，钓起时记得许个愿。',
  [Epic]: '老钓客口中的传说，鳞上带着一点灵光。',
  [Supreme]: '一片水域只有一尾的灵物，愿者上钩。',
};

/**
 * The place of a line gives its `cjlx` and the hundreds of its IDs, and the place of a goal the
 * rest. Inserting one in the middle therefore renumbers those after it; new ones fit at the end.
 */
const ACHIEVEMENTS = [
  {
    kind: TaskKind.CatchFish,
    text: '累计钓起{0}条鱼',
    goals: [10, 50, 100, 300, 1000],
    screen: chuidiao_zhutian,
  },
  {
    kind: TaskKind.ActivateFish,
    text: '激活{0}种鱼',
    goals: [3, 8, 15, 26],
    screen: chuidiao_tujian,
  },
  { kind: TaskKind.StarRod, text: '鱼竿升至{0}星', goals: [1, 3, 5, 10], screen: chuidiao_yugan_upstar },
] as const;

/**
 * Some rows worked out: level 1 takes 60 + 40 = 100 experience. A rod of 3 stars has a `jcbl` of
 * 1500, which is 15%, and its next star costs 20 bamboos. The goal of 50 fishes gets ID 102 and
 * brings 10 baits and 60 jade. On the free track step 1 gives 5 baits, but step 3, like each third
 * one, gives jade, 60 of it.
 */
export default {
  cdfish_255: WATERS.flatMap(({ id: sy, fishes }) =>
    fishes.map(({ id: ID, item, name, quality: pz }) => {
      // Fish 103 leaves 3 and gets `spell_def`; its second would be `hp_max`, as 104 leaves 0. The
      // fallbacks are there for the compiler, since a remainder from 0 to 3 finds an entry.
      const first = ATTRIBUTES[ID % 4] ?? att;
      const second = ATTRIBUTES[(ID + 1) % 4] ?? hp_max;
      // From Epic on a fish gives two attributes. The amount is worth times quality less 2 times
      // area: quality 5 in area 2 gives 40 * 3 * 2 = 240 life, or 24 of another attribute. A
      // quality of 2 would give nothing.
      const given = pz >= Epic ? [first, second] : [first];
      return {
        ID,
        sy,
        pz,
        name,
        item: [[1, item, PIECES_A_LEVEL[pz]]],
        sx: given.map((attribute) => [attribute, worth(attribute) * (pz - 2) * sy] as const),
      };
    }),
  ),
  cdsy_255: WATERS.map(({ id: ID, name, level: cdlv }) => ({ ID, name, cdlv, pic: `water${ID}` })),
  cdlv_255: LEVELS.map((lv) => ({ lv, exp: 60 + 40 * lv })),
  cdyg_255: STARS.map((ID) => ({ ID, jcbl: 500 * ID, reduce: [[1, BAMBOO, 5 * (ID + 1)]] })),
  cdcj_255: ACHIEVEMENTS.flatMap(({ kind, text, goals, screen: tz }, line) =>
    goals.map((goal, step) => ({
      ID: 100 * (line + 1) + step + 1,
      cjlx: line + 1,
      ms: text.replace('{0}', String(goal)),
      cs: [goal],
      kind,
      tz,
      reward: [
        [1, BAIT, 5 * (step + 1)],
        [JADE, 0, 30 * (step + 1)],
      ] as GoodsList,
    })),
  ),
  cdzl_255: STEPS.map((id) => ({
    id,
    cs: 20 * id,
    reward: [id % 3 ? [1, BAIT, 4 + id] : [JADE, 0, 20 * id]] as GoodsList,
    reward2: [
      [1, BAMBOO, 4 + id],
      [JADE, 0, 40 + 20 * id],
      [STONES, 0, 20_000 * id],
    ] as GoodsList,
  })),
  zl_010: [
    {
      id: PASS,
      lx: PassKind.ChuiDiao,
      qs: 1,
      cz: PASS,
      name: '垂钓战令',
      bjt: 'fishing',
      mf: '免费',
      tj: '垂钓积分',
      jj: '进阶',
    },
  ],
  chongzhi_602: [product(PASS, 68, '垂钓战令')],
  daoju_201: [
    {
      id: BAIT,
      name: '鱼饵',
      icon: 'bait',
      quality: 3,
      leixing: item_type.cost,
      tiaozhuan: chuidiao_zhutian,
      miaoshu: '加了灵米与桂花的饵团，水里的鱼都爱吃。',
    },
    {
      id: BAMBOO,
      name: '灵竹节',
      icon: 'fishing-bamboo',
      quality: 4,
      leixing: item_type.cost,
      tiaozhuan: chuidiao_zhutian,
      miaoshu: '紫竹林里百年一节的灵竹，可为鱼竿升星。',
    },
    ...WATERS.flatMap(({ fishes }) =>
      fishes.map(({ item: id, picture, name, quality }) => ({
        id,
        name,
        icon: `fish-${picture}`,
        quality,
        leixing: item_type.cost,
        tiaozhuan: chuidiao_zhutian,
        miaoshu: STORIES[quality],
      })),
    ),
  ],
  ztm_007: [
    { id: 23_101, wz: '垂钓等级不足' },
    { id: 23_102, wz: '漂流瓶已经领取' },
  ],
  xitong_204: [{ ID: chuidiao_zhutian, name: '垂钓', ios: 1 }],
  xbq_117: [
    { id: chuidiao_chengjiu, name: '成就' },
    { id: chuidiao_tujian, name: '图鉴' },
    { id: chuidiao_shuiyu, name: '水域' },
  ],
  xtcs_206: [
    { id: Constant.ZoneWidths, other: [[12, 23]] },
    { id: Constant.AutomaticFrom, num: 8 },
    { id: Constant.MostBaitsShown, num: 50 },
    {
      id: Constant.BottleHours,
      other: [
        [11, 14],
        [18, 21],
      ],
    },
    { id: Constant.BaitsInBottle, num: 10 },
    { id: Constant.LatePrice, other: [[JADE, 0, 50]] },
    { id: Constant.BaitPrice, other: [[JADE, 0, 10]] },
    { id: Constant.BaitsADay, num: 20 },
    {
      id: Constant.LevelCaps,
      other: [
        [Fine, 30],
        [Rare, 25],
        [Epic, 20],
        [Supreme, 15],
      ],
    },
  ],
  shuoming_603: [
    {
      id: 3001,
      neirong: [
        '[b]垂钓[/b]',
        '1. 消耗[color=#0b6000]鱼饵[/color]抛竿，浮漂漂进绿色区域时提竿，渔获更丰。',
        '2. 垂钓可提升垂钓等级，等级越高，可前往的水域越多。',
        '3. 钓起的鱼可在图鉴中激活与升级，为全队提供属性。',
        '4. 每日有两只漂流瓶，限定时间内可免费领取鱼饵，错过后可补领。',
        '5. 鱼竿升星可提升渔获加成。',
      ].join('\n'),
    },
  ],
} satisfies TableRows;
