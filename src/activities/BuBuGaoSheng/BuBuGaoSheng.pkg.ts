/*
 * Describes the ladder's view and one of its steps as plain data. The view holds the bar towards
 * the great reward above a winding list, two steps to a line. A step has separate controllers for
 * its kind, its state and the way that leads on from it, so these can be combined freely.
 */
import { image, layout, list, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods, ladderWays } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { BuBuGaoShengItem as Step } from './BuBuGaoShengItem';

/**
 * Two steps of 304, the gap of 48 and 12 at either side fill the list's 680 exactly. Three lines
 * take 672 of its 676 in height, and further ones are scrolled to.
 */
export const BuBuGaoShengView = layout({
  size: [704, 1252],
  children: {
    sun: use('Common/Sun', { at: [142, 0], untouchable: true }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [396, 376], scale: 1.08, untouchable: true }),
    baseBg: use('Common/DialogComp', { at: [0, 340], size: [704, 912], title: '步步高升' }),
    goal: image('row', { at: [24, 432], size: [656, 104] }),
    bar: use<UIBar>('Common/BarCom0', { at: [48, 468], size: [424, 32] }),
    rewardList: list<GridComStatue>('Common/GridComStatue', {
      at: [500, 446],
      size: [248, 112],
      scale: 76 / 112,
      rows: 'across',
      gap: 12,
      selection: 'none',
      opaque: false,
    }),
    list: list<Step>('BuBuGaoSheng/BuBuGaoShengItem', {
      at: [12, 544],
      size: [680, 676],
      rows: 'snake',
      perLine: 2,
      gap: [48, 36],
      padding: [12, 12],
      virtual: true,
      selection: 'none',
    }),
  },
});

/**
 * Shared by both buttons of a step, so that the grey one lies just where the live one will appear.
 */
const button = { at: [84, 106], size: [160, 72] } as const;

/**
 * The disc reaches 12 beyond the upper left corner, which is what the list's padding of 12 leaves
 * room for.
 */
export const BuBuGaoShengItem = layout({
  size: [304, 192],
  controllers: {
    kindCtrl: ['free', 'paid'],
    stateCtrl: ['now', 'locked', 'done'],
    wayCtrl: ['none', 'right', 'bottom', 'left'],
  },
  children: {
    paper: image('row', { fill: 0, when: { kindCtrl: { paid: { sprite: 'track' } } } }),
    rewardList: { ...goods([32, 18], 3), align: 'middle' },
    disc: image('disc', { at: [-12, -12], size: [60, 60] }),
    numberLb: text({ ...look.section, fontSize: 26, at: [-12, 2], size: [60, 32], align: 'center' }),
    takeBtn: use<ComBtn0>('Common/ComBtn0', { ...button, show: { stateCtrl: 'now' } }),
    laterBtn: use<ComBtn0>('Common/ComBtn0', { ...button, greyed: true, show: { stateCtrl: 'locked' } }),
    lockImg: image('beings/lock', { at: [32, 120], size: [40, 48], show: { stateCtrl: 'locked' } }),
    tick: image('battle/tick', { at: [124, 112], size: [56, 56], show: { stateCtrl: 'done' } }),
    ...ladderWays('wayCtrl'),
  },
});
