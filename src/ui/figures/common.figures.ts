import { flash, glow, splash } from './effects';
import type { FigureTable } from './figureTables';

export const figures: FigureTable = {
  people: {
    /** The player's own figure. */
    1001: 'qingluan',
    /** Dances below titles of success. */
    3001: 'hongxiao',
    /** Runs on the loading bar. */
    3002: 'yueyao',
  },
  effects: {
    /** A touch. */
    'UI/121': splash('battle-petal', 6, 0.22),
    /** "Tap here". */
    'UI/131': glow('cell-on', 1.2),
    /** Behind titles of success. */
    'UI/204': glow('halo', 6),
    /** Something new has come. */
    'UI/222': flash('battle-aura'),
  },
  strikes: {
    Attack: { hits: 1 },
    Attack1: { hits: 1 },
  },
};
