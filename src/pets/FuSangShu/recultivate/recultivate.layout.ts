import { foot, image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { YiShouSelectComp } from '@/pets/YiShou/YiShouSelectComp';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { CostLb } from '@/ui/widgets/costs/CostLb';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { price } from '@/ui/widgets/parts';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import { belowCamps, camps, host, scene } from '../page.layout';
import type { YiShouChongXiuItem as Return } from './YiShouChongXiuItem';

/** Pets of many stars, of which one is to begin anew. */
export const ChildFuSangCx = layout({
  size: [720, 1280],
  controllers: { state: ['nobody', 'chosen'] },
  children: {
    ...scene,
    roleComp: host,
    ...foot({
      ...camps,
      heroList: list<YiShouSelectComp>('Common/YiShouSelectComp', { ...belowCamps(376), virtual: true }),
      emptyTip: use<UILabel>('Common/EmptyTip', { at: [160, 760], title: '没有可重修的异兽', hidden: true }),
      ...price(1048, ['priceLb'], { get_btn: '重 修' }),
    }),
  },
});

/** What the pet gives back. */
export const YiShouChongXiu = layout({
  size: [640, 640],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '重修' }),
    nameLb: text({ ...look.body, at: [48, 96], size: [544, 72], align: 'center', verticalAlign: 'middle' }),
    shelf: image('track', { at: [40, 176], size: [560, 264] }),
    list: list<Return>('FuSangShu/YiShouChongXiuItem', {
      at: [48, 184],
      size: [544, 248],
      rows: 'grid',
      perLine: 4,
      gap: [24, 12],
      padding: [12, 6],
      selection: 'none',
    }),
    cost_one: use<CostLb>('Common/CostLb', { centerX: 0, top: 456, size: [208, 48] }),
    activeBt: use<MainBtn>('Common/MainBtn', { centerX: 0, bottom: 36, title: '重 修' }),
  },
});

/** An item, or pets. */
export const YiShouChongXiuItem = layout({
  size: [112, 112],
  children: {
    item: use<GridCom>('Common/GridCom', { at: [0, 0] }),
    hero: use<YiShouCom>('Common/YiShouCom', { at: [0, 0] }),
  },
});
