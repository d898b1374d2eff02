import type { Animation, FrameEvent, Pose } from '@/layer/skeleton/SkeletonData';
import { type Curve, lengthOf, valueAt } from './Curve';

/** The curves of a figure's channels. What isn't said rests. */
export type Movement = Readonly<Record<string, Curve>>;

/**
 * The movements that every figure has: eight poses each, unless they are lively. An attack draws back in poses 0 to 2,
 * strikes in 3 to 5 (the blow lands with 4; skills repeat these three) and returns in 6 and 7. The first four poses of
 * a death are a fall from which one may rise again: nothing fades in them but what lies on the ground.
 */
export type Gait<M = Movement> = Readonly<Record<'idle' | 'move' | 'attack' | 'hit' | 'death', M>>;

/** The animation of a skill: an attack that hits several times. */
export interface Strike {
  readonly hits: number;
  /** It heals where others hurt. */
  readonly heals?: true;
  /** What those who are hit do at the last hit, by the number that the battle knows. */
  readonly reaction?: number;
  /** Comes with every hit: effects, a shake, a move of the camera. */
  readonly atHit?: readonly Omit<FrameEvent, 'seconds'>[];
}

export type Strikes = Readonly<Record<string, Strike>>;

/** The poses of a figure in a movement, evenly spread; of one that loops, the last leads on to the first. */
export type Posing = (movement: Movement, loops: boolean) => Pose[];

/** Seconds between two poses of an attack. */
const BEAT = 0.09;
const BLOW = [3, 4, 5] as const;
const LANDS = 4;
const BEFORE = [0, 1, 2] as const;
const AFTER = [6, 7] as const;
const AT_REST = -1;
const FALL_AND_RISE = [0, 1, 2, 3, 3, 2, 1, 0, AT_REST];

/** In this order: callers also play them by position. A pace above 1 is slower. */
export function animationsOf(gait: Gait, strikes: Strikes, posing: Posing, pace = 1): Animation[] {
  const idle = { seconds: 2.4 * pace, poses: posing(gait.idle, true) };
  return [
    { name: 'Idle', ...idle },
    { name: 'Move', seconds: 0.8 * pace, poses: posing(gait.move, true) },
    { name: 'Hit', seconds: 0.4, poses: posing(gait.hit, false) },
    { name: 'Death', seconds: 0.8, poses: posing(gait.death, false) },
    { name: 'Restand', seconds: 0.8, poses: posing(picked(gait.death, FALL_AND_RISE), false) },
    { name: 'Idle2', ...idle },
    ...Object.entries(strikes).map(([name, strike]) => strikeOf(name, gait.attack, strike, posing)),
  ];
}

function strikeOf(name: string, attack: Movement, strike: Strike, posing: Posing): Animation {
  const { hits, heals, reaction, atHit = [] } = strike;
  const blows = Array.from({ length: hits }, () => BLOW).flat();
  const movement = picked(attack, [...BEFORE, ...blows, ...AFTER]);
  const events = Array.from({ length: hits }, (_, hit): FrameEvent[] => {
    const seconds = (LANDS + BLOW.length * hit) * BEAT;
    const text = reaction && hit === hits - 1 ? String(reaction) : '';
    return [
      { seconds, name: heals ? 'treat' : 'atk', int: hit + 1, text },
      ...atHit.map((event) => ({ ...event, seconds })),
    ];
  });
  const seconds = (lengthOf(movement) - 1) * BEAT;
  return { name, seconds, poses: posing(movement, false), events: events.flat() };
}

/** The poses of a movement in another order. */
function picked(movement: Movement, poses: readonly number[]): Movement {
  const pick = (curve: Curve): Curve =>
    poses.map((pose) => (pose === AT_REST ? 0 : valueAt(curve, pose, false)));
  return Object.fromEntries(Object.entries(movement).map(([channel, curve]) => [channel, pick(curve)]));
}
