import { image, list, use } from '@/layer/layout';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { SysTab } from '../tabs/SysTab';

/** A pop-up with what goals bring, on a page for each place: 720 × 1000. */
export const giftsByPlace = <Row extends UIComponent>(row: string, title: string) => ({
  baseBg: use<UILabel>('Common/DialogComp', { left: 8, right: 8, top: 0, bottom: 0, title }),
  channel: image('track', { at: [32, 92], size: [656, 80] }),
  tabList: list<SysTab>('Common/SysTab', { at: [40, 92], size: [640, 80], rows: 'across' }),
  list_target: list<Row>(row, {
    at: [32, 188],
    size: [656, 768],
    rows: 'down',
    gap: 8,
    virtual: true,
    selection: 'none',
  }),
});
