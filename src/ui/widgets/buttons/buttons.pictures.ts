import { glyph, type PictureTable } from '@art/drawings';

/** The marks of functions that many screens offer. */
export default {
  '': {
    'function-rules': glyph('help'),
    'function-details': glyph('magnifying-glass'),
    'function-ranking': glyph('laurel-crown'),
    'function-records': glyph('scroll-unfurled'),
    'function-replay': glyph('play-button'),
    'function-rewards': glyph('open-treasure-chest'),
    'function-guide': glyph('open-book'),
    'function-shop': glyph('shop'),
    'function-exchange': glyph('swap-bag'),
    'function-bonds': glyph('linked-rings'),
    'function-skin': glyph('robe'),
    'function-lock': glyph('padlock'),
    'function-unlock': glyph('padlock-open'),
    'function-evolve': glyph('egg-clutch'),
    'function-rebirth': glyph('cycle'),
    power: glyph('crossed-swords', { size: 28, on: 'paper' }),
  },
} satisfies PictureTable;
