import { image, list, text, use } from '@/layer/layout';
import type { UIText } from '@/layer/text/UIText';
import type { UIComponent } from '@/layer/tree/UIComponent';
import type { UIBar } from '@/layer/widgets/UIBar';
import { look } from '@/ui/look';
import type { GridComStatue } from '@/ui/widgets/items/GridComStatue';

export type Milestone = UIComponent & { readonly grid: GridComStatue; readonly lb: UIText };

/** The damage that a player has done in a trial, and what it brings; `showMilestones` fills it. */
export const milestones = {
  panel: use('Common/Panel', { at: [8, 736], size: [704, 408] }),
  dmgLb: text({ ...look.section, fontSize: 28, at: [32, 764], size: [656, 36], align: 'center' }),
  bar: use<UIBar>('Common/PlainBar', { at: [36, 830], size: [648, 32], max: 1000 }),
  list: list<Milestone>('Common/Milestone', {
    at: [86, 808],
    size: [592, 108],
    rows: 'across',
    gap: 53,
    selection: 'none',
    opaque: false,
  }),
  /** For what helps or threatens the player. */
  slab: image('track', { at: [32, 924], size: [656, 100] }),
} as const;
