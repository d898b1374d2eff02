import { listOf, loader, type Part, use } from '@/layer/layout';
import type { Place } from '@/layer/layout/layout';
import type { UIList } from '@/layer/list/UIList';
import type { UILoader } from '@/layer/pictures/UILoader';
import { INK } from '@/ui/look';
import type { ComDianFengDuiJueItem5 as Stars } from './ComDianFengDuiJueItem5';

/** Names a small tier, with its stars. */
export interface TierLine extends UIList {
  readonly img_duanwei: UILoader;
  readonly com_star: Stars;
}

/** A small tier in the middle of its line, which `showTier` fills; on jade it is written in cream. */
export function tierLine(place: Place, tint: string = INK): Part<TierLine> {
  const rows = { rows: 'line', align: 'middle', gap: 4 } as const;
  return listOf(
    { ...place, ...rows },
    {
      img_duanwei: loader({ size: [116, 36], tint }),
      com_star: use<Stars>('DianFengDuiJue/ComDianFengDuiJueItem5'),
    },
  );
}
