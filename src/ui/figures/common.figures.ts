import { flash, glow, splash } from './effects';
import { provideFigures } from './figureTables';

provideFigures({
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
    'UI/121': splash('battle/petal'),
    /** "Tap here". */
    'UI/131': glow('ring', 1.2),
    /** Behind titles of success. */
    'UI/204': glow('halo', 3.6),
    /** Something new has come. */
    'UI/222': flash('battle/hit'),
  },
  strikes: {
    Attack: { hits: 1 },
    Attack1: { hits: 1 },
  },
});
