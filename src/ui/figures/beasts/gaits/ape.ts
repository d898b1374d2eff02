import type { Gait } from '../../animationsOf';
import type { BeastMovement } from '../channels';
import { heavy } from './heavy';
import { runner } from './runner';

/** On its knuckles; hurls what burns in its raised hand. */
export const ape: Gait<BeastMovement> = {
  idle: {
    ...runner.idle,
    armF: [-3.7, -1.6, 1.4, 3.7, 3.7, 1.6, -1.4, -3.7],
  },
  move: heavy.move,
  attack: {
    x: [0, -8, -20, 14, 50, 50, 24, 4],
    y: [0, 0, 0, -14, 0, 0, -6, 0],
    press: [0, 2, 4, -3, 5, 4, 0, 1],
    sway: [0, -10, -20, 0, 16, 14, 0, 0],
    sink: [0, 6, 4, -6, 8, 9, 0, 3],
    pitch: [0, -5, -13, -10, 9, 8, 1, 0],
    head: [0, -5, -10, -2, 8, 8, 0, 2],
    jaw: [0, 8, 16, 22, 26, 18, 6, 0],
    mane: [0, 4, 8, 10, -14, -8, 6, 3],
    stepNF: [0, 0, 8, 12, 20, 20, 0, 0],
    liftNF: [0, 0, 44, 40, 0, 0, 10, 0],
    stepB: [0, 0, 0, 0, -20, -20, 0, 0],
    armF: [0, -18, -46, -30, 42, 34, 6, -5],
  },
  hit: heavy.hit,
  death: {
    ...heavy.death,
    armF: [-20, 10, 48, 72, 68, 72, 73, 73],
  },
};
