/*
 * Lays out a floating text in two shells: the inner item has its pivot in its middle, while the
 * outer node is placed by its foot.
 */
import { layout, loader, text, use } from '@/layer/layout';
import type { FightFloatItem as Item } from './FightFloatItem';

export const FightFloatItem = layout({
  size: [120, 80],
  pivot: [0.5, 0.5],
  children: {
    m_image: loader({ autoSize: true }),
    m_label: text({ font: 'Fight/DmgFont', fontSize: 64, lineHeight: 64, letterSpacing: -18 }),
  },
});

/** Its place is the middle of its foot. */
export const FightFloatNode = layout({
  size: [120, 80],
  pivot: [0.5, 1],
  anchor: true,
  children: { item: use<Item>('Fight/FightFloatItem', { fill: 0 }) },
});
