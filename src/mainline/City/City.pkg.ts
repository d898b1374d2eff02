import { layout, list, loader, use } from '@/layer/layout';
import type { IconBtn1 } from '@/ui/widgets/buttons/IconBtn1';
import type { UITopItem } from '@/ui/widgets/topbar/UITopItem';

export const CityMain = layout({
  size: [720, 1280],
  children: {
    bg: loader({ fill: 0, fit: 'cover' }),
    list: list<IconBtn1>('Common/IconBtn1', {
      at: [8, 176],
      size: [704, 1080],
      rows: 'grid',
      perLine: 8,
      gap: [0, 16],
      selection: 'none',
      opaque: false,
    }),
    topItem: use<UITopItem>('Common/UITopItem'),
  },
});
