import { text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { YaoLingCost as Cost } from './YaoLingCost';
import type { YaoLingPanel as Panel } from './YaoLingPanel';

/** The spirits stand above the paper. */
export const spirits = {
  yaoLingPanel: use<Panel>('YaoLing/YaoLingPanel', { left: 0, right: 0, top: 0, bottom: 624 }),
};
export const paper = { panel: use('Common/Panel', { at: [8, 656], size: [704, 508] }) };

/** A round button with what it tells below its name. */
export const resonance = (top: number) => ({
  btn_gongMing: use<IconBtn1>('Common/IconBtn1', { at: [56, top], title: '共鸣', icon: 'function-bonds' }),
  lab_gongMing: text({ ...look.label, at: [28, top + 106], size: [144, 28], align: 'center' }),
});

/** Up to two things, side by side; one stands in the middle. */
export const costCtrl = ['none', 'one', 'two'] as const;
export const costs = (top: number) => ({
  cost1: use<Cost>('YaoLing/YaoLingCost', {
    at: [260, top],
    show: { costCtrl: ['one', 'two'] },
    when: { costCtrl: { two: { at: [154, top] } } },
  }),
  cost2: use<Cost>('YaoLing/YaoLingCost', { at: [366, top], show: { costCtrl: 'two' } }),
});
