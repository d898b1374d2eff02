/*
 * Provides the rows that the eight logins need: a gift for each day, the items among those gifts,
 * the recipes that turn cards into pets, and the entry for the icon. Each pet is described once,
 * and both its card item and its recipe are made from that.
 */
import { EFragmentType } from '@/core/enums/BagConst';
import { item_type, MAIN_TYPE } from '@/core/enums/ComConst';
import type { Price } from '@/tables/GoodsList';
import type { TableRows } from '@/tables/Tables';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/**
 * Adds the table's type to the shared Tables interface, so lookups by its name are typed.
 */
declare module '@/tables/Tables' {
  interface Tables {
    B_115: B_115;
  }

  /** The gifts of a newcomer's first days, by the day. */
  interface B_115 {
    /**
     * The day itself, from 1 without gaps: the view puts row 3 in the third cell, and the
     * controller takes the highest id as the number of gifts to claim.
     */
    readonly id: number;
    /**
     * In these rows [1, 5120060, 50] gives 50 of item 5120060.
     */
    readonly gk: Price;
    /** How the day is shown; 0 for plainly. */
    readonly reward: number;
    /** The pet that the screen shows for it; 0 for none. */
    readonly hero: number;
  }
}

/**
 * Days 2 and 8 each give 50 cards, just enough for one pet. Whoever changes this number has to
 * change those two rows as well.
 */
const CARDS_FOR_PET = 50;

/**
 * The number in cards serves as the item's id, its icon and the id of the recipe. The hero has to
 * match the one in the row of the day that gives the cards.
 */
const PETS = [
  { cards: 5120060, hero: 204060, name: '水麒麟', quality: 5 },
  { cards: 5140040, hero: 404040, name: '霞鸾', quality: 7 },
];

/**
 * Id, name, quality and description, in this order; as const keeps each entry a tuple that can be
 * taken apart below.
 */
const THINGS = [
  [3200010, '千年蟠桃', 3, '一口下去，异兽精神百倍。'],
  [3100010, '朝露', 1, '日出之前从莲叶上收来，异兽饮了长得快。'],
  [3200020, '莲华金丹', 4, '丹火炼足九九八十一日，香气能引来异兽。'],
] as const;

export default {
  B_115: [
    { id: 1, gk: [[4, 0, 300]], reward: 0, hero: 0 },
    { id: 2, gk: [[1, 5120060, 50]], reward: 2, hero: 204060 },
    { id: 3, gk: [[1, 3200010, 10]], reward: 0, hero: 0 },
    { id: 4, gk: [[4, 0, 500]], reward: 0, hero: 0 },
    { id: 5, gk: [[1, 3100040, 350]], reward: 0, hero: 0 },
    { id: 6, gk: [[1, 3100010, 3500]], reward: 0, hero: 0 },
    { id: 7, gk: [[1, 3200020, 5]], reward: 0, hero: 0 },
    { id: 8, gk: [[1, 5140040, 50]], reward: 1, hero: 404040 },
  ],
  daoju_201: [
    ...PETS.map(({ cards, name, quality }) => ({
      id: cards,
      name: `${name}碎片`,
      icon: cards,
      quality,
      leixing: item_type.frag,
      leixing2: EFragmentType.Card,
      miaoshu: `集齐 ${CARDS_FOR_PET} 片可唤来${name}。`,
      fangshi: 1,
      piliang: 1,
      tiaozhuan: UIConstEnum.yishou,
    })),
    ...THINGS.map(([id, name, quality, miaoshu]) => ({
      id,
      name,
      icon: id,
      quality,
      leixing: item_type.cost,
      miaoshu,
    })),
  ],
  hecheng_212: PETS.map(({ cards, hero }) => ({ id: cards, hero, num: CARDS_FOR_PET })),
  xitong_204: [
    {
      ID: UIConstEnum.eight_login,
      name: '八日登录',
      icon: String(UIConstEnum.eight_login),
      weizhi: MAIN_TYPE.LEFTUP_TYPE,
      paixu: 3,
      ios: 1,
    },
  ],
} satisfies TableRows;
