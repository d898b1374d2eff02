/*
 * Lays out the event's page and the row of one pack. The page adds a sundial and the list to the
 * shared event layout; the row changes its right side by `stateCtrl`, which has one page each for
 * a free pack, a paid one and one that is sold out.
 */
import { eventPlace } from '@/activities/container/eventPlace.layout';
import { foot, image, layout, list, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { PayBtn1 } from '@/ui/widgets/buttons/PayBtn1';
import { goods } from '@/ui/widgets/parts';
import type { XianShiZhiGouItem as Pack } from './XianShiZhiGouItem';

export const XianShiZhiGouView = layout({
  size: [720, 1280],
  children: {
    ...eventPlace,
    ...middle({
      dial: image('pieces/sundial', { at: [520, 316], size: [180, 204] }),
    }),
    ...foot({
      list: list<Pack>('XianShiAct/XianShiZhiGouItem', {
        at: [32, 572],
        size: [656, 548],
        rows: 'down',
        gap: 8,
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});

/**
 * The place shared by both buttons and the sold-out text. They can overlap because each shows in a
 * different state. The pay button sets `centerY` to 14 after spreading this, which makes room for
 * the price above it; put before the spread, that value would be lost.
 */
const action = { right: 16, centerY: 0, size: [152, 72] } as const;

export const XianShiZhiGouItem = layout({
  size: [656, 139],
  controllers: { stateCtrl: ['free', 'money', 'soldOut'] },
  children: {
    slab: image('track', { fill: 0 }),
    desLb: text({ ...look.cream, markup: true, bold: true, at: [20, 12] }),
    list: { ...goods([20, 50], 5, 72), when: { stateCtrl: { soldOut: { alpha: 0.5 } } } },
    vipIcon: image('items/crown-2', { at: [506, 12], size: [32, 32], show: { stateCtrl: 'money' } }),
    costLb: text({ ...look.cream, bold: true, at: [542, 12], show: { stateCtrl: 'money' } }),
    buyBt: use<PayBtn1>('Common/PayBtn1', { ...action, centerY: 14, show: { stateCtrl: 'money' } }),
    freeBt: use<ComBtn0>('Common/ComBtn0', { ...action, title: '免费', show: { stateCtrl: 'free' } }),
    soldLb: text({
      ...look.cream,
      ...action,
      bold: true,
      text: '已售罄',
      align: 'center',
      verticalAlign: 'middle',
      show: { stateCtrl: 'soldOut' },
    }),
  },
});
