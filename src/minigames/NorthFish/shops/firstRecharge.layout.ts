/*
 * Lays out the first recharge: the sea with the creature, three day cards, and the pay button or a
 * label in its place. The view switches between the two by the page of c1. The sea is a window of
 * 656 by 564 on a larger picture; the offset of -32 undoes its own place at 32, so the picture
 * starts at the left edge of the view.
 */
import { image, layout, loader, text, use } from '@/layer/layout';
import type { UILoader } from '@/layer/pictures/UILoader';
import type { UIComponent } from '@/layer/tree/UIComponent';
import { dayCard } from '@/shop/FirstRecharge/dayCard.layout';
import { look } from '@/ui/look';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { ComNorthFishtem3 as Day } from './ComNorthFishtem3';

/**
 * The cards stand 224 apart, at 32, 256 and 480; they differ in nothing else.
 */
const day = (left: number) => use<Day>('NorthFish/ComNorthFishtem3', { at: [left, 604] });

/** The great fish in its sea, above what three days bring. */
export const NorthFishFristRechargeView = layout({
  size: [720, 1100],
  controllers: { c1: ['buy', 'bought'] },
  children: {
    paper: image('pop', { at: [8, 0], size: [704, 1100] }),
    water: use<UIComponent & { readonly bg: UILoader }>('NorthFish/Water', { at: [32, 24] }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 560], scale: 1.2, untouchable: true }),
    plaque: image('title', { centerX: 0, top: -40, size: [300, 76] }),
    title: text({ ...look.title, text: '北冥首充', centerX: 0, top: -40, size: [260, 76] }),
    com_reward0: day(32),
    com_reward1: day(256),
    com_reward2: day(480),
    btn_chongzhi: use<PayBtn>('Common/PayBtn', { at: [176, 928], size: [368, 132], show: { c1: 'buy' } }),
    boughtLb: use('Common/TextPlate', {
      centerX: 0,
      top: 980,
      size: [240, 48],
      title: '已购买',
      show: { c1: 'bought' },
    }),
    btn_close: use('Common/CloseBtn', { right: 0, top: -44 }),
  },
});

/** Cut to the paper that it lies on. */
export const Water = layout({
  size: [656, 564],
  clip: true,
  children: { bg: loader({ at: [-32, -320], size: [720, 1560] }) },
});

/**
 * Takes the day card of the shop's first recharge, with cells that can show the state of a claim.
 */
export const ComNorthFishtem3 = dayCard<GridComStatue>('Common/GridComStatue');
