/*
 * Lays out the screen of limited packs and the row that shows one pack. Each has a controller c1
 * that picks what is seen: on the screen it is the tab, in the row the button or the sold-out
 * text.
 */
import { foot, image, layout, list, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { PayBtn } from '@/ui/widgets/buttons/PayBtn';
import { goods, line, tabs } from '@/ui/widgets/parts';
import { goalRows, goalsPlace } from '../LeijiChongZhi/goals.layout';
import type { CommeizhoumeiyueItem as Pack } from './CommeizhoumeiyueItem';

/**
 * The view compares the page name 'monthly' to choose the packs, and opens on index 0, so weekly
 * has to stay first.
 */
export const MeiZhouMeiYueXianGouView = layout({
  size: [720, 1280],
  controllers: { c1: ['weekly', 'monthly'] },
  children: {
    ...goalsPlace,
    timeLb: use<UILabel>('Common/TextPlate', { at: [16, 216], size: [280, 44] }),
    ...foot({
      ...tabs(544, 'c1', { btn_meizhou: '每周礼包', btn_meiyue: '每月礼包' }),
      list: list<Pack>('MeiZhouMeiReXiangou/CommeizhoumeiyueItem', {
        ...goalRows,
        at: [32, 632],
        size: [656, 488],
      }),
    }),
  },
});

/**
 * The pages of c1 stand in the order of PackState, because the row sets the index from that
 * number.
 */
export const CommeizhoumeiyueItem = layout({
  size: [656, 132],
  controllers: { c1: ['free', 'paid', 'soldOut'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, markup: true, at: [20, 12] }),
    list_reward: goods([20, 50], 5, 68),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '免费', show: { c1: 'free' } }),
    btn_weiwanchen: use<PayBtn>('Common/PayBtn', {
      ...line.action,
      centerY: -8,
      size: [136, 108],
      show: { c1: 'paid' },
    }),
    soldLb: text({ ...line.claimed, text: '已售罄', show: { c1: 'soldOut' } }),
  },
});
