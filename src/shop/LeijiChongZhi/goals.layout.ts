import { foot, layout, list, loader, middle, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { SpineCom } from '@/ui/widgets/spine/SpineCom';
import type { ComLeijicongzhiItem as Goal } from './ComLeijicongzhiItem';

/** A pet above a list of rewards for what is recharged. */
export const goalsPage = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    ...middle({
      stage: use('Common/Stage', { centerX: 0, top: 152 }),
      spineComp: use<SpineCom>('Common/SpineCom', { at: [360, 490], scale: 0.8, untouchable: true }),
    }),
    ...foot({
      totalLb: use<UILabel>('Common/TextPlate', { at: [424, 460], size: [272, 44] }),
      panel: use('Common/Panel', { at: [8, 520], size: [704, 624] }),
      list: list<Goal>('LeijiChongZhi/ComLeijicongzhiItem', {
        at: [32, 544],
        size: [656, 576],
        rows: 'down',
        gap: 8,
        virtual: true,
        selection: 'none',
      }),
    }),
  },
});
