/*
 * Lays out a pop-up with two tabs, one for the daily rewards by number of stars and one for the
 * chapters that still lack stars. Both lists fill the same space, and the page of c1 decides which
 * is seen. A chapter row holds a list of its stages that starts with no height, and a toggle
 * button whose caret turns half round when it is selected.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { goods, tabs } from '@/ui/widgets/parts';
import type { ComZhuluzhizhanItem3 as Chapter } from './ComZhuluzhizhanItem3';
import type { ComZhuluzhizhanItem4 as Tier } from './ComZhuluzhizhanItem4';
import type { ComZhuluzhizhanItem5 as Stage } from './ComZhuluzhizhanItem5';

/**
 * Shared by both lists, which never show together, so they can lie on the same spot.
 */
const rows = {
  at: [32, 188],
  size: [656, 768],
  rows: 'down',
  gap: 8,
  virtual: true,
  selection: 'none',
} as const;

/**
 * The chapter list has to undo the shared virtual: true after the spread, as its rows hold a
 * nested list and need not stay equally high.
 */
export const ZhuluzhizhanRewardPreView = layout({
  size: [720, 1000],
  controllers: { c1: ['daily', 'stars'] },
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title: '奖励预览' }),
    ...tabs(92, 'c1', { btn_meirjiangl: '每日奖励', btn_buxing: '补星' }),
    list_meir: list<Tier>('Zhuluzhizhan/ComZhuluzhizhanItem4', { ...rows, show: { c1: 'daily' } }),
    list_buxing: list<Chapter>('Zhuluzhizhan/ComZhuluzhizhanItem3', {
      ...rows,
      virtual: undefined,
      show: { c1: 'stars' },
    }),
  },
});

/**
 * The button and both words use this one place at the right edge, each on a page of its own.
 */
const state = { right: 20, centerY: 0, size: [136, 72] } as const;
/**
 * The box is as high as the button, so the word is centred in it both ways to sit where the
 * button's title would.
 */
const word = { ...look.section, ...state, align: 'center', verticalAlign: 'middle' } as const;

/**
 * Page passed shows neither button nor word and fades the paper to 0.6; the star, its number and
 * the goods stay as they are.
 */
export const ComZhuluzhizhanItem4 = layout({
  size: [656, 104],
  controllers: { c1: ['ready', 'ahead', 'collected', 'passed'] },
  children: {
    paper: image('row', { fill: 0, when: { c1: { passed: { alpha: 0.6 } } } }),
    star: image('star', { at: [24, 30], size: [44, 44] }),
    txt_limitNum: text({ ...look.itemName, at: [76, 33] }),
    list_itemReward: goods([168, 14], 4),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...state, title: '领 取', show: { c1: 'ready' } }),
    txt_limitdesc: text({ ...word, show: { c1: 'ahead' } }),
    collected: text({ ...word, text: '已领取', show: { c1: 'collected' } }),
  },
});

/** A chapter that lacks stars, and below it its stages. */
export const ComZhuluzhizhanItem3 = layout({
  size: [656, 96],
  children: {
    paper: image('row', { at: [0, 0], size: [656, 88] }),
    txt_zj: text({ ...look.itemName, at: [28, 26] }),
    star: image('star', { at: [200, 26], size: [36, 36] }),
    txt_zjstar: text({ ...look.section, at: [244, 30] }),
    btn_xiala: use<UIButton>('Zhuluzhizhan/UnfoldBtn', { right: 20, top: 12 }),
    list_guanka: list<Stage>('Zhuluzhizhan/ComZhuluzhizhanItem5', {
      at: [24, 96],
      size: [608, 0],
      rows: 'down',
      gap: 4,
      selection: 'none',
    }),
  },
});

/**
 * Place 1 keeps 'two' and 'three' after the slice, so the second star is lit from two stars on.
 * The three stand at 220, 256 and 292.
 */
const star = (place: number) =>
  image('star-off', {
    at: [220 + 36 * place, 22],
    size: [32, 32],
    when: {
      c1: Object.fromEntries(
        ['none', 'one', 'two', 'three'].slice(place + 1).map((page) => [page, { sprite: 'star' }]),
      ),
    },
  });

/**
 * As wide as the list_guanka that holds it. The pages run from no star to three, and the names
 * must stay the same as those in star.
 */
export const ComZhuluzhizhanItem5 = layout({
  size: [608, 76],
  controllers: { c1: ['none', 'one', 'two', 'three'] },
  children: {
    well: image('well', { fill: 0 }),
    txt_guanka: text({ ...look.section, at: [24, 22] }),
    star0: star(0),
    star1: star(1),
    star2: star(2),
    btn_qiangwang: use<ComBtn1>('Common/ComBtn1', { right: 12, centerY: 0, size: [128, 60], title: '前 往' }),
  },
});

/** Shows the stages of a chapter, or hides them. */
export const UnfoldBtn = layout({
  kind: 'button',
  toggle: 'check',
  size: [64, 64],
  pivot: [0.5, 0.5],
  controllers: { selected: ['no', 'yes'] },
  children: {
    disc: image('disc-plain', { fill: 0 }),
    caret: image('caret', {
      at: [18, 22],
      size: [28, 20],
      pivot: [0.5, 0.5],
      rotation: 180,
      when: { selected: { yes: { rotation: 0 } } },
    }),
  },
});
