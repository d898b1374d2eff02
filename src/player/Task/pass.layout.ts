/*
 * Lays out a 720 by 1280 season reward screen: a background that fills it, a middle group with the
 * pet's figure before a halo, and a foot group with the time, the rewards and the button. The list
 * across is scaled by 72/112, so its 993 by 112 shows as about 638 by 72. The three headings stand
 * between it and the list that runs down. The lock lies within the button's area and is
 * untouchable, so taps there are left to the button.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn2 } from '@/ui/widgets/buttons/ComBtn2';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import type { ZhanlingItem } from '@/ui/widgets/pass/ZhanlingItem';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';

/**
 * The three headings share this style. Two carry fixed words, while activeLb is declared without
 * text.
 */
const heading = { ...look.section, align: 'center' } as const;

/** A pet carries the rewards of a season. */
export const TaskZlView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      halo: image('halo', { at: [30, 180], size: [340, 340] }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [200, 464], scale: 0.7, untouchable: true }),
    }),
    ...foot({
      timePlate: image('plate', { at: [424, 420], size: [264, 44] }),
      timeLb: text({ ...look.cream, bold: true, at: [424, 425], size: [264, 34], align: 'center' }),
      panel: use('Common/Panel', { at: [8, 484], size: [704, 660] }),
      preItemList: list<GridCom>('Common/GridCom', {
        at: [40, 508],
        size: [993, 112],
        scale: 72 / 112,
        rows: 'across',
        gap: 12,
        virtual: true,
        selection: 'none',
      }),
      freeLb: text({ ...heading, text: '免费', at: [40, 590], size: [132, 32] }),
      activeLb: text({ ...heading, at: [164, 590], size: [160, 32] }),
      paidLb: text({ ...heading, text: '进阶', at: [336, 590], size: [344, 32] }),
      itemList: list<ZhanlingItem>('ZhanLing/ZhanlingItem', {
        at: [32, 624],
        size: [656, 400],
        rows: 'down',
        gap: -4,
        virtual: true,
        selection: 'none',
      }),
      getBtn: use<ComBtn2>('Common/ComBtn2', { at: [188, 1032], size: [344, 84] }),
      lockImg: image('beings/lock', { at: [236, 1050], size: [40, 44], untouchable: true }),
    }),
  },
});
