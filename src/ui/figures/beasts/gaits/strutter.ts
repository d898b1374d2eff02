import type { Gait } from '../../animationsOf';
import type { BeastMovement } from '../channels';
import { bird } from './bird';

/** Wings folded: runs with a nodding head; leaps and pecks. */
export const strutter: Gait<BeastMovement> = {
  idle: bird.idle,
  move: {
    y: [-4.8, -0.6, -1.2, -5.4, -4.8, -0.6, -1.2, -5.4],
    gone: 1,
    sway: [-2.9, 0.9, 2.9, -0.9, -2.9, 0.9, 2.9, -0.9],
    sink: [1.6, 2.2, 6.4, 5.8, 1.6, 2.2, 6.4, 5.8],
    pitch: [3.1, 5.6, 6.9, 4.4, 3.1, 5.6, 6.9, 4.4],
    head: [-9.5, -7.7, 3.5, 1.7, -9.5, -7.7, 3.5, 1.7],
    tail: [-2, -7, -2, 3, -2, -7, -2, 3],
    fan: -3,
    wings: [1.5, 0.1, 8.5, 9.9, 1.5, 0.1, 8.5, 9.9],
    stepNF: [34, 17, 0, -17, -34, -24, 0, 24],
    liftNF: [0, 0, 0, 0, 0, 18.4, 26, 18.4],
    stepFF: [-34, -24, 0, 24, 34, 17, 0, -17],
    liftFF: [0, 18.4, 26, 18.4, 0, 0, 0, 0],
    down: 1,
  },
  attack: {
    x: [0, -8, -18, 16, 50, 50, 24, 4],
    y: [0, 0, 0, -38, 0, 0, -12, 0],
    press: [0, 4, 6, -5, 5, 4, 0, 3],
    shade: [0, 0, 0, 0.3, 0, 0, 0.1, 0],
    sway: [0, -10, -16, 0, 12, 10, 0, 0],
    sink: [0, 12, 18, 0, 8, 10, 0, 5],
    pitch: [0, -2, -10, -2, 17, 15, 2, 0],
    head: [0, -8, -20, -10, 22, 19, -4, 2],
    tail: [0, 6, 10, -10, 12, 8, -5, 4],
    fan: [0, 4, 8, 10, 4, 3, 2, 0],
    wings: [0, 6, 16, 26, -6, -4, 12, -2],
    stepF: [0, 0, 0, 0, 8, 8, 0, 0],
    swing: [0, 0, 0, 14, 0, 0, 0, 0],
    down: [0, 0, 0, 0, 1, 1, 0, 0],
    hang: [0, 0, 0, 1, 0, 0, 0.6, 0],
  },
  hit: bird.hit,
  death: bird.death,
};
