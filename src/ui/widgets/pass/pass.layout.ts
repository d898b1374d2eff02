/*
 * Places the panel of a pass and the rows of its ladder. On the panel, the controller `strip`
 * moves the headings and the list together: opening it shifts both down by 84 and takes 84 from
 * the list's height, so its lower edge stays at 968, 16 above the main button. On a row, `reach`
 * darkens the disc and turns its number cream. `ZhanlingComp` and `ZhanlingItem` set these pages
 * and fill the children by name.
 */
import { group, image, layout, list, loader, text, use } from '@/layer/layout';
import { CREAM, look } from '@/ui/look';
import type { ComBtn2 } from '../buttons/ComBtn2';
import type { GridCom } from '../items/GridCom';
import type { GridComStatue } from '../items/GridComStatue';
import type { ZhanlingItem as PassTier } from './ZhanlingItem';

/** Cells stand in steps and on the title picture as small as this. */
const CELL = { scale: 72 / 112 } as const;

/** What stands below the strip moves up when that is closed. */
const belowStrip = (x: number, top: number) =>
  ({ at: [x, top], when: { strip: { open: { at: [x, top + 84] } } } }) as const;
/**
 * Shared by the three headings, which must stand over the columns of the rows. `lb1` has its
 * middle at 164 + 68 = 232, and so has the disc of a row: 32 for the list's left edge plus 200
 * within the row. Shift a column and its heading has to follow.
 */
const heading = { ...look.label, fontSize: 22, lineHeight: 40, align: 'center' } as const;

/**
 * A season's ladder of rewards, a free track beside a paid one. Below the title picture lies a strip for the time
 * that is left, or for the owner's tabs.
 */
export const ZhanlingComp = layout({
  size: [720, 1108],
  controllers: { strip: ['closed', 'open'] },
  children: {
    paper: image('pop', { left: 8, right: 8, top: 36, bottom: 8 }),
    titleIcon: loader({ at: [32, 60], size: [656, 208] }),
    nameLb: text({
      ...look.onPicture,
      outline: [look.onPicture.outline[0], 8],
      font: 'title',
      fontSize: 64,
      lineHeight: 76,
      letterSpacing: 4,
      at: [64, 76],
    }),
    preItemList: list<GridCom>('Common/GridCom', {
      ...CELL,
      at: [56, 174],
      size: [475, 112],
      rows: 'across',
      gap: 9,
      virtual: true,
      selection: 'none',
    }),
    timeGro: group(),
    timeBg: image('plate', { at: [240, 302], size: [240, 44], group: 'timeGro' }),
    timeLb: text({
      ...look.cream,
      bold: true,
      at: [240, 307],
      size: [240, 34],
      align: 'center',
      group: 'timeGro',
    }),
    lb0: text({ ...heading, ...belowStrip(32, 284), size: [132, 40] }),
    lb1: text({ ...heading, ...belowStrip(164, 284), size: [136, 40] }),
    lb2: text({ ...heading, ...belowStrip(332, 284), size: [332, 40] }),
    itemList: list<PassTier>('ZhanLing/ZhanlingItem', {
      at: [32, 328],
      size: [656, 640],
      rows: 'down',
      gap: 8,
      virtual: true,
      selection: 'none',
      when: { strip: { open: { at: [32, 412], size: [656, 556] } } },
    }),
    getBtn: use<ComBtn2>('Common/ComBtn2', { at: [200, 984], size: [320, 84] }),
    btnCloseBase: use('Common/CloseBtn', { right: 0, top: 0 }),
  },
});

/**
 * The disc and the picture `desImg` share this place, since a step shows one or the other. Its
 * centre is (200, 52), half the row's height, and the box of `cengLb` has the same centre: 176 +
 * 24 and 34 + 18. Move them together.
 */
const mark = { at: [164, 16], size: [72, 72] } as const;

/** One step of the ladder. */
export const ZhanlingItem = layout({
  size: [656, 104],
  controllers: { reach: ['ahead', 'reached'] },
  children: {
    paper: image('row', { fill: 0 }),
    grid: use<GridComStatue>('Common/GridComStatue', { ...CELL, at: [8, -4] }),
    disc: image('disc-plain', { ...mark, when: { reach: { reached: { sprite: 'disc-dark' } } } }),
    cengLb: text({
      ...look.section,
      fontSize: 24,
      at: [176, 34],
      size: [48, 36],
      align: 'center',
      verticalAlign: 'middle',
      when: { reach: { reached: { color: CREAM } } },
    }),
    desImg: loader(mark),
    itemList: list<GridComStatue>('Common/GridComStatue', {
      ...CELL,
      at: [304, 16],
      size: [510, 112],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
  },
});
