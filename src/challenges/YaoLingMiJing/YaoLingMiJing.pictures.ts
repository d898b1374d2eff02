/*
 * Maps the picture names used by the realm screens to drawings. Names that differ only by realm
 * are generated from REALMS, so a new realm also needs its own tab and box sprites.
 */
import { type Drawing, glyph, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { REALMS } from './realms';

/**
 * Realms count from 1: for 'lXSmall_' the first key is 'yaolingMiJing/lXSmall_1', the name that
 * the tab builds from its bh. The box drawing ignores the realm, so all share one chest.
 */
const ofRealms = (name: string, draw: (realm: number) => Drawing) =>
  Object.fromEntries(REALMS.map((_, index) => [`yaolingMiJing/${name}${index + 1}`, draw(index + 1)]));

export default {
  '': { 'function-pass': glyph('scroll-quill') },
  icon: {
    ...ofRealms('lXSmall_', (realm) => sprite(`realms/tab${realm}`)),
    ...ofRealms('lXBig_', (realm) => sprite(`realms/tab${realm}-on`)),
    ...ofRealms('ylBox_title', (realm) => sprite(`realms/box${realm}`)),
    ...ofRealms('ylBox_', () => sprite('items/chest-gold')),
    'zl_bg/jinhua8002zl': sprite('items/scroll'),
    'zl_bg/jinhua8003zl': sprite('items/cocoon'),
    'zl_bg/spiritRealm': {
      cut: [656, 208],
      parts: [
        { drawing: sprite('places/pass-title'), at: [0, 0] },
        { drawing: sprite('imps/mushroom'), at: [392, 20] },
        { drawing: sprite('imps/pinecone-owl'), at: [512, 30] },
      ],
    },
    'mainBtn/spirit-realm': sprite('imps/mushroom'),
    'item/271001': sprite('items/ticket'),
  },
  fgui: { [`bg/${UIConstEnum.yaoLingMiJing_Main}`]: sprite('places/penglai') },
} satisfies PictureTable;
