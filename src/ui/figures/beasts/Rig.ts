import type { Pair } from '@/layer/layout/layout';
import type { Gait } from '../animationsOf';
import type { Channel } from './channels';
import type { GAITS } from './gaits/gaits';

/** Lengths are in pixels of the portrait, x to the right and y down. Beasts face right. */
export interface RigPart {
  readonly bone: string;
  readonly parent?: string;
  /** The joint, counted from the point between the feet, and the same joint in the part's picture. */
  readonly at: Pair;
  readonly pivot: Pair;
  /** Where a leg ends. */
  readonly foot?: Pair;
}

/** A beast in movable parts, and how it moves. Its pictures lie beside `art/beasts/rigs.json`. */
export interface Rig {
  readonly title: string;
  /** Of the whole beast, and the point between its feet in it. */
  readonly size: Pair;
  readonly origin: Pair;
  readonly gait: keyof typeof GAITS | 'seated';
  /** Other gaits from which it has a movement. */
  readonly moves?: Readonly<Partial<Record<keyof Gait, keyof typeof GAITS>>>;
  /** Above 1 it breathes and walks slower. */
  readonly tempo?: number;
  /** Whether the part "extra" is left behind, goes along, carries the beast, or belongs to it. */
  readonly extra?: 'stays' | 'goes' | 'carries' | 'held';
  /** Legs that never stand. */
  readonly arms?: readonly string[];
  /** How far it moves, against what the gait says. */
  readonly stride?: number;
  /** Corrections: of what a channel does, and of what a bone does, in strength and in delay. */
  readonly times?: Readonly<Partial<Record<Channel, number>>>;
  readonly bones?: Readonly<Record<string, { readonly times?: number; readonly lag?: number }>>;
  /** Which of its bones take over from those that the channels name. */
  readonly roles?: Readonly<Record<string, string>>;
  /** The height of its belly. */
  readonly belly?: number;
  /** From back to front. */
  readonly parts: readonly RigPart[];
}
