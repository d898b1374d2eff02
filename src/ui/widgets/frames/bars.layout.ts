import { image, layout, text } from '@/layer/layout';
import { look } from '@/ui/look';

const bar = { kind: 'bar', controllers: { showCtrl: ['progress', 'health'] } } as const;

const wide = {
  track: image('bar', { fill: 0 }),
  bar: image('fill', { fill: 6, when: { showCtrl: { health: { sprite: 'fill-health' } } } }),
  title: text({ ...look.onBar, fill: 0 }),
};

/** How far something has come, in numbers. */
export const BarCom0 = layout({ ...bar, size: [272, 32], children: wide });

/** Too slim for a text. */
export const BarCom1 = layout({
  ...bar,
  size: [160, 18],
  children: {
    track: image('battle/hp', { fill: 0 }),
    bar: image('battle/hp-own', { fill: 5, when: { showCtrl: { health: { sprite: 'battle/hp-foe' } } } }),
  },
});

/** Without a text: boxes stand on it. */
export const PlainBar = layout({
  ...bar,
  size: [560, 32],
  children: { track: wide.track, bar: wide.bar },
});

/** How far something has come, in hundredths. */
export const BarCom2 = layout({ ...bar, size: [272, 32], tells: 'percent', children: wide });
