import { type Pair, text, use } from '@/layer/layout';
import { look } from '@/ui/look';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';
import type { ComCostBtn2 } from '@/ui/widgets/buttons/ComCostBtn2';

const HEIGHT = 72;

/** The button of the quick idle as it is today, and how many are left below it; it turns with the pages of `c2`. */
export function quickIdle([x, y]: Pair, width: number) {
  const place = { at: [x, y], size: [width, HEIGHT] } as const;
  return {
    btn_mianfeiget: use<ComBtn1>('Common/ComBtn1', { ...place, title: '快速挂机', show: { c2: 'free' } }),
    btn_yuanbaoget: use<ComCostBtn2>('Common/ComCostBtn2', { ...place, show: { c2: 'paid' } }),
    btn_lenque: use<ComBtn1>('Common/ComBtn1', {
      ...place,
      title: '快速挂机',
      greyed: true,
      show: { c2: 'used' },
    }),
    txt_reminCount: text({ ...look.small, at: [x, y + HEIGHT + 4], size: [width, 28], align: 'center' }),
  };
}
