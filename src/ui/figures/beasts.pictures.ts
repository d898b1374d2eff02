import { beast, emoji, type PictureTable } from '@art/drawings';
import { MODEL_SIZE } from './beastFigure';
import { beastIcons } from './figureTables';

import.meta.glob('/src/**/*.figures.ts', { eager: true });
const sprites = import.meta.glob('/art/sprites/beings-beast-*.svg');

const icons = [...beastIcons()];
const notDrawn = icons.filter((icon) => !sprites[`/art/sprites/beings-beast-${icon}.svg`]);

/** Beasts that nobody has drawn as a sprite come from their icons, and so do all models. */
export default {
  '': Object.fromEntries([
    ...notDrawn.map((icon) => [`beings-beast-${icon}`, beast(icon)]),
    ...icons.map((icon) => [`beings-model-${icon}`, emoji(icon, { size: MODEL_SIZE })]),
  ]),
} satisfies PictureTable;
