import type { Animation, Curve, FrameEvent, Motions } from '@/layer/skeleton/SkeletonData';
import { valueAt } from './curves';

/** The curves of a figure's channels. What isn't said rests. */
export type Movement = Readonly<Record<string, Curve>>;

/**
 * The movements that every figure has: eight poses each, unless they are lively. An attack draws back in poses 0 to 2,
 * strikes in 3 to 5 (the blow lands with 4; skills repeat these three) and returns in 6 and 7. The first four poses of
 * a death are a fall from which one may rise again: nothing fades in them but what lies on the ground.
 */
export type Gait<M = Movement> = Readonly<Record<'idle' | 'move' | 'attack' | 'hit' | 'death', M>> & {
  /** Only people can sit. */
  readonly sit?: M;
};

/** The animation of a skill: an attack that hits several times. */
export interface Strike {
  readonly hits: number;
  /** Beats for which it gathers strength before the first blow. */
  readonly waits?: number;
  /** It heals where others hurt. */
  readonly heals?: true;
  /** What those who are hit do at the last hit, by the number that the battle knows. */
  readonly reaction?: number;
  /** Comes with every hit: effects, a shake, a move of the camera. */
  readonly atHit?: readonly Omit<FrameEvent, 'seconds'>[];
}

export type Strikes = Readonly<Record<string, Strike>>;

/** What the bones of a figure do in a movement. */
export type Acting = (movement: Movement, loops: boolean) => Motions;

/** Seconds between two poses of an attack. */
const BEAT = 0.09;
const BLOW = [3, 4, 5] as const;
const LANDS = 4;
const BEFORE = [0, 1, 2] as const;
const AFTER = [6, 7] as const;
const AT_REST = -1;
const FALL_AND_RISE = [0, 1, 2, 3, 3, 2, 1, 0, AT_REST];

/** In this order: callers also play them by position. A pace above 1 is slower. */
export function animationsOf(gait: Gait, strikes: Strikes, act: Acting, pace = 1): Animation[] {
  const looping = (name: string, seconds: number, movement: Movement) =>
    new FigureAnimation(name, seconds * pace, () => act(movement, true));
  const single = (name: string, seconds: number, movementNow: () => Movement, strike?: Strike) =>
    new FigureAnimation(name, seconds, () => act(movementNow(), false), strike);
  return [
    looping('Idle', 2.4, gait.idle),
    looping('Move', 0.8, gait.move),
    single('Hit', 0.4, () => gait.hit),
    single('Death', 0.8, () => gait.death),
    single('Restand', 0.8, () => picked(gait.death, FALL_AND_RISE)),
    looping('Idle2', 2.4, gait.idle),
    ...Object.entries(strikes).map(([name, strike]) =>
      single(name, beatsOf(strike) * BEAT, () => picked(gait.attack, posesOf(strike)), strike),
    ),
    ...(gait.sit ? [looping('Sit', 2.4, gait.sit)] : []),
  ];
}

/** Made when it is first seen: most figures never show all that they can do. */
class FigureAnimation implements Animation {
  #events: readonly FrameEvent[] | undefined;

  constructor(
    readonly name: string,
    readonly seconds: number,
    private readonly act: () => Motions,
    private readonly strike?: Strike,
  ) {}

  get motions(): Motions {
    return this.act();
  }

  get events(): readonly FrameEvent[] {
    this.#events ??= this.strike ? eventsOf(this.strike) : [];
    return this.#events;
  }
}

function beatsOf({ hits, waits = 0 }: Strike): number {
  return BEFORE.length + waits + BLOW.length * hits + AFTER.length - 1;
}

function posesOf({ hits, waits = 0 }: Strike): number[] {
  const gathering = Array<number>(waits).fill(BEFORE[2]);
  return [...BEFORE, ...gathering, ...Array.from({ length: hits }, () => BLOW).flat(), ...AFTER];
}

function eventsOf({ hits, waits = 0, heals, reaction, atHit = [] }: Strike): FrameEvent[] {
  return Array.from({ length: hits }, (_, hit): FrameEvent[] => {
    const seconds = (LANDS + waits + BLOW.length * hit) * BEAT;
    const text = reaction && hit === hits - 1 ? String(reaction) : '';
    return [
      { seconds, name: heals ? 'treat' : 'atk', int: hit + 1, text },
      ...atHit.map((event) => ({ ...event, seconds })),
    ];
  }).flat();
}

/** The poses of a movement in another order. */
function picked(movement: Movement, poses: readonly number[]): Movement {
  const pick = (curve: Curve): Curve =>
    poses.map((pose) => (pose === AT_REST ? 0 : valueAt(curve, pose, false)));
  return Object.fromEntries(Object.entries(movement).map(([channel, curve]) => [channel, pick(curve)]));
}
