/*
 * Lays out the list of floor gifts and the single row in it. The screen takes its frame from the
 * shared giftsByPlace and names the row by its package path, so that string has to match the
 * component.
 */
import { image, layout, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { giftsByPlace, goods } from '@/ui/widgets/parts';
import type { ComSiXiangTaItem0 as Gift } from './ComSiXiangTaItem0';

/** What clearing floors brings, tower by tower. */
export const SiXiangTaTaskView = layout({
  size: [720, 1000],
  children: giftsByPlace<Gift>('SiXiangTa/ComSiXiangTaItem0', '通关奖励'),
});

/**
 * Both buttons can share one place because they belong to different pages of c1.
 */
const button = { right: 20, centerY: 0, size: [136, 72] } as const;

/**
 * Its three pages each show one thing on the right: claim, go there or the claimed flag. The red
 * dot is tied to no page and starts hidden, so code has to light it.
 */
export const ComSiXiangTaItem0 = layout({
  size: [656, 134],
  controllers: { c1: ['claimable', 'ahead', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, at: [20, 10], size: [440, 32] }),
    list_reward: goods([20, 46], 4),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...button, title: '领 取', show: { c1: 'claimable' } }),
    btn_qianwang: use<ComBtn1>('Common/ComBtn1', { ...button, title: '前 往', show: { c1: 'ahead' } }),
    claimed: use<UILabel>('Common/Flag', { right: 32, centerY: 0, title: '已领取', show: { c1: 'claimed' } }),
    redImg: image('dot', { right: 12, top: 22, hidden: true }),
  },
});
