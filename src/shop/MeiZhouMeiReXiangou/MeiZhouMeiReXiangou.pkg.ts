import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import { goods, tabs } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { CommeizhoumeiyueItem as Pack } from './CommeizhoumeiyueItem';

export const MeiZhouMeiYueXianGouView = layout({
  size: [720, 1280],
  controllers: { c1: ['weekly', 'monthly'] },
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 152 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 490], scale: 0.8, untouchable: true }),
    }),
    timeLb: use<UILabel>('Common/TextPlate', { at: [16, 216], size: [280, 44] }),
    ...foot({
      panel: use('Common/Panel', { at: [8, 520], size: [704, 624] }),
      ...tabs(544, 'c1', { btn_meizhou: '每周礼包', btn_meiyue: '每月礼包' }),
      list: list<Pack>('MeiZhouMeiReXiangou/CommeizhoumeiyueItem', {
        at: [32, 632],
        size: [656, 488],
        rows: 'down',
        gap: 8,
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});

const action = { right: 16, centerY: 0, size: [144, 72] } as const;

export const CommeizhoumeiyueItem = layout({
  size: [656, 132],
  controllers: { c1: ['free', 'paid', 'soldOut'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, markup: true, at: [20, 12] }),
    list_reward: goods([20, 50], 5, 68),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...action, title: '免费', show: { c1: 'free' } }),
    btn_weiwanchen: use<PayBtn>('Common/PayBtn', {
      ...action,
      centerY: -8,
      size: [144, 108],
      show: { c1: 'paid' },
    }),
    soldLb: text({
      ...look.section,
      ...action,
      text: '已售罄',
      size: [144, 32],
      align: 'center',
      show: { c1: 'soldOut' },
    }),
  },
});
