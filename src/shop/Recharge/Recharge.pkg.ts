/*
 * Lays out the jade page and one product on it. RechargeView places the VIP bar above a grid, and
 * the grid makes a RechargeItem for each product. The view class draws both through the child
 * names given here, so a renamed child has to be renamed there too.
 */
import { foot, group, image, layout, list, listOf, loader, middle, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { PayBtn1 } from '@/ui/widgets/buttons/PayBtn1';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { RechargeItem as Product } from './RechargeItem';

/**
 * The grid is cut to measure: three products of 213 and two gaps of 8 take 655 of its 656 pixels,
 * so a wider product no longer fits three to a line.
 */
export const RechargeView = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 152 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 500], scale: 0.8, untouchable: true }),
    }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 536], size: [704, 608] }),
      crown: image('items/crown-2', { at: [36, 560], size: [40, 40] }),
      vipLb: text({ ...look.section, text: 'VIP', at: [80, 565] }),
      lvLb: text({ ...look.section, at: [130, 565], size: [32, 32] }),
      expBar: use<UIBar & { title: UIText }>('Common/BarCom0', { at: [168, 565], size: [264, 32] }),
      czGroup: group(),
      needLb: text({ ...look.body, text: '升级还需经验', at: [448, 564], group: 'czGroup' }),
      numLb: text({ ...look.section, at: [600, 565], size: [88, 32], group: 'czGroup' }),
      list: list<Product>('Recharge/RechargeItem', {
        at: [32, 604],
        size: [656, 520],
        padding: [0, 8],
        rows: 'grid',
        perLine: 3,
        gap: 8,
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});

/**
 * The pay button is untouchable so that a tap on it counts for the whole product, which is what
 * buys. The line `gain` reads "+60" on a first purchase, and with `giftLb` shown again "额外赠 3"
 * afterwards.
 */
export const RechargeItem = layout({
  kind: 'button',
  size: [213, 248],
  pivot: [0.5, 0.5],
  children: {
    paper: image('row', { fill: 0 }),
    nameLb: text({ ...look.section, left: 0, right: 0, top: 10, align: 'center' }),
    heap: loader({ centerX: 0, top: 44, size: [140, 96] }),
    gain: listOf(
      { left: 8, right: 8, top: 142, size: [197, 32], rows: 'line', align: 'middle', gap: 4 },
      {
        giftLb: text({ ...look.body, fontSize: 22, text: '额外赠' }),
        goldIcon: loader({ size: [32, 32] }),
        goldLb: text({ ...look.section, fontSize: 22 }),
      },
    ),
    buyBt: use<PayBtn1>('Common/PayBtn1', {
      centerX: 0,
      bottom: 14,
      size: [144, 60],
      untouchable: true,
    }),
    img_sc: use('Common/Slip', { at: [4, -6], title: '首充' }),
  },
});
