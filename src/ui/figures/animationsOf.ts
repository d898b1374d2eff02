import type { Animation, FrameEvent } from '@/layer/skeleton/SkeletonData';
import { type Move, posesOf } from './posesOf';

/** The movements that every figure has. */
export type Moves = Readonly<Record<'idle' | 'move' | 'attack' | 'hit' | 'death', Move>>;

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

/** Seconds between two poses of an attack. */
const BEAT = 0.09;
/** An attack's poses: drawing back, the blow that a skill repeats, and the way back. */
const BLOW = { from: 3, until: 6, lands: 1 };

export type Strikes = Readonly<Record<string, Strike>>;

/** In this order: callers also play them by position. A pace above 1 is slower. */
export function animationsOf(moves: Moves, strikes: Strikes, pace = 1): Animation[] {
  const { idle, move, hit, death } = moves;
  const fall = death.slice(0, 4);
  return [
    { name: 'Idle', seconds: 2.4 * pace, poses: posesOf(idle) },
    { name: 'Move', seconds: 0.8 * pace, poses: posesOf(move) },
    { name: 'Hit', seconds: 0.4, poses: posesOf(hit) },
    { name: 'Death', seconds: 0.8, poses: posesOf(death) },
    { name: 'Restand', seconds: 0.8, poses: posesOf([...fall, ...fall.toReversed(), {}]) },
    { name: 'Idle2', seconds: 2.4 * pace, poses: posesOf(idle) },
    ...Object.entries(strikes).map(([name, strike]) => strikeOf(name, moves.attack, strike)),
  ];
}

function strikeOf(name: string, attack: Move, { hits, heals, reaction, atHit = [] }: Strike): Animation {
  const blow = attack.slice(BLOW.from, BLOW.until);
  const blows = Array.from({ length: hits }, () => blow).flat();
  const poses = [...attack.slice(0, BLOW.from), ...blows, ...attack.slice(BLOW.until)];
  const events = Array.from({ length: hits }, (_, hit): FrameEvent[] => {
    const seconds = (BLOW.from + blow.length * hit + BLOW.lands) * BEAT;
    const text = reaction && hit === hits - 1 ? String(reaction) : '';
    return [
      { seconds, name: heals ? 'treat' : 'atk', int: hit + 1, text },
      ...atHit.map((event) => ({ ...event, seconds })),
    ];
  });
  return { name, seconds: (poses.length - 1) * BEAT, poses: posesOf(poses), events: events.flat() };
}
