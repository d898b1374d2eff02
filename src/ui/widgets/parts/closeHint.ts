import { use } from '@/layer/layout';
import type { UILabel } from '@/layer/widgets/UILabel';

/** Below a pop-up, that a tap beside it closes it, whatever is written on the page behind: `hint: closeHint`. */
export const closeHint = use<UILabel>('Common/TextPlate', {
  title: '点击空白处关闭',
  size: [248, 44],
  centerX: 0,
  bottom: -72,
  untouchable: true,
});
