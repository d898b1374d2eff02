import {
  cardGlows,
  coinsRain,
  levelUp,
  lockBreaks,
  lookHere,
  ribbonIsNew,
  starIsSet,
  success,
  tapHere,
} from './celebrations';
import { flash, glow, splash } from './effects';
import { provideFigures } from './figureTables';
import { movingPieces } from './movingPieces';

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
    'UI/131': movingPieces(tapHere, { length: 1400 }),
    /** Behind titles of success, where it is played at half its speed. */
    'UI/204': movingPieces(success.behind, { speed: 2 }),
    /** Something new has come. */
    'UI/222': flash('ui/star-flash', 0.4),
    /** A seat that stands out. */
    'UI/224': glow('battle/seat-on'),
    'UI/success': movingPieces(success.before),
    'UI/levelUp': movingPieces(levelUp.behind),
    'UI/levelUp-before': movingPieces(levelUp.before),
    'UI/star': movingPieces(starIsSet),
    'UI/lock': movingPieces(lockBreaks),
    'UI/look': movingPieces(lookHere),
    'UI/new': movingPieces(ribbonIsNew),
    'UI/coins': movingPieces(coinsRain),
    'UI/glow-blue': movingPieces(cardGlows('blue')),
    'UI/glow-plum': movingPieces(cardGlows('plum')),
    'UI/glow-amber': movingPieces(cardGlows('amber')),
    'UI/glow-jade': movingPieces(cardGlows('jade')),
  },
  strikes: {
    Attack: { hits: 1 },
    Attack1: { hits: 1 },
  },
});
