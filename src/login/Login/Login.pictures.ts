import { glyph, type PictureTable, sprite } from '@art/drawings';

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
    'bg/loginBg': scenery,
    'bg/loginBg1': scenery,
    'bg/loginBg2': scenery,
    'bg/loginBg3': scenery,
    'bg/loginBg4': scenery,
  },
} satisfies PictureTable;
