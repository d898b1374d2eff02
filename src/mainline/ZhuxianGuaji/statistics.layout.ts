/*
 * Lays out the battle statistics: the row of one unit, and the dialog that holds two columns of
 * such rows under its tabs. The row's controller `c2` picks which of three bars is seen, and `c1`
 * tells the lost side from the won one.
 */
import { image, layout, list, loader, text, use } from '@/layer/layout';
import type { UIBar } from '@/layer/widgets/UIBar';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { YiShouCom } from '@/ui/widgets/pets/YiShouCom';
import type { SysTab } from '@/ui/widgets/tabs/SysTab';
import type { ComStatistiItem as Unit } from './ComStatistiItem';

/**
 * The three bars share this spot, so `c2` has to leave just one of them visible. The row's title
 * lies over them, 1 lower and 2 less high.
 */
const bar = { at: [124, 72], size: [176, 32] } as const;

/** What a unit has done in a battle, beside the most that any has. */
export const ComStatistiItem = layout({
  size: [312, 124],
  controllers: { c1: ['lost', 'won'], c2: ['damage', 'suffered', 'healed'] },
  children: {
    row: image('row', { fill: 0 }),
    grid: use<YiShouCom>('Common/YiShouCom', { at: [8, 8], scale: 0.95 }),
    nameLb: text({ ...look.section, at: [124, 10], size: [176, 32] }),
    lvLb: text({ ...look.small, markup: true, at: [124, 42] }),
    bar0: use<UIBar>('Common/PlainBar', { ...bar, show: { c2: 'damage' } }),
    bar1: use<UIBar>('Common/PlainBar', { ...bar, show: { c2: 'suffered' } }),
    bar2: use<UIBar>('Common/PlainBar', { ...bar, show: { c2: 'healed' } }),
    title: text({ ...look.onBar, at: [124, 73], size: [176, 30] }),
  },
});

/**
 * Columns of 312 run from 44 to 356 and from 364 to 676. Six rows of 124 with five gaps of 6 take
 * 774 of the 776.
 */
const side = { size: [312, 776], rows: 'down', gap: 6, selection: 'none' } as const;

export const ComStatistiView = layout({
  size: [720, 1080],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { at: [16, 0], size: [688, 1080], title: '战斗统计' }),
    channel: image('track', { at: [40, 104], size: [640, 80] }),
    tabList: list<SysTab>('Common/TabBtn1', { at: [36, 104], size: [648, 80], rows: 'across' }),
    iconType: loader({ at: [144, 192], size: [96, 56] }),
    iconType1: loader({ at: [480, 192], size: [96, 56] }),
    leftList: list<Unit>('ZhuxianGuaji/ComStatistiItem', { ...side, at: [44, 256] }),
    rightList: list<Unit>('ZhuxianGuaji/ComStatistiItem', { ...side, at: [364, 256] }),
  },
});
