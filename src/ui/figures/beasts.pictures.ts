import { type Drawing, type PictureTable, sprite } from '@art/drawings';
import { type Beast, beastFigure } from './beasts/beastFigure';
import { headOf } from './beasts/headOf';
import { allBeasts } from './figureTables';

import.meta.glob('/src/**/*.figures.ts', { eager: true });

const beasts = allBeasts();

/** The parts of all beasts that a table names, and their heads for cells. */
export default {
  '': Object.fromEntries(beasts.flatMap(([, beast]) => partsOf(beast))),
  icon: Object.fromEntries(beasts.map(([id, beast]) => [`hero/${id}`, headOf(beast)])),
} satisfies PictureTable;

function partsOf(beast: Beast): [name: string, part: Drawing][] {
  const bones = (['portrait', 'model'] as const).flatMap((size) => beastFigure(beast, size, {}).bones);
  return bones.flatMap(({ picture }) =>
    picture?.sprite.startsWith('beasts/') ? [[picture.sprite, sprite(picture.sprite)]] : [],
  );
}
