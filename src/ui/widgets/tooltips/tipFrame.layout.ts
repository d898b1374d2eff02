import { group, image, use } from '@/layer/layout';
import type { TipsComp } from './TipsComp';

/** Of the sections of a tooltip. */
export const WIDTH = 640;

/** What every tooltip begins with: paper, and the item on top. */
export const tipFrame = {
  contentGroup: group(),
  paper: image('tips', { fill: 0, group: 'contentGroup' }),
  tipComp: use<TipsComp>('Tips/TipsComp', { at: [36, 32], group: 'contentGroup' }),
};

/** Where its sections lie below each other. */
export const sections = {
  at: [36, 176],
  size: [WIDTH, 400],
  rows: 'down',
  gap: 12,
  selection: 'none',
} as const;
