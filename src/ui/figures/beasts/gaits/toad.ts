import type { Gait } from '../../animationsOf';
import type { BeastMovement } from '../channels';
import { waddler } from './waddler';

/** Crouches low, travels in long leaps. */
export const toad: Gait<BeastMovement> = {
  idle: waddler.idle,
  move: {
    y: [0, -4, -44, -62, -54, -22, 0, 0],
    turn: [0, -6, -12, -3, 8, 6, 0, 0],
    press: [7, -4.2, -5.6, -1.4, 0, -4.2, 9.8, 11.2],
    shade: [0, 0, 0.3, 0.45, 0.4, 0.15, 0, 0],
    pitch: [5, -4, -4, 0, 4, 5, 7, 6],
    head: [6, -3, -5, 0, 4, 6, 12, 10],
    jaw: [0, 0, 0, 0, 0, 4, 6, 3],
    mane: [-6, -8, -4, 4, 8, 12, 4, -8],
    tail: [9, -6, -12, -8, 2, 12, 20, 16],
    swing: [0, 34, 40, 20, -6, -20, -6, 0],
    hang: [0, 0.7, 1, 1, 1, 0.7, 0, 0],
  },
  attack: waddler.attack,
  hit: waddler.hit,
  death: {
    ...waddler.death,
    y: [0, -15.2, 2.4, 16, 13.6, 16, 16, 16],
  },
};
