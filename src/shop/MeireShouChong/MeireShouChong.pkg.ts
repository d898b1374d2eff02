/*
 * Lays out the popup of the daily recharge. Two controllers share the work: c1 holds the chosen
 * one of three tabs, and c2 decides whether the button to pay, the button to claim or the claimed
 * label stands at the foot. The view sets the index of c2 from a claim state, so its pages must
 * keep the order of those states. Tab titles, rewards and the progress text are left empty for the
 * view to fill.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { MainBtn } from '@/ui/widgets/buttons/MainBtn';
import type { GridCom } from '@/ui/widgets/items/GridCom';
import { tabs } from '@/ui/widgets/parts';

/**
 * Both buttons take this same place, which works because they are shown on different pages of c2.
 */
const button = { at: [180, 824], size: [360, 92] } as const;

/** A heap of jade before the market, above what it takes and what comes with it. */
export const MeireShouChongView = layout({
  size: [720, 952],
  controllers: { c1: ['first', 'second', 'third'], c2: ['open', 'ready', 'claimed'] },
  children: {
    paper: image('pop', { at: [8, 0], size: [704, 952] }),
    bg: loader({ at: [32, 24], size: [656, 440] }),
    stage: use('Common/Stage', { at: [162, 16], scale: 0.95 }),
    heap: image('pieces/jades4', { centerX: 0, top: 124, size: [320, 235] }),
    plaque: image('title', { centerX: 0, top: -40, size: [300, 76] }),
    title: text({ ...look.title, text: '每日首充', centerX: 0, top: -40, size: [260, 76] }),
    ...tabs(480, 'c1', { btn_touch0: '', btn_touch1: '', btn_touch2: '' }),
    card: image('row', { at: [32, 572], size: [656, 232] }),
    list_reward: list<GridCom>('Common/GridCom', {
      at: [64, 600],
      size: [592, 112],
      rows: 'across',
      align: 'middle',
      gap: 28,
      selection: 'none',
    }),
    txt_desc: text({ ...look.itemName, markup: true, at: [64, 740], size: [592, 40], align: 'center' }),
    btn_qianwang: use<MainBtn>('Common/MainBtn', { ...button, title: '前往充值', show: { c2: 'open' } }),
    btn_lingqu: use<MainBtn>('Common/MainBtn', { ...button, title: '领取', show: { c2: 'ready' } }),
    claimedLb: use('Common/TextPlate', {
      centerX: 0,
      top: 846,
      size: [240, 48],
      title: '已领取',
      show: { c2: 'claimed' },
    }),
    btn_close: use('Common/CloseBtn', { right: 0, top: -44 }),
  },
});
