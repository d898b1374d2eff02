import { image, layout, list, middle, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/** A territory is won. */
export const ZongZuLinDiJieSuanView = layout({
  size: [720, 1280],
  opaque: false,
  children: middle({
    txt_desc: text({ ...look.section, text: '攻城告捷', at: [56, 620], size: [608, 32], align: 'center' }),
    txt_zhanlin: text({ ...look.sign, fontSize: 44, at: [56, 680], size: [608, 60] }),
    left: image('rule-l', { at: [56, 826] }),
    txt_desc1: text({ ...look.section, text: '获得奖励', at: [252, 816], size: [216, 32], align: 'center' }),
    right: image('rule-r', { at: [452, 826] }),
    rewardList1: list<GridCom>('Common/GridCom', {
      at: [56, 880],
      size: [608, 112],
      rows: 'across',
      align: 'middle',
      gap: 12,
      selection: 'none',
    }),
    btn_sure: use<ComBtn0>('Common/ComBtn0', { at: [200, 1120], size: [320, 80], title: '确定' }),
  }),
});
