import type { Curve } from '@/layer/skeleton/SkeletonData';
import type { Channels } from './poseAt';

/** What a value of a movement does to the bones of people. */
export const PERSON_CHANNELS = {
  x: [['ground', 'x']],
  y: [['air', 'y']],
  turn: [['figure', 'rotation']],
  fade: [['figure', 'alpha', -1]],
  red: [['figure', 'redness', 0.7]],
  shade: [['shadow', 'alpha', -1]],
  cloud: [['cloud', 'alpha']],
  slash: [['slash', 'alpha']],
  wide: [['figure', 'scaleX']],
  tall: [['figure', 'scaleY']],
  body: [['body', 'rotation']],
  head: [['head', 'rotation']],
  hair: [['hair', 'rotation']],
  skirt: [
    ['skirt', 'rotation'],
    ['cape', 'rotation'],
  ],
  left: [['leftSleeve', 'rotation']],
  right: [['rightSleeve', 'rotation']],
  sash: [['sash', 'rotation']],
  weapon: [['weapon', 'rotation']],
  /** From 0 to 1: sits down, the skirt spread over the ground, with empty hands. */
  seat: [
    ['air', 'y', 70],
    ['skirt', 'scaleX', 0.55],
    ['skirt', 'scaleY', -0.54],
    ['hair', 'scaleY', -0.26],
    ['shadow', 'alpha', -1],
    ['aura', 'alpha', -1],
    ['cape', 'alpha', -1],
    ['weapon', 'alpha', -1],
  ],
} satisfies Channels;

export type PersonMovement = { readonly [C in keyof typeof PERSON_CHANNELS]?: Curve };
