import { beast, emoji, type PictureTable, sprite } from '@art/drawings';
import { MODEL_SIZE } from './beastFigure';
import { beastIcons } from './figureTables';

import.meta.glob('/src/**/*.figures.ts', { eager: true });
const sprites = import.meta.glob('/art/sprites/beings-{beast,small}-*.svg');

const HEAD_SIZE = 72;

const isDrawn = (name: string) => `/art/sprites/${name}.svg` in sprites;
const beasts = beastIcons();
const icons = [...new Set(beasts.values())];
const notDrawn = icons.filter((icon) => !isDrawn(`beings-beast-${icon}`));

/** Beasts that nobody has drawn as a sprite come from their icons; each has a head for cells as well. */
export default {
  '': Object.fromEntries([
    ...notDrawn.map((icon) => [`beings-beast-${icon}`, beast(icon)]),
    ...icons.map((icon) => [`beings-model-${icon}`, emoji(icon, { size: MODEL_SIZE })]),
  ]),
  icon: Object.fromEntries([...beasts].map(([id, icon]) => [`hero/${id}`, headOf(icon)])),
} satisfies PictureTable;

function headOf(icon: string) {
  const name = `beings-small-${icon}`;
  return isDrawn(name) ? sprite(name) : emoji(icon, { size: HEAD_SIZE });
}
