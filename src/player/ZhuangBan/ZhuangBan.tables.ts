/*
 * Supplies the rows for looks, pets and skins, and declares columns that they add to the shared
 * row types. A look's first condition is a pair of source and id: 1 leads to a row of yishou_209,
 * 2 to one of yspf_209, and 3 names the item that activates the look. PEOPLE feeds both the
 * figures and yishou_209, so their ids agree.
 */
import { NEVER } from '@/pets/YiShou/portraitOnly';
import type { TableRows } from '@/tables/Tables';
import type { ZhuangBanEnum } from './looks';

declare module '@/tables/Tables' {
  interface shezhi_210 {
    /**
     * Picks the entry of LOOK_KINDS, so it must be 1 to 5.
     */
    readonly type: ZhuangBanEnum;
    readonly name: string;
    /** How to get it. */
    readonly way: string;
  }

  interface yishou_209 {
    /** The pictures of the head, and of what lies behind the portrait. */
    readonly head: number | string;
    readonly bg: string;
  }

  interface yspf_209 {
    readonly head: number | string;
    readonly bg: string;
  }
}

/**
 * The window shows this text under the look's name, and again as a tip when the button of a
 * missing look is tapped.
 */
const fromSkin = (person: string) => `激活主角皮肤「${person}」可得`;
/** Players begin as one of the first four. */
const PEOPLE = [
  { id: 1_010_204, name: '青鸾', bg: 'sky' },
  { id: 2_010_204, name: '云鹤', bg: 'library' },
  { id: 3_010_204, name: '月瑶', bg: 'sky' },
  { id: 4_010_204, name: '墨尘', bg: 'library' },
  { id: 5_010_204, name: '红绡', bg: 'sky' },
  { id: 6_010_204, name: '碧梧', bg: 'library' },
  { id: 7_010_204, name: '赤霄', bg: 'sky' },
  { id: 8_010_204, name: '太白', bg: 'library' },
];
/**
 * Joins look 1011 to its row in yspf_209; beingOf returns null if the two ids differ.
 */
const SKIN = 50_101;
/**
 * The preview takes it from the look's resource as the model id, while the cell takes the head
 * from the skin's row.
 */
const SKIN_FIGURE = 1_010_205;

/**
 * The index sets the ID: 月瑶, at index 2, becomes look 1003 with the condition [1, 3010204], which
 * beingOf finds in yishou_209.
 */
export default {
  shezhi_210: [
    ...PEOPLE.map(({ id, name }, index) => ({
      ID: 1001 + index,
      type: 1,
      name,
      way: fromSkin(name),
      condition: [[1, id] as const],
      resource: [1, id],
    })),
    {
      ID: 1011,
      type: 1,
      name: '青鸾·霞衣',
      way: fromSkin('青鸾'),
      condition: [[2, SKIN]],
      resource: [1, SKIN_FIGURE],
    },

    { ID: 2001, type: 2, name: '青鸾', way: '初入山门时所得', resource: [2, 1] },
    {
      ID: 2002,
      type: 2,
      name: '玄狐',
      way: '使用道具「玄狐头像」激活',
      condition: [[3, 1112]],
      resource: [2, 2],
    },
    { ID: 2003, type: 2, name: '太白', way: '万妖斗法前三可得', resource: [2, 3] },
    { ID: 2004, type: 2, name: '赤霄', way: '万妖斗法前十可得', resource: [2, 4] },
    ...['月瑶', '红绡', '墨尘', '碧梧'].map((name, index) => ({
      ID: 2005 + index,
      type: 2,
      name,
      way: fromSkin(name),
      resource: [2, 5 + index],
    })),

    { ID: 3001, type: 3, name: '翠玉', way: '初入山门时所得', resource: [3, 1] },
    {
      ID: 3002,
      type: 3,
      name: '云纹',
      way: '使用道具「云纹头像框」激活',
      condition: [[3, 1113]],
      resource: [3, 2],
    },
    { ID: 3003, type: 3, name: '赤焰', way: '离火秘境四灵均达十级可得', resource: [3, 3] },

    {
      ID: 4001,
      type: 4,
      name: '登峰造极',
      way: '万妖斗法前三可得',
      resource: [4, 4001],
      attr: [
        [101, 500],
        [202, 500],
      ],
    },
    {
      ID: 4002,
      type: 4,
      name: '初入仙途',
      way: '使用道具「称号·初入仙途」激活',
      condition: [[3, 1114]],
      resource: [4, 4002],
      attr: [
        [101, 200],
        [202, 57],
      ],
    },
    { ID: 4003, type: 4, name: '摘星揽月', way: '登上九层妖塔顶层可得', resource: [4, 4003], attr: '' },

    { ID: 5001, type: 5, name: '素笺', way: '初入山门时所得', resource: [5, 5001] },
    { ID: 5002, type: 5, name: '祥云', way: '在宗族频道发言百次可得', resource: [5, 5002] },
    { ID: 5003, type: 5, name: '金线', way: '至尊五级可得', resource: [5, 5003], attr: [[102, 80]] },
  ],
  yishou_209: PEOPLE.map(({ id, bg }) => ({ ID: id, model: id, lihui: id, head: id, bg, day: NEVER })),
  yspf_209: [
    {
      ID: SKIN,
      model1: SKIN_FIGURE,
      model2: SKIN_FIGURE,
      model3: SKIN_FIGURE,
      lh: SKIN_FIGURE,
      effect: 0,
      head: SKIN_FIGURE,
      bg: 'sky',
    },
  ],
} satisfies TableRows;
