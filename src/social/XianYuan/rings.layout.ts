/*
 * Lays out two dialogs and the rows of their lists: the rings that can be had, under a large
 * picture of one, and the attributes with their numbers. Views name their rows by path, so a row's
 * width has to fit the list that holds it. The ring list is 580 high, which is three rows of 188
 * and two gaps of 8. In a ring's row the controller c1 picks the page: a button to claim, a button
 * to buy with its price, or the label of a ring already owned.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import { goods } from '@/ui/widgets/parts';
import type { ComXianYuanItem5 as Ring } from './ComXianYuanItem5';
import type { ComXianYuanItem13 as Attribute } from './ComXianYuanItem13';

/** The ring worn hangs before the sun. */
export const XianYuanJieziUplevelView = layout({
  size: [704, 1060],
  children: {
    sun: use('Common/Sun', { at: [162, 0], scale: 380 / 420, untouchable: true }),
    img_jiezhi: loader({ at: [256, 70], size: [192, 192] }),
    baseBg: use<UILabel>('Common/DialogComp', { at: [0, 292], size: [704, 768], title: '缘戒' }),
    txt_curr: use<UILabel>('Common/TextPlate', { centerX: 0, top: 392 }),
    list: list<Ring>('XianYuan/ComXianYuanItem5', {
      at: [24, 448],
      size: [656, 580],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/**
 * Both buttons share this place, as c1 shows one of them at a time. The price above ends at 90 and
 * the button starts at 188 - 22 - 72 = 94, so a taller button would run into it.
 */
const action = { right: 20, bottom: 22, size: [168, 72] } as const;

/** A ring, and what comes with it. */
export const ComXianYuanItem5 = layout({
  size: [656, 188],
  controllers: { c1: ['ready', 'owned', 'missing'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, at: [24, 16], size: [600, 34] }),
    list_reward: { ...goods([24, 62], 3, 106), when: { c1: { owned: { alpha: 0.5 } } } },
    costLb: use<CostLb>('Common/CostLb', {
      right: 20,
      top: 46,
      size: [168, 44],
      show: { c1: 'missing' },
    }),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...action, title: '领取', show: { c1: 'ready' } }),
    btn_up: use<ComBtn1>('Common/ComBtn1', { ...action, title: '购买', show: { c1: 'missing' } }),
    ownedLb: text({
      ...look.section,
      text: '已拥有',
      right: 20,
      bottom: 42,
      size: [168, 32],
      align: 'center',
      show: { c1: 'owned' },
    }),
  },
});

/** What the bond's level gives. */
export const XianYuanAttrView = layout({
  size: [560, 440],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '仙缘属性' }),
    list: list<Attribute>('XianYuan/ComXianYuanItem13', {
      at: [40, 116],
      size: [480, 280],
      rows: 'down',
      gap: 8,
      selection: 'none',
    }),
  },
});

/**
 * The name starts at 76, clear of the icon that ends at 60; the number is aligned to the right, so
 * that longer ones grow towards the name.
 */
export const ComXianYuanItem13 = layout({
  size: [480, 60],
  children: {
    paper: image('row', { fill: 0 }),
    img_Stats: loader({ left: 20, centerY: 0, size: [40, 40] }),
    txt_Stats: text({ ...look.body, left: 76, centerY: 0 }),
    txt_num: text({ ...look.section, right: 24, centerY: 0, size: [200, 32], align: 'right' }),
  },
});
