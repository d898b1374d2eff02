import { list, use } from '@/layer/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UILabel } from '@/layer/widgets/UILabel';

/** A pop-up with all that fits a slot: 672 × 816. */
export const slotChoices = <Row extends UIComponent>(row: string, title: string, emptyText: string) => ({
  baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title }),
  list: list<Row>(row, {
    at: [24, 100],
    size: [624, 680],
    rows: 'down',
    gap: 8,
    virtual: true,
    selection: 'none',
  }),
  emptyTip: use('Common/EmptyTip', { centerX: 0, top: 300, title: emptyText }),
});
