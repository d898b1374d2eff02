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
} satisfies Channels;

export type PersonMovement = { readonly [C in keyof typeof PERSON_CHANNELS]?: Curve };
