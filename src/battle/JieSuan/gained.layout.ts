import { image, list, text } from '@/layer/layout';
import { look } from '@/ui/look';
import type { GridCom } from '@/ui/widgets/items/GridCom';

/** What a battle has brought, on the page of its result: `...gained(908)`. */
export const gained = (top: number) => ({
  left: image('rule-l', { at: [56, top + 10] }),
  descLb: text({ ...look.section, text: '获得奖励', centerX: 0, top }),
  right: image('rule-r', { at: [452, top + 10] }),
  rewardList: list<GridCom>('Common/GridCom', {
    at: [56, top + 44],
    size: [608, 112],
    rows: 'across',
    align: 'middle',
    gap: 12,
    selection: 'none',
  }),
});
