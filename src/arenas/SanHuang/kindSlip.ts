import { type Pair, use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';

/** Names the kind of a seat, by the pages of `c1`. */
export const kindSlip = (at: Pair) =>
  use<UILabel>('Common/Slip', {
    at,
    title: '人皇',
    when: { c1: { good: { title: '地皇' }, plain: { title: '天皇' } } },
  });
