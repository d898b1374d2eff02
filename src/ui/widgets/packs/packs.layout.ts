/*
 * Lays out a row for one pack, where the controller c1 shows one of three buttons or the sold-out
 * label. PackRow picks the page by name.
 */
import { image, layout, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '../buttons/ComBtn0';
import type { ComCostBtn1 } from '../buttons/ComCostBtn1';
import type { PayBtn } from '../buttons/PayBtn';
import { goods } from '../parts';

/**
 * Shared by the three buttons, of which one is seen at a time. payBtn is taller, 108, and sits 12
 * higher.
 */
const buy = { right: 20, centerY: 0, size: [176, 76] } as const;

/** Goods for sale, so many times a day or a week. */
export const PackRow = layout({
  size: [612, 156],
  controllers: { c1: ['soldOut', 'money', 'items', 'free'] },
  children: {
    paper: image('row', { fill: 0 }),
    nameLb: text({ ...look.section, markup: true, at: [20, 12] }),
    list: goods([20, 56], 4, 84),
    payBtn: use<PayBtn>('Common/PayBtn', { ...buy, centerY: -12, size: [176, 108], show: { c1: 'money' } }),
    costBtn: use<ComCostBtn1>('Common/ComCostBtn1', { ...buy, show: { c1: 'items' } }),
    freeBtn: use<ComBtn0>('Common/ComBtn0', { ...buy, show: { c1: 'free' } }),
    soldLb: text({ ...look.section, text: '已售罄', right: 60, centerY: 0, show: { c1: 'soldOut' } }),
  },
});
