import { glyph, type PictureTable, sprite } from '@art/drawings';

/**
 * Shared by the five login backgrounds, which therefore look the same whichever of them is asked
 * for.
 */
const scenery = sprite('places/login');

export default {
  '': {
    'Login/notice': glyph('gong'),
    'Login/change': glyph('cycle'),
    'Login/sing0': sprite('places/state0'),
    'Login/sing1': sprite('places/state1'),
    'Login/sing2': sprite('places/state2'),
    'login-head': glyph('person', { size: 36 }),
  },
  fgui: {
    // Lies behind all screens from the start.
    'bg/comBg': sprite('paper'),
    'bg/loginBg': scenery,
    'bg/loginBg1': scenery,
    'bg/loginBg2': scenery,
    'bg/loginBg3': scenery,
    'bg/loginBg4': scenery,
    'bg/kaifu_time': sprite('places/kun'),
    'loading/gate': sprite('places/loading'),
    'loading/fish': sprite('places/kun'),
    'loading/sill': sprite('places/sill'),
  },
} satisfies PictureTable;
