import { glyph, type PictureTable, sprite } from '@art/drawings';
import { partsOf } from '@/ui/figures/beasts/partsOf';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ALL_CAMPS } from './CampBattleConst';

const battlefield = sprite('battlefields/fire');

export default {
  '': {
    'camp-rewards': glyph('open-treasure-chest'),
    'camp-lineup': glyph('dragon-head'),
    'camp-backed': glyph('thumb-up', { size: 32 }),
    'camp-vacant': glyph('person', { size: 150, on: 'paper' }),
    'camp-field': { cut: [640, 448], parts: [{ drawing: battlefield, at: [-60, -620] }] },
    'camp-beast': { box: [420, 300], parts: partsOf('yinglong') },
  },
  icon: {
    [`mainBtn/${UIConstEnum.campBattle}`]: sprite('artefacts/banner'),
    ...Object.fromEntries(ALL_CAMPS.map((camp) => [`yijie/camp${camp}`, sprite(`pieces/word-camp${camp}`)])),
  },
  fgui: Object.fromEntries([1, 3, 4, 5].map((screen) => [`bg/CampBattle${screen}`, battlefield])),
} satisfies PictureTable;
