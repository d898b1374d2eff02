import type { Gait } from '../../animationsOf';
import type { BeastMovement } from '../channels';
import { flyer } from './flyer';

/** Serpents and fishes of the air. */
export const swimmer: Gait<BeastMovement> = {
  idle: {
    y: [-13.6, -9.6, -3.5, 1.1, 1.6, -2.4, -8.5, -13.1],
    turn: [-0.7, -1.2, -1, -0.2, 0.7, 1.2, 1, 0.2],
    shade: 0.15,
    drift: [-2.4, 0.6, 3.2, 4, 2.4, -0.6, -3.2, -4],
    rise: [1.5, -0.4, -2, -2.5, -1.5, 0.4, 2, 2.5],
    jaw: [0.1, 0.3, 2.1, 4.4, 5.9, 5.7, 3.9, 1.6],
    mane: [0, -2.8, -4, -2.8, 0, 2.8, 4, 2.8],
    tail: [0, -4.2, -6, -4.2, 0, 4.2, 6, 4.2],
    fan: [0, 1.4, 2, 1.4, 0, -1.4, -2, -1.4],
    wings: [0, 7, 9.9, 7, 0, -7, -9.9, -7],
    coil: [-3.8, -3.6, -1.2, 1.8, 3.8, 3.6, 1.2, -1.8],
    swing: [-2.9, -4.9, -4, -0.8, 2.9, 4.9, 4, 0.8],
  },
  move: flyer.move,
  attack: flyer.attack,
  hit: flyer.hit,
  death: flyer.death,
};
