import { beast, type PictureTable } from '@art/drawings';
import { beastIcons } from './figureTables';

import.meta.glob('/src/**/*.figures.ts', { eager: true });
const sprites = import.meta.glob('/art/sprites/beings-beast-*.svg');

const wanted = [...beastIcons()].filter((icon) => !sprites[`/art/sprites/beings-beast-${icon}.svg`]);

/** Beasts that nobody has drawn as a sprite come from their icons. */
export default {
  '': Object.fromEntries(wanted.map((icon) => [`beings-beast-${icon}`, beast(icon)])),
} satisfies PictureTable;
