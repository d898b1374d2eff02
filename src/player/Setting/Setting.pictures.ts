/*
 * Ties the picture names of the settings screens to glyph drawings, two of them sized 32 for
 * paper.
 */
import { glyph, type PictureTable } from '@art/drawings';

export default {
  '': {
    'setting-looks': glyph('robe'),
    'setting-volume': glyph('sound-on'),
    'setting-code': glyph('ticket'),
    'setting-service': glyph('talk'),
    'setting-edit': glyph('quill', { size: 32, on: 'paper' }),
    'setting-copy': glyph('files', { size: 32, on: 'paper' }),
  },
} satisfies PictureTable;
