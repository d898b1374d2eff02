import type { BonePose, Pose } from '@/layer/skeleton/SkeletonData';

/** One pose of a figure: degrees by which its parts turn, pixels by which it moves, shares for all else. */
export type MovePose = Readonly<Partial<Record<Channel, number>>>;

/** Eight of them, evenly spread, make a movement. */
export type Move = readonly MovePose[];

type Target = readonly [bone: string, value: keyof BonePose, factor?: number];

/** What a value of a pose does to the bones that a figure may have. */
const TARGETS = {
  x: [['ground', 'x']],
  y: [['air', 'y']],
  turn: [['figure', 'rotation']],
  wide: [['figure', 'scaleX']],
  tall: [['figure', 'scaleY']],
  alpha: [['figure', 'alpha']],
  red: [['figure', 'redness', 0.7]],
  shadow: [['shadow', 'alpha']],
  cloud: [['cloud', 'alpha']],
  slash: [['slash', 'alpha']],
  blaze: [['blaze', 'alpha']],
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
  wings: [
    ['leftWing', 'rotation'],
    ['rightWing', 'rotation', -1],
  ],
  plumes: [
    ['leftSide', 'rotation'],
    ['rightSide', 'rotation', -1],
  ],
  tail: [['tail', 'rotation']],
} satisfies Record<string, readonly Target[]>;

type Channel = keyof typeof TARGETS;

export function posesOf(move: Move): Pose[] {
  return move.map((values) => {
    const pose: Record<string, BonePose> = {};
    for (const [channel, value] of Object.entries(values)) {
      for (const [bone, property, factor = 1] of TARGETS[channel as Channel] as readonly Target[]) {
        pose[bone] = { ...pose[bone], [property]: value * factor };
      }
    }
    return pose;
  });
}
