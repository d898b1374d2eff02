/*
 * Describes the pieces seen around a battle of the war: the overlay with both sides' heads, the
 * single head, the notice for an absent captain, and the two result pages, one for a cleared floor
 * and one for the end of a climb. Each layout is plain data giving sizes, places and pages; texts
 * without a fixed wording, such as txt_cengshu, and the rows of the lists are left for the views
 * to fill. In the head, page fallen of c1 greys the portrait and the ring together, so one switch
 * marks a fallen fighter.
 */
import { drawing, foot, group, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ComXianMoZhiZhan6 as Blessing } from './ComXianMoZhiZhan6';
import type { ComXianMoZhiZhanItem2 as Head } from './ComXianMoZhiZhanItem2';
import type { ComXianMoZhiZhanItem4 as Member } from './ComXianMoZhiZhanItem4';

/**
 * Shared by the head lists of both sides. The width holds three heads of 88 with two gaps of 2: 3
 * × 88 + 2 × 2 = 268. With the left list at 8 and the right one at 444, each keeps 8 from its edge
 * of the 720 wide page (444 + 268 = 712), and the sign fits between them from 280 to 440. A change
 * to the head size or the gap has to be carried through these numbers.
 */
const side = { size: [268, 88], rows: 'across', gap: 2, selection: 'none', opaque: false } as const;
/**
 * Puts the lists, the sign and the floor number into group_top, so that they can be handled
 * together; the key must match the name of that group among the children.
 */
const top = { group: 'group_top' } as const;

/** Over the battle: its floor, who fights for each side, and the blessings. */
export const XianMoZhiZhanWarCom = layout({
  size: [720, 1280],
  opaque: false,
  children: {
    group_top: group(),
    leftList: list<Head>('XianMoZhiZhan/ComXianMoZhiZhanItem2', { ...side, at: [8, 16], ...top }),
    rightList: list<Head>('XianMoZhiZhan/ComXianMoZhiZhanItem2', {
      ...side,
      at: [444, 16],
      align: 'end',
      ...top,
    }),
    sign: image('tips', { at: [280, 12], size: [160, 72], ...top }),
    txt_cengshu: text({ ...look.sign, fontSize: 42, at: [288, 18], size: [144, 60], ...top }),
    ...foot({
      btn_tuichu: use<IconBtn1>('Common/IconBtn1', { at: [16, 936], title: '退出', icon: 'war-exit' }),
      list_zhulibuff: list<Blessing>('XianMoZhiZhan/ComXianMoZhiZhan6', {
        at: [188, 1052],
        size: [344, 72],
        rows: 'across',
        align: 'middle',
        gap: -2,
        selection: 'none',
        opaque: false,
      }),
    }),
  },
});

/** Who fights for a side; the fallen are grey. */
export const ComXianMoZhiZhanItem2 = layout({
  size: [88, 88],
  controllers: { c1: ['standing', 'fallen'] },
  children: {
    ground: drawing({ fill: 9, shape: 'ellipse', color: '#dfeee2' }),
    hole: drawing({ fill: 9, shape: 'ellipse' }),
    headImg: loader({ fill: 9, fit: 'cover', when: { c1: { fallen: { greyed: true } } } }),
    ring: image('ring', { fill: 0, when: { c1: { fallen: { greyed: true } } } }),
  },
});

/** The captain's game is in the background. */
export const XianMoZhiZhanDuiZhangHouTaiTipsView = layout({
  size: [560, 320],
  children: {
    paper: image('tips', { fill: 0 }),
    emptyTip: use<UILabel>('Common/EmptyTip', {
      centerX: 0,
      top: 64,
      title: '队长暂时离开，请稍候片刻',
    }),
  },
});

/** A floor is cleared. */
export const XianMoZhiZhanWinJieSuanView = layout({
  size: [688, 480],
  children: {
    BlackBg: image('pop', { left: 0, right: 0, top: 40, bottom: 0 }),
    plaque: image('title', { centerX: 0, top: 0, size: [400, 76] }),
    txt_cengshu: text({ ...look.title, centerX: 0, top: 0, size: [360, 76] }),
    list_hero: list<Member>('XianMoZhiZhan/ComXianMoZhiZhanItem4', {
      at: [56, 140],
      size: [576, 184],
      rows: 'across',
      align: 'middle',
      gap: 24,
      selection: 'none',
    }),
    txt_time: text({ ...look.section, left: 40, right: 40, top: 380, align: 'center' }),
  },
});

/** What a climb has brought. */
export const XianMoZhiZhanJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    txt_desc: text({ ...look.sign, text: '攀登结束', at: [56, 580], size: [608, 60] }),
    txt_cengshu: text({ ...look.itemName, at: [56, 664], size: [608, 40], align: 'center' }),
    txt_jifen: text({ ...look.section, at: [40, 728], size: [640, 32], align: 'center' }),
    left: image('rule-l', { at: [56, 822] }),
    txt_desc1: text({ ...look.section, text: '获得奖励', centerX: 0, top: 812 }),
    right: image('rule-r', { at: [452, 822] }),
    rewardList1: list<GridCom>('Common/GridCom', {
      at: [56, 872],
      size: [608, 112],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    btn_sure: use<ComBtn0>('Common/ComBtn0', { at: [200, 1120], size: [320, 80], title: '确定' }),
  }),
});
