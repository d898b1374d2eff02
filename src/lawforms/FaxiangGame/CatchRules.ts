import { rowIn } from '@/tables/rowIn';
import type { Table } from '@/tables/Tables';
import type { Span } from './between';
import { Constant } from './constants';
import type { PieceKind } from './PieceKind';

/** How a round of the catch game is played. */
export interface CatchRules {
  readonly seconds: number;
  /** The points that a piece gives, or takes. */
  readonly gain: Span;
  readonly loss: Span;
  /** How long the effects last. */
  readonly doubledSeconds: number;
  readonly turnedSeconds: number;
  /** In hundredths of a pixel a frame. */
  readonly speed: Span;
  /** Milliseconds from piece to piece, and how often they are good and bad ones. */
  readonly flow: readonly [interval: number, good: number, bad: number];
  /** Each of them comes once, when so many seconds are left. */
  readonly specials: readonly (readonly [kind: PieceKind, ...left: Span])[];
  readonly catcher: number;
}

export function rulesIn(constants: Table<'xtcs_206'>): CatchRules {
  const num = (id: Constant) => rowIn(constants, id).num;
  const other = (id: Constant) => rowIn(constants, id).other;
  return {
    seconds: num(Constant.RoundSeconds),
    gain: other(Constant.Gain)[0] as Span,
    loss: other(Constant.Loss)[0] as Span,
    doubledSeconds: num(Constant.DoubledSeconds),
    turnedSeconds: num(Constant.TurnedSeconds),
    speed: other(Constant.Speed)[0] as Span,
    flow: other(Constant.Flow)[0] as CatchRules['flow'],
    specials: other(Constant.Specials) as CatchRules['specials'],
    catcher: num(Constant.Catcher),
  };
}

/** More than this no round can bring. */
export function mostPoints({ seconds, gain, loss, flow: [interval] }: CatchRules): number {
  return 2 * Math.ceil((1000 * seconds) / interval) * Math.max(...gain, ...loss);
}
