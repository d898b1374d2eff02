import type { Gait } from '../../animationsOf';
import type { BeastMovement } from '../channels';
import { flyer } from './flyer';

/** Serpents and fishes of the air. */
export const swimmer: Gait<BeastMovement> = {
  idle: {
    ...flyer.idle,
    head: 0,
    wings: [0, 7, 9.9, 7, 0, -7, -9.9, -7],
  },
  move: flyer.move,
  attack: flyer.attack,
  hit: flyer.hit,
  death: flyer.death,
};
