import { image, layout, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { GridCom } from '../items/GridCom';

/** A way to get something: leads to a system. */
export const WayBtn = layout({
  kind: 'button',
  size: [204, 72],
  pivot: [0.5, 0.5],
  children: {
    paper: image('row', { fill: 0 }),
    wayIcon: loader({ at: [10, 14], size: [44, 44] }),
    title: text({ ...look.label, left: 60, right: 36, top: 0, bottom: 0, verticalAlign: 'middle' }),
    arrow: image('go', { right: 8, centerY: 0 }),
  },
});

/** Offers to use what was just gained. */
export const QuickUseItem = layout({
  size: [256, 320],
  opaque: true,
  children: {
    paper: image('tips', { fill: 0 }),
    grid: use<GridCom>('Common/GridCom', { centerX: 0, top: 48 }),
    nameLb: text({ ...look.section, left: 24, right: 24, top: 172, align: 'center' }),
    goBtn: use('Common/ComBtn0', { title: '使用', centerX: 0, bottom: 32 }),
    closeBtn: use('Common/CloseBtn', { right: -24, top: -24, scale: 0.7 }),
  },
});
