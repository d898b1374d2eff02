import { glyph, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const home = (icon: string) => glyph(icon, { size: 56 });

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
