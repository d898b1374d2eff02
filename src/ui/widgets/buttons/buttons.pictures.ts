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
    'function-gifts': glyph('present'),
    'function-guide': glyph('open-book'),
    'function-shop': glyph('shop'),
    'function-exchange': glyph('swap-bag'),
    'function-bonds': glyph('linked-rings'),
    'function-skin': glyph('robe'),
    'function-lock': glyph('padlock'),
    'function-unlock': glyph('padlock-open'),
    'function-evolve': glyph('egg-clutch'),
    'function-rebirth': glyph('cycle'),
    'function-formation': glyph('battle-gear'),
    'function-refresh': glyph('cycle'),
    'function-chat': glyph('conversation'),
    'dock-shop': glyph('shop', { size: 56 }),
    'dock-ranking': glyph('laurel-crown', { size: 56 }),
    'dock-records': glyph('scroll-unfurled', { size: 56 }),
    'dock-rewards': glyph('open-treasure-chest', { size: 56 }),
    'dock-formation': glyph('battle-gear', { size: 56 }),
    power: glyph('crossed-swords', { size: 28, on: 'paper' }),
  },
} satisfies PictureTable;
