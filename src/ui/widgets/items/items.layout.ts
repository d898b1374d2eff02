/*
 * Lays out the cells that show items, rewards and artefacts, and the larger parts built around
 * them. GridCom is the inner cell: BagGrid puts a bar under it, GridComStatue lays the marks of
 * claiming over it, and Milestone shrinks a GridComStatue above a caption. They embed one another
 * by path, such as 'Common/GridCom', so a renamed layout needs its paths changed too. Component
 * code reaches children by their keys and switches controllers by page name; show and when tie a
 * child to pages, while a mark with hidden set stays unseen until code shows it.
 */
import { group, image, layout, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { INK, look } from '@/ui/look';
import { starList } from '../heads/starList.layout';
import type { SpineEffComp } from '../spine/SpineEffComp';
import type { GridCom as ItemGrid } from './GridCom';
import type { GridComStatue as RewardCell } from './GridComStatue';

/**
 * Spread into GridCom, GridComStatue and GridFabao, so that all three take up the same 112 by 112.
 * With the pivot in the middle a cell scales around its centre. Milestone sets it back to [0, 0],
 * so that its cell, scaled by 76 / 112, starts at the left edge and fills the width exactly: 112 ×
 * 76 / 112 = 76.
 */
const cell = { kind: 'button', size: [112, 112], pivot: [0.5, 0.5] } as const;

/**
 * GridCom and GridComStatue both have this child, so a wrapped cell holds two dots, one inside and
 * one outside, each switched by its own component. The negative offsets let it stick out 6 beyond
 * the top right corner.
 */
const redImg = image('dot', { right: -6, top: -6, hidden: true });

/**
 * Shared by GridCom and GridFabao. The icon is centred across (22 + 68 + 22 = 112) but sits high,
 * with 16 above and 28 below. GridFabao spreads iconImg once more to tie it to the filled page.
 */
const face = {
  gridBg: loader({ fill: 0 }),
  iconImg: loader({ at: [22, 16], size: [68, 68] }),
};

/** The one cell for everything that a player can have. */
export const GridCom = layout({
  ...cell,
  controllers: {
    foot: ['plain', 'counted'],
    flagCtrl: ['plain', 'counter', 'limited'],
    equipCtr: ['mark', 'markWithLevel'],
  },
  children: {
    ...face,
    hollow: image('cell-empty', { fill: 0 }),
    spineComp: use<SpineEffComp>('Common/SpineEffComp', { fill: 0, untouchable: true }),
    strengthImg: loader({ right: 4, top: 38, size: [32, 28] }),
    realmImg: loader({ at: [6, 40], size: [32, 32] }),
    flagImg: image('cell-counter', {
      right: 6,
      top: 6,
      show: { flagCtrl: ['counter', 'limited'] },
      when: { flagCtrl: { limited: { sprite: 'cell-limited' } } },
    }),
    timeGroup: group(),
    timeBg: image('badge', { right: 6, top: 6, size: [72, 28], group: 'timeGroup' }),
    timeLb: text({
      ...look.label,
      fontSize: 18,
      right: 8,
      top: 6,
      size: [68, 28],
      align: 'center',
      group: 'timeGroup',
    }),
    fragImg: image('frag', { at: [5, 5] }),
    equipjiao: loader({ at: [5, 5], size: [40, 40] }),
    equipjiaolv: text({ ...look.onPicture, fontSize: 18, at: [34, 24], show: { equipCtr: 'markWithLevel' } }),
    starList: { ...starList, when: { foot: { counted: { at: [0, 62] } } } },
    numLb: text({ ...look.onPicture, right: 12, bottom: 8, left: 12, size: [88, 28], align: 'right' }),
    redImg,
  },
});

/** Cards of a pet, and how many it takes. */
export const BagGrid = layout({
  size: [112, 148],
  children: {
    grid: use<ItemGrid>('Common/GridCom', { at: [0, 0] }),
    bar: use<UIBar>('Common/BarCom0', { at: [0, 116], size: [112, 28] }),
  },
});

/** A cell to be claimed: a tap takes it while it is ready. */
export const GridComStatue = layout({
  ...cell,
  controllers: { drawCtrl: ['tick', 'word'] },
  children: {
    grid: use<ItemGrid>('Common/GridCom', { fill: 0 }),
    fristFlag: use<UILabel>('Common/Flag', { at: [-8, -8], size: [44, 36], title: '首', hidden: true }),
    probabilityFlag: image('cell-odds', { at: [4, 4], hidden: true }),
    jinjieImg: image('gain', { right: 10, top: 10, size: [32, 32], hidden: true }),
    zhezhaoImg: image('cell-empty', { fill: 0, hidden: true }),
    lock: group({ hidden: true }),
    lockDisc: image('disc-dark', { right: 2, top: 2, size: [40, 40], group: 'lock' }),
    lockMark: image('function-lock', { right: 9, top: 9, size: [26, 26], group: 'lock' }),
    drawGroup: group({ hidden: true }),
    gouImg: image('battle/tick', {
      centerX: 0,
      centerY: -4,
      group: 'drawGroup',
      show: { drawCtrl: 'tick' },
    }),
    drawImg: image('badge', {
      centerX: 0,
      centerY: 0,
      size: [92, 36],
      group: 'drawGroup',
      show: { drawCtrl: 'word' },
    }),
    drawLb: text({
      ...look.label,
      color: INK,
      text: '已领取',
      centerX: 0,
      centerY: 0,
      size: [92, 36],
      align: 'center',
      group: 'drawGroup',
      show: { drawCtrl: 'word' },
    }),
    clickBtn: use('Common/kongBtn', { fill: 0 }),
    redImg,
  },
});

/** A reward on a bar, at the value that its caption names. */
export const Milestone = layout({
  size: [76, 108],
  children: {
    grid: use<RewardCell>('Common/GridComStatue', { at: [0, 0], pivot: [0, 0], scale: 76 / 112 }),
    lb: text({ ...look.label, left: -20, right: -20, bottom: 0, size: [116, 28], align: 'center' }),
  },
});

/** An artefact by its number and stars. */
export const GridFabao = layout({
  ...cell,
  controllers: { c1: ['filled', 'empty'], c2: ['plain', 'stars'] },
  children: {
    ...face,
    iconImg: { ...face.iconImg, show: { c1: 'filled' } },
    hollow: image('cell-empty', { fill: 0, show: { c1: 'empty' } }),
    starList: { ...starList, show: { c1: 'filled', c2: 'stars' } },
  },
});

/** The picture of an item in a bubble. */
export const ItemPao = layout({
  size: [72, 72],
  children: { bubble: image('disc-plain', { fill: 0 }), itemIcon: loader({ fill: 14 }) },
});
