/*
 * Lays out the fishing book, the waters and the cells of their lists. The component classes reach
 * the children and controllers by the names given here, and choose pages by the same strings, so a
 * rename has to be made on both sides. Sizes depend on each other too: a cell is made to fit the
 * list that holds it, and the row of the book changes its height at run time.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import type { FrameCom3 } from '@/ui/widgets/frames/FrameCom3';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { ChuiDiaoGrid as FishCell } from './ChuiDiaoGrid';
import type { ChuiDiaoSyItem as Water } from './ChuiDiaoSyItem';
import type { ChuiDiaoTuJianItem as BookRow } from './ChuiDiaoTuJianItem';

/**
 * The pages stand in the order of the tabs in the view class: goals 0, book 1, waters 2.
 */
export const ChuiDiaoView = layout({
  size: [720, 1280],
  controllers: { tabCtrl: ['goals', 'book', 'waters'] },
  children: {
    water: loader({ fill: 0, fit: 'cover', url: 'ChuiDiao/water', bundle: 'icon' }),
    baseBg: use<FrameCom3>('Common/FrameCom3', { left: 0, right: 0, top: 0, bottom: 0, title: '垂钓' }),
  },
});

/**
 * The margins leave 704 units, just the width of a cell. The list is virtual and reuses its cells
 * while scrolling, so setData has to set everything that differs between areas.
 */
export const ChildShuiYu = layout({
  size: [720, 1280],
  children: {
    list: list<Water>('ChuiDiao/ChuiDiaoSyItem', {
      left: 8,
      right: 8,
      top: 120,
      bottom: 120,
      rows: 'down',
      virtual: true,
      selection: 'none',
    }),
  },
});

/** Its rarest fish leaps over the upper edge. */
export const ChuiDiaoSyItem = layout({
  kind: 'button',
  size: [704, 256],
  pivot: [0.5, 0.5],
  controllers: { lockCtrl: ['open', 'locked'] },
  children: {
    paper: image('row', { at: [0, 16], size: [704, 240] }),
    bgImg: loader({ at: [0, 0], size: [704, 256], fit: 'none' }),
    titleImg: loader({ at: [34, 36], autoSize: true }),
    levelLb: text({ ...look.onPicture, fontSize: 24, at: [40, 124] }),
    plate: image('plate', { at: [36, 182], size: [136, 44] }),
    fish: image('fishes/carp', { at: [46, 190], size: [50, 28] }),
    numLb: text({ ...look.onPicture, at: [98, 189], size: [64, 30], align: 'center' }),
    lockDisc: image('disc-dark', { at: [308, 92], size: [88, 88], show: { lockCtrl: 'locked' } }),
    lock: image('function-lock', { at: [330, 114], size: [44, 44], show: { lockCtrl: 'locked' } }),
  },
});

/**
 * The list lies 8 units inside its track on each side, which gives 688 by 664, and 688 is also the
 * width of a row. The two buttons leave 48 units free at either edge.
 */
export const ChildChuiDiaoTuJian = layout({
  size: [720, 1280],
  children: {
    ...middle({
      koi: image('fishes/koi', { at: [16, 176], size: [150, 87] }),
      dragon: image('fishes/dragon', { at: [192, 116], size: [336, 173] }),
      minnow: image('fishes/minnow', { at: [568, 190], size: [132, 60] }),
    }),
    ...foot({
      areas: image('track', { at: [8, 292], size: [704, 80] }),
      tabList: list<SysTab>('Common/SysTab', { at: [16, 292], size: [688, 80], rows: 'across' }),
      book: image('track', { at: [8, 380], size: [704, 680] }),
      list: list<BookRow>('ChuiDiao/ChuiDiaoTuJianItem', {
        at: [16, 388],
        size: [688, 664],
        rows: 'down',
        selection: 'none',
      }),
      goBtn: use<ComBtn1>('Common/ComBtn1', { at: [48, 1076], size: [260, 76], title: '前往垂钓' }),
      upBtn: use<ComBtn2>('Common/ComBtn2', { at: [332, 1076], size: [340, 76], title: '一键升级' }),
    }),
  },
});

/**
 * Four cells of 112 with gaps of 53 take 607 of the list's 640 units; a fifth would need 772.
 * Fixed to the lower edge, the list leaves 52 units above it at full height and 1 at the plain
 * height of 114. The title has no page condition of its own, as a plain row gives it no text.
 */
export const ChuiDiaoTuJianItem = layout({
  size: [688, 165],
  controllers: { titleCtrl: ['titled', 'plain'] },
  children: {
    left: image('rule-l', { at: [112, 24], show: { titleCtrl: 'titled' } }),
    right: image('rule-r', { right: 112, top: 24, show: { titleCtrl: 'titled' } }),
    titleLb: text({ ...look.section, color: look.cream.color, centerX: 0, top: 10, align: 'center' }),
    list: list<FishCell>('ChuiDiao/ChuiDiaoGrid', {
      left: 48,
      bottom: 1,
      size: [640, 112],
      rows: 'across',
      gap: 53,
      selection: 'none',
      opaque: false,
    }),
  },
});

/**
 * As tall as the list in a row of the book. The dot starts hidden and reaches 6 units past the
 * upper right corner.
 */
export const ChuiDiaoGrid = layout({
  kind: 'button',
  size: [112, 112],
  pivot: [0.5, 0.5],
  children: {
    gridBg: loader({ fill: 0 }),
    iconImg: loader({ fill: 12 }),
    redImg: image('dot', { right: -6, top: -6, hidden: true }),
  },
});
