import { image, layout } from '@/layer/layout';

/** Shows a match again. */
export const PlayBtn = layout({
  kind: 'button',
  size: [48, 48],
  pivot: [0.5, 0.5],
  reach: [64, 64],
  children: { disc: image('disc-dark', { fill: 0 }), mark: image('bracket-play', { fill: 11 }) },
});
