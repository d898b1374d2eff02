import { layout, list, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { TrialRecord } from './TrialRecord';

/** The player's battles in a trial. */
export const trialRecords = (title: string, nothing: string) =>
  layout({
    size: [680, 1000],
    children: {
      baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title }),
      emptyTip: use('Common/EmptyTip', { centerX: 0, top: 420, title: nothing, hidden: true }),
      list: list<TrialRecord>('Common/TrialRecord', {
        left: 28,
        right: 28,
        top: 104,
        bottom: 36,
        rows: 'down',
        gap: 8,
        padding: [0, 4],
        virtual: true,
        selection: 'none',
      }),
    },
  });
