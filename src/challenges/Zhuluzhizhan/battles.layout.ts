/*
 * Describes as data the star conditions beside the formation, the rows that show them, and the
 * screen after a won stage. Each list names its row layout by a path string, while the type
 * parameter only tells the compiler what such a row holds. Both condition rows have the same two
 * pages, and page met swaps the grey star for a lit one.
 */
import { foot, image, layout, list, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ComZhuluzhizhanItem10 as Condition } from './ComZhuluzhizhanItem10';
import type { FormationCondition as ShortCondition } from './FormationCondition';

/**
 * Spread into both condition lists; an entry written after the spread wins, so the formation's
 * list has a gap of 8 and the other keeps 4.
 */
const conditions = { rows: 'down', gap: 4, selection: 'none', opaque: false } as const;

/** Between the two sides of the formation's field: what brings stars. */
export const ZhuluzhizhanBuzhenComView = layout({
  size: [720, 1280],
  opaque: false,
  children: foot({
    list_desc: list<ShortCondition>('Zhuluzhizhan/FormationCondition', {
      at: [300, 372],
      size: [120, 280],
      ...conditions,
      gap: 8,
    }),
  }),
});

/**
 * As wide as list_xingxing, where three rows take 3 * 36 + 2 * 4 = 116 of the 124 in height.
 */
export const ComZhuluzhizhanItem10 = layout({
  size: [304, 36],
  opaque: false,
  controllers: { c1: ['missing', 'met'] },
  children: {
    star: image('star-off', { at: [0, 2], size: [32, 32], when: { c1: { met: { sprite: 'star' } } } }),
    txt_desc: text({ ...look.section, fontSize: 22, at: [42, 2], size: [262, 32] }),
  },
});

/**
 * The narrow form puts the star above its text. Three of them need 3 * 76 + 2 * 8 = 244 of the
 * list's 280.
 */
export const FormationCondition = layout({
  size: [120, 76],
  opaque: false,
  controllers: { c1: ['missing', 'met'] },
  children: {
    star: image('star-off', { at: [44, -4], size: [32, 32], when: { c1: { met: { sprite: 'star' } } } }),
    txt_desc: text({
      ...look.onLight,
      fontSize: 20,
      lineHeight: 24,
      at: [15, 28],
      size: [90, 72],
      align: 'center',
    }),
  },
});

/**
 * Centred on the 720 wide screen: 252 + 216 / 2 = 360.
 */
const heading = { ...look.section, at: [252, 796], size: [216, 32], align: 'center' } as const;

/**
 * Page first shows the heading, its two rules and the reward list; page again hides these four,
 * and the conditions and buttons stay.
 */
export const ZhuluzhizhanJiesuanView = layout({
  size: [720, 1280],
  opaque: false,
  controllers: { c1: ['first', 'again'] },
  children: middle({
    txt_desc: text({ ...look.sign, fontSize: 44, at: [56, 590], size: [608, 56] }),
    list_xingxing: list<Condition>('Zhuluzhizhan/ComZhuluzhizhanItem10', {
      at: [208, 660],
      size: [304, 124],
      ...conditions,
    }),
    rewardLeft: image('rule-l', { at: [56, 806], show: { c1: 'first' } }),
    txt_desc1: text({ ...heading, text: '首通奖励', show: { c1: 'first' } }),
    rewardRight: image('rule-r', { at: [452, 806], show: { c1: 'first' } }),
    rewardList1: list<GridCom>('Common/GridCom', {
      at: [56, 860],
      size: [608, 120],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
      show: { c1: 'first' },
    }),
    btn_sure: use<ComBtn1>('Common/ComBtn1', { at: [92, 1124], size: [200, 80], title: '确定' }),
    btn_next: use<ComBtn0>('Common/ComBtn0', { at: [308, 1124], size: [320, 80], title: '下一关' }),
  }),
});
