/*
 * Lays out the page and the row that both recharge offers use. Two packages export the same
 * goalsPage under their own view names, so a change here shows in both. The place, the note and
 * the row settings are exported as separate pieces, from which the page is put together.
 */
import { foot, image, layout, list, loader, middle, text, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import { goods, line } from '@/ui/widgets/parts';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { ComLeijicongzhiItem as Goal } from './ComLeijicongzhiItem';

/** A pet above the paper for a list of goals. */
export const goalsPlace = {
  bg: loader({ fill: 0, fit: 'cover' }),
  ...middle({
    stage: use('Common/Stage', { centerX: 0, top: 152 }),
    spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 490], scale: 0.8, untouchable: true }),
  }),
  ...foot({ panel: use('Common/Panel', { at: [8, 520], size: [704, 624] }) }),
} as const;

/** What stands above the paper's right end. */
export const goalsNote = { at: [424, 460], size: [272, 44] } as const;

/**
 * Lies 24 inside the panel on all sides: 32 - 8 across, 544 - 520 down, and 48 less in width and
 * height. Four rows of 136 with three gaps of 8 take 568 of the 576.
 */
export const goalRows = {
  at: [32, 544],
  size: [656, 576],
  rows: 'down',
  gap: 8,
  virtual: true,
  selection: 'none',
} as const;

/**
 * Both views reach totalLb, list and spineComp by these names, so a renamed child has to be
 * renamed there too.
 */
export const goalsPage = layout({
  size: [720, 1280],
  children: {
    ...goalsPlace,
    ...foot({
      totalLb: use<UILabel>('Common/TextPlate', goalsNote),
      list: list<Goal>('LeijiChongZhi/ComLeijicongzhiItem', goalRows),
    }),
  },
});

/**
 * The pages of c1 exclude one another: a row shows the claim button, the button 前往 or the claimed
 * label, never two of them.
 */
export const goalRow = layout({
  size: [656, 136],
  controllers: { c1: ['ready', 'open', 'claimed'] },
  children: {
    paper: image('row', { fill: 0 }),
    txt_desc: text({ ...look.section, markup: true, at: [24, 12] }),
    list_reward: goods([24, 48], 4),
    btn_lingqu: use<ComBtn0>('Common/ComBtn0', { ...line.action, title: '领取', show: { c1: 'ready' } }),
    btn_weiwanchen: use<ComBtn1>('Common/ComBtn1', { ...line.action, title: '前往', show: { c1: 'open' } }),
    claimedLb: text({ ...line.claimed, show: { c1: 'claimed' } }),
  },
});
