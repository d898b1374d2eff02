import { image, layout, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { goods, line } from '@/ui/widgets/parts';

export { goalsPage as LeijiChongZhiView } from './goals.layout';

export const ComLeijicongzhiItem = layout({
  size: [656, 136],
  controllers: { c1: ['ready', 'open', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, at: [24, 12] }),
    list_reward: goods([24, 48], 4),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '领取', show: { c1: 'ready' } }),
    btn_weiwanchen: use<ComBtn1>('Common/ComBtn1', { ...line.action, title: '前往', show: { c1: 'open' } }),
    claimedLb: text({
      ...look.section,
      text: '已领取',
      right: 20,
      centerY: 0,
      size: [136, 32],
      align: 'center',
      show: { c1: 'claimed' },
    }),
  },
});
