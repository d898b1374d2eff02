import { image, layout, list } from '@/layer/layout';
import type { ComBtn1 } from '@/ui/widgets/buttons/ComBtn1';

/** What the leaders of a guild can do with a member; as high as it has entries. */
export const ComMenu = layout({
  size: [256, 320],
  opaque: true,
  children: {
    paper: image('tips', { fill: 0 }),
    list: list<ComBtn1>('Common/ComBtn1', { left: 28, right: 28, top: 28, bottom: 28, rows: 'down', gap: 8 }),
  },
});
