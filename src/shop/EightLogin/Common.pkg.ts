import { image, layout, text } from '@/layer/layout';
import { INK, look } from '@/ui/look';

const word = {
  ...look.label,
  color: INK,
  fontSize: 18,
  fill: 0,
  align: 'center',
  verticalAlign: 'middle',
} as const;

/** On the icon of the eight logins: which pet comes next. */
export const EightLoginFlag = layout({
  size: [64, 30],
  controllers: { state: ['second', 'eighth'] },
  children: {
    badge: image('badge', { fill: 0 }),
    secondLb: text({ ...word, text: '次日', show: { state: 'second' } }),
    eighthLb: text({ ...word, text: '八日', show: { state: 'eighth' } }),
  },
});
