import { layout, listOf, use } from '@/layer/layout';
import type { UIButton } from '@/layer/widgets/UIButton';
import type { TipsDescComp } from './TipsDescComp';
import type { TipsEquipComp } from './TipsEquipComp';
import type { TipsGoodsComp } from './TipsGoodsComp';
import type { TipsNumComp } from './TipsNumComp';
import type { TipsUseComp } from './TipsUseComp';
import type { TipsWayComp } from './TipsWayComp';
import { sections, tipFrame } from './tipFrame.layout';

/** What one thing is, where it comes from and what can be done with it. */
export const ItemTips = layout({
  size: [712, 600],
  children: {
    ...tipFrame,
    list: listOf(sections, {
      descComp: use<TipsDescComp>('Tips/TipsDescComp'),
      goodsComp: use<TipsGoodsComp>('Tips/TipsGoodsComp'),
      numComp: use<TipsNumComp>('Tips/TipsNumComp'),
      wayComp: use<TipsWayComp>('Tips/TipsWayComp'),
      useComp: use<TipsUseComp>('Tips/TipsUseComp'),
      equipAttrComp: use<TipsEquipComp>('Tips/TipsEquipComp'),
    }),
    xqBtn: use<UIButton>('Common/ComBtn1', { size: [128, 56], right: 36, top: 36, title: '详情' }),
    btn_test0: use<UIButton>('Common/ComBtn1', { size: [128, 56], left: 36, top: -64, title: '+100' }),
    btn_test1: use<UIButton>('Common/ComBtn1', { size: [128, 56], left: 180, top: -64, title: '+1万' }),
  },
});
