/*
 * Says which drawing stands for each picture name used by the city: the button icons, the two
 * backgrounds and the home icons. Button names are built from UIConstEnum, so they follow the ids
 * when those change. Some ids have further names with _1 or _2 at the end, and each of these needs
 * its own entry, even where two share a drawing as with north_fish_main.
 */
import { glyph, type PictureTable, type SpriteDrawing, sprite, thing } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

/** For the large icon. */
const great = (name: string): SpriteDrawing => ({ sprite: name, size: 240 });
/**
 * Gives the home icons one common size, so that they match each other.
 */
const home = (icon: string) => glyph(icon, { size: 56 });

/**
 * Checked with satisfies, which reports a wrong entry but keeps the exact names in the type.
 */
export default {
  icon: {
    [`mainBtn/${UIConstEnum.xianYuan_Main}`]: glyph('lotus'),
    [`mainBtn/${UIConstEnum.rank}`]: glyph('laurel-crown'),
    [`mainBtn/${UIConstEnum.chat}`]: glyph('talk'),
    [`mainBtn/${UIConstEnum.friend}`]: glyph('two-shadows'),
    [`mainBtn/${UIConstEnum.email}`]: glyph('envelope'),
    [`mainBtn/${UIConstEnum.shop}`]: glyph('swap-bag'),
    [`mainBtn/${UIConstEnum.bag}`]: glyph('chest'),
    [`mainBtn/${UIConstEnum.task}`]: glyph('scroll-unfurled'),
    [`mainBtn/${UIConstEnum.first_charge}_1`]: sprite('items/pill-violet'),
    [`mainBtn/${UIConstEnum.welfare_hall}`]: sprite('items/giftbox'),
    [`mainBtn/${UIConstEnum.daily_deals}`]: sprite('items/luckybag'),
    [`mainBtn/${UIConstEnum.jbp}`]: thing('pieces/bowl'),
    [`mainBtn/${UIConstEnum.XianShiHuoDong}`]: sprite('items/mooncake'),
    [`mainBtn/${UIConstEnum.ChongZhiPaiHang}`]: sprite('items/medal'),
    [`mainBtn/${UIConstEnum.treasure_main}`]: sprite('items/starchart'),
    [`mainBtn/${UIConstEnum.kaifu_qingdian}`]: great('places/hero'),
    [`mainBtn/${UIConstEnum.kaifu_qingdian}_1`]: great('pieces/wish-lamp'),
    [`mainBtn/${UIConstEnum.north_fish_main}_1`]: great('places/kun'),
    [`mainBtn/${UIConstEnum.north_fish_main}_2`]: great('places/kun'),
  },
  fgui: { 'bg/cityBg': sprite('city'), 'bg/cityBg1': sprite('places/night') },
  '': {
    'home-town': home('pagoda'),
    'home-trial': home('crossed-swords'),
    'home-growth': home('meditation'),
    'home-pets': home('dragon-head'),
    'home-road': home('peaks'),
  },
} satisfies PictureTable;
