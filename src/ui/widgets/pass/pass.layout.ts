import { group, image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn2 } from '../buttons/ComBtn2';
import type { GridCom } from '../items/GridCom';
import type { GridComStatue } from '../items/GridComStatue';
import type { ZhanlingItem as PassTier } from './ZhanlingItem';

/** A season's ladder of rewards, a free track beside a paid one. */
export const ZhanlingComp = layout({
  size: [720, 1168],
  children: {
    paper: image('pop', { left: 8, right: 8, top: 40, bottom: 8 }),
    titleIcon: loader({ centerX: 0, top: 0, size: [400, 104] }),
    lb0: text({ ...look.body, left: 48, right: 48, top: 112, align: 'center' }),
    lb1: text({ ...look.small, left: 48, right: 48, top: 152, align: 'center' }),
    lb2: text({ ...look.small, left: 48, right: 48, top: 184, align: 'center' }),
    well: image('well', { left: 32, right: 32, top: 224, size: [656, 128] }),
    preItemList: list<GridCom>('Common/GridCom', {
      at: [40, 232],
      size: [640, 112],
      rows: 'across',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
    free: text({ ...look.section, text: '免费', at: [136, 364], size: [112, 32], align: 'center' }),
    paid: text({ ...look.section, text: '进阶', at: [264, 364], size: [400, 32], align: 'center' }),
    itemList: list<PassTier>('ZhanLing/ZhanlingItem', {
      left: 32,
      right: 32,
      top: 404,
      bottom: 128,
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
    }),
    timeGro: group(),
    timeBg: image('badge', { left: 40, bottom: 52, size: [176, 36], group: 'timeGro' }),
    timeLb: text({ ...look.label, left: 48, bottom: 54, size: [160, 32], align: 'center', group: 'timeGro' }),
    getBtn: use<ComBtn2>('Common/ComBtn2', { centerX: 0, bottom: 36, size: [240, 72] }),
    btnCloseBase: use('Common/CloseBtn', { right: 8, top: 0 }),
  },
});

/** One step of the ladder. */
export const ZhanlingItem = layout({
  size: [656, 124],
  children: {
    paper: image('row', { fill: 0 }),
    cengLb: text({
      ...look.itemName,
      left: 8,
      top: 0,
      bottom: 0,
      size: [88, 124],
      align: 'center',
      verticalAlign: 'middle',
    }),
    desImg: loader({ left: 8, centerY: 0, size: [88, 88] }),
    grid: use<GridComStatue>('Common/GridComStatue', { left: 104, centerY: 0 }),
    itemList: list<GridComStatue>('Common/GridComStatue', {
      left: 232,
      right: 8,
      top: 6,
      size: [416, 112],
      rows: 'across',
      gap: 4,
      selection: 'none',
    }),
  },
});
