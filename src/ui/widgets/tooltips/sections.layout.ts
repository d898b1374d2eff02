/*
 * Describes the sections of a tooltip and its head, all as wide as the common width so that they
 * line up when stacked. Sizes here are starting values: sections with lists are resized by their
 * classes once the contents are known. Titles, attribute lists and ornaments are described once
 * and shared.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { NumComp } from '../costs/NumComp';
import type { GridCom } from '../items/GridCom';
import type { WayBtn } from '../ways/WayBtn';
import type { comItemtipsAttr as AttributeLine } from './comItemtipsAttr';
import { WIDTH } from './tipFrame.layout';

/** The name of a section between two rules. */
export const SectionTitle = layout({
  kind: 'label',
  size: [WIDTH, 32],
  children: {
    left: image('rule-l', { at: [64, 12] }),
    title: text({ ...look.label, centerX: 0, top: 2, size: [160, 28], align: 'center' }),
    right: image('rule-r', { right: 64, top: 12 }),
  },
});

/**
 * Titles are 32 high, so contents that start at 40 keep 8 free below them.
 */
const heading = (title: string) => use<UILabel>('Tips/SectionTitle', { at: [0, 0], title });

export const TipsDescComp = layout({
  size: [WIDTH, 104],
  children: {
    compTitle: heading('物品描述'),
    labDesc: text({ ...look.body, markup: true, left: 0, right: 0, top: 40 }),
  },
});

/**
 * Five cells to a line; the class fits the list to the goods and lets it scroll beyond its limit.
 */
export const TipsGoodsComp = layout({
  size: [WIDTH, 120],
  children: {
    list: list<GridCom>('Common/GridCom', {
      at: [0, 4],
      size: [WIDTH, 112],
      rows: 'grid',
      perLine: 5,
      gap: [20, 4],
      selection: 'none',
    }),
  },
});

export const TipsNumComp = layout({
  size: [WIDTH, 116],
  children: { numComp: use<NumComp>('Common/NumComp', { centerX: 0, top: 0 }) },
});

/**
 * Three buttons to a line. The height of the section follows from the list's y and its fitted
 * height.
 */
export const TipsWayComp = layout({
  size: [WIDTH, 120],
  children: {
    compTitle: heading('获取途径'),
    list: list<WayBtn>('Common/WayBtn', {
      at: [0, 40],
      size: [WIDTH, 72],
      rows: 'grid',
      perLine: 3,
      gap: [14, 8],
      selection: 'none',
    }),
  },
});

export const TipsUseComp = layout({
  size: [WIDTH, 88],
  children: { btnUse: use<UIButton>('Common/ComBtn0', { size: [240, 72], centerX: 0, top: 8 }) },
});

/**
 * Two lines of text side by side; both attribute lists of equipment are made from this.
 */
const attributes = list<AttributeLine>('Tips/comItemtipsAttr', {
  at: [0, 0],
  size: [WIDTH, 32],
  rows: 'grid',
  perLine: 2,
  selection: 'none',
});

/**
 * The first list is moved down to 40 to clear its title. The second title and list stay at 0 here,
 * because TipsEquipComp places them below the first list whenever it is filled.
 */
export const TipsEquipComp = layout({
  size: [WIDTH, 160],
  children: {
    compTitle0: heading('基础属性'),
    list_jichu: { ...attributes, at: [0, 40] },
    compTitle1: heading('附加属性'),
    list_fujia: attributes,
  },
});

/**
 * Half of 640 is 320, so two of these fill a line; the indent of 16 leaves 304 for the text.
 */
export const comItemtipsAttr = layout({
  size: [WIDTH / 2, 36],
  children: {
    txt_attr: text({ ...look.body, markup: true, left: 16, right: 0, top: 0, size: [WIDTH / 2 - 16, 36] }),
  },
});

/** The look of a quality, from 1. */
const colorCtrl = ['none', 'q1', 'q2', 'q3', 'q4', 'q5', 'q6', 'q7'] as const;

/**
 * The names are those that showQuality expects. The background reaches 24 past both sides: in a
 * head at 36 within a frame of 712, it runs from 12 to 700.
 */
const ornaments = {
  bg: loader({ left: -24, right: -24, top: 0, bottom: 0, fit: 'cover', alpha: 0.5 }),
  img1: loader({ left: 132, bottom: 0, fit: 'none', size: [180, 8] }),
  img2: loader({ right: 0, bottom: 0, fit: 'none', size: [180, 8] }),
  img3: loader({ right: 242, bottom: -8, size: [24, 24] }),
};

/** The head of a tooltip: what it is, and how many the player has. */
export const TipsComp = layout({
  size: [WIDTH, 128],
  controllers: { colorCtrl },
  children: {
    ...ornaments,
    grid: use<GridCom>('Common/GridCom', { at: [0, 8] }),
    labTitle: text({ ...look.itemName, at: [132, 8], size: [360, 40] }),
    labLevel: text({ ...look.small, at: [132, 56] }),
    labNum: text({ ...look.small, at: [132, 88] }),
    power: text({ ...look.section, right: 0, top: 84, align: 'right' }),
  },
});

/**
 * The ornaments and pages of the head without its cell and texts.
 */
export const TipsComp1 = layout({ size: [WIDTH, 128], controllers: { colorCtrl }, children: ornaments });
