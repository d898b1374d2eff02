/*
 * Lays out the dialog for raising a star, the rows of its attribute list, and the dialog for
 * choosing fragments. The star dialog has two pages on c1: one compares two units and shows the
 * cost and the button, the other shows a single unit and a plate for the highest star. Its rows
 * have two controllers of their own, one for the striped background and one that dims text of
 * stars still ahead. The classes are imported as types alone, so the layouts do not load them at
 * run time.
 */
import { foot, image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { ShenTongPao as Unit } from './ShenTongPao';
import type { ShenTongStarItem as Cost } from './ShenTongStarItem';
import type { ShenTongStarItem2 as StarRow } from './ShenTongStarItem2';

/**
 * Spread into a child, this hides it on the page "finished". It fits only layouts whose c1 has a
 * page "raising"; "as const" keeps that name a literal instead of a plain string.
 */
const raising = { show: { c1: 'raising' } } as const;

/**
 * On "finished" the arrow, the second unit, the costs and the button go, and pao1 moves from 148
 * to 266, halfway between the two places 148 and 384, so that the lone unit stands in the middle.
 * The plate at 860 takes up space that the costs (712 to 868) leave free, which is why the two
 * must never show together. Title, side buttons and attribute list stay on both pages; the list
 * ends at 696, just above the costs.
 */
export const ShenTongStarView = layout({
  size: [672, 1040],
  controllers: { c1: ['raising', 'finished'] },
  children: {
    bg: loader({ at: [24, 64], size: [624, 260], fit: 'cover' }),
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '神通升星' }),
    well: image('well', { at: [40, 112], size: [592, 180], alpha: 0.35 }),
    leftBtn: use<UIButton>('Common/PrevBtn', { at: [44, 156], size: [88, 88] }),
    rightBtn: use<UIButton>('Common/NextBtn', { at: [540, 156], size: [88, 88] }),
    pao1: use<Unit>('ShenTong/ShenTongPao', {
      at: [148, 128],
      when: { c1: { finished: { at: [266, 128] } } },
    }),
    go: image('go', { at: [318, 168], size: [36, 48], ...raising }),
    pao2: use<Unit>('ShenTong/ShenTongPao', { at: [384, 128], ...raising }),
    skillBtn: use<IconBtn1>('Common/IconBtn1', { at: [548, 300], title: '神通', icon: 'function-details' }),
    starTitle: text({ ...look.section, text: '星级属性', at: [48, 324] }),
    starList: list<StarRow>('ShenTong/ShenTongStarItem2', {
      at: [40, 416],
      size: [592, 280],
      rows: 'down',
      gap: 6,
      selection: 'none',
    }),
    ...foot({
      costList: list<Cost>('ShenTong/ShenTongStarItem', {
        at: [40, 712],
        size: [592, 156],
        rows: 'across',
        align: 'middle',
        gap: 24,
        selection: 'none',
        opaque: false,
        ...raising,
      }),
      upBtn: use<MainBtn>('Common/MainBtn', { at: [160, 900], ...raising }),
      maxImg: use('Common/TextPlate', {
        centerX: 0,
        top: 860,
        size: [320, 48],
        title: '已达最高星级',
        show: { c1: 'finished' },
      }),
    }),
  },
});

/** What a star of a unit gives. */
export const ShenTongStarItem2 = layout({
  size: [592, 56],
  controllers: { c1: ['odd', 'even'], c2: ['ahead', 'reached'] },
  children: {
    bg: image('well', { fill: 0, alpha: 0.35, when: { c1: { even: { alpha: 0 } } } }),
    contentLb: text({
      ...look.body,
      fontSize: 20,
      lineHeight: 40,
      at: [16, 3],
      size: [560, 40],
      grow: 'height',
      alpha: 0.6,
      when: { c2: { reached: { alpha: 1 } } },
    }),
  },
});

/** Fragments to pay with. */
export const ShenTongSelectItemView = layout({
  size: [672, 760],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '选择碎片' }),
    countLb: text({ ...look.section, at: [40, 100], size: [592, 32], align: 'center' }),
    list: list<GridComStatue>('Common/GridComStatue', {
      at: [40, 148],
      size: [592, 448],
      rows: 'grid',
      perLine: 4,
      gap: [40, 16],
      padding: 8,
      selection: 'none',
    }),
    emptyTip: use('Common/EmptyTip', { centerX: 0, top: 280, title: '没有这种品质的碎片' }),
    quickBtn: use<ComBtn1>('Common/ComBtn1', { left: 84, bottom: 44, size: [232, 80], title: '一键选择' }),
    okBtn: use<ComBtn0>('Common/ComBtn0', { right: 84, bottom: 44, size: [232, 80], title: '确定' }),
  },
});
