/*
 * Assigns a drawn glyph to each icon name that the action buttons in Player.pkg.ts ask for, so the
 * names must agree.
 */
import { glyph, type PictureTable } from '@art/drawings';

export default {
  '': {
    'player-block': glyph('cancel'),
    'player-unblock': glyph('check-mark'),
    'player-spar': glyph('crossed-swords'),
    'player-befriend': glyph('two-shadows'),
    'player-part': glyph('broken-heart'),
    'player-invite': glyph('envelope'),
    'player-remove': glyph('exit-door'),
    'player-compare': glyph('scales'),
  },
} satisfies PictureTable;
