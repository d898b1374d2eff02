import { type PictureTable, sprite } from '@art/drawings';
import { SKINS } from './wardrobe';

const skills = SKINS.flatMap(({ skill }, index) =>
  skill ? [[`skill/zj${index + 1}`, sprite(`skills/${skill[1]}`)] as const] : [],
);

export default {
  icon: { ...Object.fromEntries(skills), 'item/1146': sprite('items/token') },
} satisfies PictureTable;
