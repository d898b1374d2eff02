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

export default {
  icon: Object.fromEntries(Object.entries(ICONS).map(([id, icon]) => [`mainBtn/${id}`, glyph(icon)])),
  fgui: { 'bg/cityBg': sprite('city') },
} satisfies PictureTable;
