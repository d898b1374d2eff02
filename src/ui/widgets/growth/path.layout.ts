import { image, layout, text } from '@/layer/layout';
import { look } from '@/ui/look';

/** A step on the way to a star, and the rod of jade that leads to the next one. */
export const PathStep = layout({
  size: [128, 144],
  controllers: { stateCtrl: ['ahead', 'paid'], placeCtrl: ['way', 'goal'] },
  children: {
    rod: image('bar', { at: [88, 20], size: [80, 32], show: { placeCtrl: 'way' } }),
    fill: image('fill', {
      at: [94, 26],
      size: [68, 20],
      show: { placeCtrl: 'way', stateCtrl: 'paid' },
    }),
    socket: image('disc-dark', { at: [28, 0], size: [72, 72] }),
    light: image('star-off', {
      at: [42, 14],
      size: [44, 44],
      when: { stateCtrl: { paid: { sprite: 'star' } } },
    }),
    gainLb: text({
      ...look.label,
      lineHeight: 26,
      left: 0,
      right: 0,
      top: 86,
      size: [128, 56],
      align: 'center',
    }),
  },
});
