import { type PictureTable, sprite } from '@art/drawings';
import { PET_SKINS } from '@/pets/YiShouSkin/skins';

/** The brush-written names of the skins, by their coats. */
const NAMES: Readonly<Record<string, string>> = {
  'jiuwei@205': 'frost-fox',
  'jiuwei@120': 'jade-fox',
  'jiuwei@290': 'cloud-fox',
  'fenghuang@190': 'ice-phoenix',
  'qinglong@175': 'flame-dragon',
  'kun-coral': 'coral-kun',
  'kun-violet': 'violet-kun',
};

const named = PET_SKINS.flatMap(({ id, coat }) => (NAMES[coat] ? { id, name: NAMES[coat] } : []));

export default {
  icon: {
    ...Object.fromEntries(
      named.flatMap(({ id, name }) => [
        [`activityBg/skin-${id}`, sprite(`skins/${name}`)],
        [`activityBg/skin-${id}-tall`, sprite(`skins/${name}-tall`)],
      ]),
    ),
    'activityBg/skins': sprite('places/tower-sky'),
    'activityIcon/skins': sprite('items/cloak-2'),
    'mainBtn/skins': sprite('items/cloak-2'),
  },
  fgui: { 'bg/skinShopBg': sprite('places/pets') },
} satisfies PictureTable;
