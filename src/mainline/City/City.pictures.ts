import { glyph, type PictureTable, sprite } from '@art/drawings';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';

const ICONS: Readonly<Record<string, string>> = {
  any: 'lotus',
  [UIConstEnum.SettingMain]: 'gears',
  [UIConstEnum.bag]: 'chest',
  [UIConstEnum.email]: 'envelope',
  [UIConstEnum.Equip]: 'broadsword',
  [UIConstEnum.vip]: 'crown',
  [UIConstEnum.zongzu_main]: 'vertical-banner',
};

const home = (icon: string) => glyph(icon, { size: 56 });

export default {
  icon: Object.fromEntries(Object.entries(ICONS).map(([id, icon]) => [`mainBtn/${id}`, glyph(icon)])),
  fgui: { 'bg/cityBg': sprite('city') },
  '': {
    'home-town': home('pagoda'),
    'home-trial': home('crossed-swords'),
    'home-growth': home('meditation'),
    'home-pets': home('dragon-head'),
    'home-road': home('peaks'),
  },
} satisfies PictureTable;
