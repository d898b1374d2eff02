/*
 * Lays out two name and value pairs in one row; the second repeats the first 288 further right and
 * ends at 544, leaving the same margin of 16.
 */
import { image, layout, text } from '@/layer/layout';
import { look } from '@/ui/look';

const name = { ...look.body, size: [140, 48], verticalAlign: 'middle' } as const;
const value = { ...look.section, size: [108, 48], align: 'right', verticalAlign: 'middle' } as const;

/** Two attributes side by side. */
export const attributePair = layout({
  size: [560, 48],
  children: {
    bg: image('well', { fill: 0, alpha: 0.35 }),
    typeLb0: text({ ...name, at: [16, 0] }),
    attrLb0: text({ ...value, at: [148, 0] }),
    typeLb1: text({ ...name, at: [304, 0] }),
    attrLb1: text({ ...value, at: [436, 0] }),
  },
});
