import { foot, image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';
import { goods } from '@/ui/widgets/parts';
import { host, scene } from '../page.layout';

/** Equipment that is no better than what is worn, and what it gives. */
export const EquipSmeltingView = layout({
  size: [720, 1280],
  controllers: { c1: ['nothing', 'returns'], c2: ['nothing', 'chosen'] },
  children: {
    ...scene,
    spineComp: host,
    ...foot({
      list_sele: list<GridComStatue>('Common/GridComStatue', {
        at: [40, 584],
        size: [640, 340],
        virtual: true,
        rows: 'grid',
        perLine: 5,
        gap: [20, 12],
        padding: [0, 10],
        selection: 'none',
      }),
      emptyTip: use<UILabel>('Common/EmptyTip', { at: [160, 660], title: '没有可熔炼的装备', hidden: true }),
      plate: image('plate', { at: [40, 952], size: [200, 48], show: { c2: 'chosen' } }),
      txt_num: text({
        ...look.cream,
        markup: true,
        bold: true,
        at: [40, 952],
        size: [200, 46],
        align: 'center',
        verticalAlign: 'middle',
        show: { c2: 'chosen' },
      }),
      returns: text({
        ...look.label,
        text: '熔炼可得',
        at: [280, 934],
        size: [100, 84],
        verticalAlign: 'middle',
        show: { c1: 'returns' },
      }),
      list_reward: { ...goods([384, 934], 3, 88), show: { c1: 'returns' } },
      btn_allsele: use<ComBtn1>('Common/ComBtn1', { at: [40, 1046], size: [264, 80], title: '全部放入' }),
      btn_ronglian: use<MainBtn>('Common/MainBtn', { at: [328, 1040], size: [352, 92], title: '熔 炼' }),
    }),
  },
});
