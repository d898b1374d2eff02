/*
 * Draws the camp battle's pictures under the names the screens use, in three groups of keys. One
 * battlefield sprite gives the backgrounds and, cut to 640 by 448, the small field as well. The
 * camp icons are made from ALL_CAMPS, so each number added there also needs a sprite of its own.
 */
import { type Cutting, glyph, type PictureTable, sprite, stack, thing } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { ALL_CAMPS } from './CampBattleConst';

/**
 * Shared by underTeams, the small field and backgrounds 1, 4 and 5: another sprite here changes
 * them all.
 */
const battlefield = sprite('battlefields/fire');
/** Higher than elsewhere, so that both teams stand on the ground; the dark below it goes on. */
const underTeams: Cutting = {
  cut: [760, 1726],
  parts: [0, -186].map((y) => ({ drawing: battlefield, at: [0, y] })),
};

export default {
  '': {
    'camp-rewards': glyph('open-treasure-chest'),
    'camp-lineup': glyph('dragon-head'),
    'camp-backed': stack(
      { sprite: 'disc-plain', size: 44 },
      { icon: 'thumb-up', size: 28, color: '#dfae50' },
    ),
    'camp-vacant': glyph('person', { size: 220 }),
    'camp-absent': glyph('dragon-head', { size: 96 }),
    'camp-field': { cut: [640, 448], parts: [{ drawing: battlefield, at: [-60, -764] }] },
    'camp-beast': { box: [620, 420], parts: partsOf('yinglong') },
  },
  icon: {
    'mainBtn/camps': thing('artefacts/banner'),
    ...Object.fromEntries(ALL_CAMPS.map((camp) => [`yijie/camp${camp}`, sprite(`pieces/word-camp${camp}`)])),
  },
  fgui: {
    ...Object.fromEntries([1, 4, 5].map((screen) => [`bg/CampBattle${screen}`, battlefield])),
    'bg/CampBattle3': underTeams,
  },
} satisfies PictureTable;
