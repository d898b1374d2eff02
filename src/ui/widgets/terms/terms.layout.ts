import { image, layout, listOf, text } from '@/layer/layout';
import { look } from '@/ui/look';

/** A description whose terms explain themselves at a tap; a long one scrolls. */
export const superLable = layout({
  kind: 'label',
  size: [480, 160],
  children: {
    page: listOf(
      { fill: 0, rows: 'down', selection: 'none' },
      { contentLb: text({ ...look.body, markup: true, left: 0, right: 0 }) },
    ),
  },
});

/** What a term means, above the place where it was tapped. */
export const SuperRichText = layout({
  size: [480, 120],
  pivot: [0.5, 1],
  anchor: true,
  children: {
    bggg: image('tips', { fill: 0 }),
    contentLb: text({ ...look.body, left: 32, right: 32, top: 28 }),
  },
});
