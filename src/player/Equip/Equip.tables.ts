/*
 * Declares the row types of equipment tables and generates the rows. Five tiers times twelve slots
 * give the pieces, each slot gets a row for every level from 0 to 250, and the masters follow from
 * the tiers and from every tenth level. Ids are worked out from slot, tier and level, and the zone
 * computes the same ids to find rows, so the order of the lists matters.
 */
import { item_type } from '@/core/enums/ComConst';
import type { Attribute, AttributeList } from '@/tables/attributeLists';
import { ARMOUR, ATTACK, LIFE, WARD } from '@/tables/basicAttributes';
import { fromTo } from '@/tables/fromTo';
import { type GoodsList, STONES } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { SLOTS } from './slots';

/**
 * Merges these names into the shared Tables interface, which gives their rows a type.
 */
declare module '@/tables/Tables' {
  interface Tables {
    zbqh_208: zbqh_208;
    zbqhtz_208: zbqhtz_208;
  }

  /** The levels of slots: slot × 10000 + level. */
  interface zbqh_208 {
    readonly id: number;
    readonly buwei: number;
    readonly dengji: number;
    /** What the next level costs. */
    readonly xiaohao: GoodsList;
    readonly shuxing: readonly [Attribute];
  }

  /** The levels of the strengthen master. */
  interface zbqhtz_208 {
    readonly id: number;
    /** The level that every slot has to reach. */
    readonly qhdj: number;
    readonly attr: AttributeList;
  }

  /** 100 + the level of the quality master. */
  interface zbpztz_208 {
    readonly mingzi: string;
    readonly attr: AttributeList;
  }
}

const STONE = 3_100_040;

/**
 * In slot order, index 0 being slot 1. The attribute is raised both by the piece and by the levels
 * of its slot.
 */
const PIECES: readonly (readonly [name: string, attribute: number])[] = [
  ['剑', ATTACK],
  ['冠', ARMOUR],
  ['袍', LIFE],
  ['护腕', ATTACK],
  ['披风', WARD],
  ['云靴', LIFE],
  ['指环', ATTACK],
  ['盾', ARMOUR],
  ['玉佩', LIFE],
  ['项链', WARD],
  ['耳坠', WARD],
  ['腰带', ARMOUR],
];

/**
 * From lowest to highest: index + 1 is the hundreds digit of the piece ids, and 101 + index the id
 * of the quality master.
 */
const TIERS = [
  { quality: '凡品', make: '青木', power: 120 },
  { quality: '灵品', make: '寒铁', power: 360 },
  { quality: '玄品', make: '流云', power: 900 },
  { quality: '仙品', make: '赤霄', power: 2_000 },
  { quality: '神品', make: '太初', power: 4_500 },
];

/** From here on pieces are of jade and gold. */
const FIRST_FINE_TIER = 2;

/**
 * No row lies above this level, and the zone takes the missing next row as the sign that a slot is
 * at the top.
 */
const TOP_LEVEL = 250;
/**
 * Levels 0 to 17 cost 1,200 of STONES and 2 of STONE; from level 18 the price factor is 2, which
 * makes 2,400 and 4.
 */
const LEVELS_OF_ONE_PRICE = 18;
const LEVELS_OF_A_MASTER = 10;

/**
 * One entry more than the top level, because level 0 needs a row too: it holds the price of the
 * first step.
 */
const levels = Array.from({ length: TOP_LEVEL + 1 }, (_, level) => {
  const price = Math.floor(level / LEVELS_OF_ONE_PRICE) + 1;
  return {
    level,
    cost: [
      [STONES, 0, 1_200 * price],
      [1, STONE, 2 * price],
    ] as const,
  };
});

/**
 * Life counts tenfold: the lowest tier passes 120 / 4 = 30 and gets 300 life and 30 of each other
 * attribute.
 */
const everyAttribute = (value: number): AttributeList => [
  [LIFE, value * 10],
  [ATTACK, value],
  [ARMOUR, value],
  [WARD, value],
];

/**
 * Tier 3 and slot 5 make piece 305 with icon equip5_2; its power of 900 gives 90 of its attribute,
 * whereas a life piece would give the full 900.
 */
export default {
  equip_208: TIERS.flatMap(({ make, power }, index) =>
    PIECES.map(([name, attribute], piece) => ({
      id: (index + 1) * 100 + piece + 1,
      name: make + name,
      icon: `equip${piece + 1}_${index < FIRST_FINE_TIER ? 1 : 2}`,
      color: index + 1,
      bw: piece + 1,
      zl: power,
      tz: 101 + index,
      attr: [[attribute, attribute === LIFE ? power : power / 10]] as const,
    })),
  ),
  zbpztz_208: TIERS.map(({ quality, power }, index) => ({
    id: 101 + index,
    mingzi: quality,
    biaoshi: 601 + index,
    attr: everyAttribute(power / 4),
  })),
  // What the slots share at a level stands together, so that the many rows travel as a few.
  zbqh_208: levels.flatMap(({ level, cost }) =>
    SLOTS.map((slot) => ({
      id: slot * 10_000 + level,
      buwei: slot,
      dengji: level,
      xiaohao: cost,
      shuxing: [[PIECES[slot - 1]?.[1] ?? LIFE, 28 * level]] as const,
    })),
  ),
  zbqhtz_208: fromTo(1, TOP_LEVEL / LEVELS_OF_A_MASTER).map((level) => ({
    id: level,
    qhdj: level * LEVELS_OF_A_MASTER,
    attr: everyAttribute(level * 50),
  })),
  daoju_201: [
    {
      id: STONE,
      name: '淬灵石',
      icon: 'temperingStone',
      quality: 2,
      leixing: item_type.cost,
      miaoshu: '天火淬过的灵石，强化装备时用来温养器灵。',
    },
  ],
  // So many pieces are worth smelting.
  xtcs_206: [{ id: 105002, num: 10 }],
  ztm_007: [
    { id: 35701, wz: '没有更好的装备' },
    { id: 35901, wz: '请先穿戴装备' },
    { id: 35902, wz: '强化等级已满' },
  ],
  xbq_117: [
    { id: UIConstEnum.EquipSuit, name: '强化' },
    { id: UIConstEnum.Equip, name: '穿戴' },
  ],
} satisfies TableRows;
