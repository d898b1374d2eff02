/*
 * Lays out a dialog with one list of packs running downwards; popups.layout.ts exports it under a
 * view name of its own, so changes here show there.
 */
import { layout, list, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';
import type { PackRow } from '@/ui/widgets/packs/PackRow';

export const packDialog = layout({
  size: [672, 648],
  children: {
    baseBg: use<UILabel>('Common/DialogComp', { fill: 0, title: '召唤礼包' }),
    list_reward: list<PackRow>('Common/PackRow', {
      at: [24, 100],
      size: [624, 512],
      rows: 'down',
      gap: 10,
      padding: 6,
      selection: 'none',
    }),
  },
});
