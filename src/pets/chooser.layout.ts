import { image, list, use } from '@/layer/layout';
import type { UIObject } from '@/layer/tree/UIObject';
import type { UILabel } from '@/layer/widgets/UILabel';
import { look } from '@/ui/look';
import type { ComBtn0 } from '@/ui/widgets/buttons/ComBtn0';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';

/** Above the shelf: how many are chosen. */
export const chosenCount = { ...look.section, at: [40, 96], size: [560, 40], align: 'center' } as const;

/** A dialog in which pets are chosen from a shelf. */
export const chooser = <Row extends UIObject>(height: number, row: string, title: string, none: string) => ({
  baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title }),
  shelf: image('track', { at: [32, 144], size: [576, height - 288] }),
  list: list<Row>(row, {
    at: [40, 152],
    size: [560, height - 304],
    virtual: true,
    rows: 'grid',
    perLine: 4,
    gap: [20, 18],
    padding: [26, 16],
    selection: 'none',
  }),
  emptyTip: use<UILabel>('Common/EmptyTip', { at: [120, height / 2 - 84], title: none, hidden: true }),
  cancelBt: use<ComBtn1>('Common/ComBtn1', { at: [88, height - 120], title: '取消' }),
  okBt: use<ComBtn0>('Common/ComBtn0', { at: [352, height - 120], title: '确定' }),
});
