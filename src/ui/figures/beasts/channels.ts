import type { Curve } from '@/layer/skeleton/SkeletonData';
import type { BoneValues, Channels, Target } from '../poseAt';

/** Beyond what a bone can do, what the legs and the belly shall reach: `standing` turns it into poses. */
export interface Reach {
  /** Pixels forward and up from where the foot stands. */
  step?: number;
  lift?: number;
  /** 1: the belly lies on the ground. */
  fall?: number;
  /** 1: raised feet come to the ground too. */
  down?: number;
  /** 1: no foot stands. */
  hang?: number;
}

export type BodyPose = BoneValues & Reach;
export type BodyValue = keyof BodyPose;

const TAILS = ['tail', 'tail2', 'tail3', 'tail4', 'tail5', 'tail6', 'tail7', 'tail8', 'tail9'];

/**
 * What a value of a movement does to which bones; several on one bone add up. Beasts face right. Positive turns are
 * clockwise: a head nods, a jaw opens, a tail rises, a raised wing comes forward.
 */
export const CHANNELS = {
  /** The whole beast with its shadow, leaps and floating, and turning about its middle, feet too. */
  x: [['ground', 'x']],
  y: [['air', 'y']],
  turn: [['figure', 'rotation']],
  /** Percent of squash against the ground; below 0 it stretches. */
  press: [
    ['weight', 'scaleY', -0.01],
    ['weight', 'scaleX', 0.006],
  ],
  fade: [['figure', 'alpha', -1]],
  red: [['figure', 'redness', 0.7]],
  shade: [['shadow', 'alpha', -1]],
  /** What lies on the ground. */
  gone: [['extra', 'alpha', -1]],
  drift: [['extra', 'x']],
  rise: [['extra', 'y']],
  prop: [['extra', 'rotation']],

  /** The trunk over planted feet. */
  sway: [['trunk', 'x']],
  sink: [['trunk', 'y']],
  pitch: [['trunk', 'rotation']],
  fall: [['trunk', 'fall']],
  head: [['head', 'rotation']],
  jaw: [['jaw', 'rotation']],
  mane: [['mane', 'rotation', 1, 0.6]],
  tail: TAILS.map((tail, index): Target<BodyValue> => [tail, 'rotation', 0.94 ** index, 0.35 * index]),
  /** Tails spread; they count from the lowest. */
  fan: TAILS.map((tail, index): Target<BodyValue> => [tail, 'rotation', (index - 4) / 3]),
  wings: [
    ['rightWing', 'rotation'],
    ['leftWing', 'rotation', 1, 0.15],
  ],
  /** Arms that lift. */
  hoist: [
    ['rightWing', 'y'],
    ['leftWing', 'y'],
  ],
  /** A serpent's wave. */
  coil: [
    ['body2', 'rotation'],
    ['body3', 'rotation', -0.8, 1],
    ['body4', 'rotation', 0.7, 2],
  ],

  /** Legs: near and far; fore, middle and back. */
  stepNF: [['legNF', 'step']],
  liftNF: [['legNF', 'lift']],
  stepFF: [['legFF', 'step']],
  liftFF: [['legFF', 'lift']],
  stepNM: [['legNM', 'step']],
  liftNM: [['legNM', 'lift']],
  stepFM: [['legFM', 'step']],
  liftFM: [['legFM', 'lift']],
  stepNB: [['legNB', 'step']],
  liftNB: [['legNB', 'lift']],
  stepFB: [['legFB', 'step']],
  liftFB: [['legFB', 'lift']],
  stepF: [
    ['legNF', 'step'],
    ['legFF', 'step'],
  ],
  liftF: [
    ['legNF', 'lift'],
    ['legFF', 'lift'],
  ],
  stepB: [
    ['legNB', 'step'],
    ['legFB', 'step'],
  ],
  liftB: [
    ['legNB', 'lift'],
    ['legFB', 'lift'],
  ],
  /** Dangling legs. */
  swing: [
    ['legNF', 'rotation'],
    ['legFF', 'rotation', 1, 0.4],
    ['legNB', 'rotation', 1, 0.8],
    ['legFB', 'rotation', 1, 1.1],
  ],
  /** A fore leg that is an arm, or a lifted paw. */
  armN: [['legNF', 'rotation']],
  armF: [['legFF', 'rotation']],
  down: [['legs', 'down']],
  hang: [['legs', 'hang']],
} satisfies Channels<BodyValue>;

export type Channel = keyof typeof CHANNELS;

export type BeastMovement = { readonly [C in Channel]?: Curve };
