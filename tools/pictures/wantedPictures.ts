import { readdirSync } from 'node:fs';
import { type Drawing, type PictureTable, sprite } from '@art/drawings';
import { groupOf } from './groupOf';

export interface GivenPicture {
  readonly bundle: string;
  readonly path: string;
  readonly drawing: Drawing;
  /** The file that names it. */
  readonly giver: string;
}

/** A picture that the game can ask for. */
export interface WantedPicture extends GivenPicture {
  /** Pictures of a group share their files. */
  readonly group: string;
}

const SPRITES = new URL('../../art/sprites/', import.meta.url);
const GIVEN = import.meta.glob<PictureTable>('/src/**/*.pictures.ts', { eager: true, import: 'default' });

/** The toolkit's sprites, and what the features give. */
export function wantedPictures(): WantedPicture[] {
  const names = readdirSync(SPRITES).map((file) => file.replace('.svg', ''));
  const sprites = Object.fromEntries(names.map((name) => [name, sprite(name)]));
  return [
    ...picturesOf({ '': sprites }, 'art'),
    ...Object.entries(GIVEN).flatMap(([file, table]) => picturesOf(table, file)),
  ];
}

function picturesOf(table: PictureTable, giver: string): WantedPicture[] {
  return Object.entries(table).flatMap(([bundle, pictures]) =>
    Object.entries(pictures).map(([path, drawing]) => {
      const given = { bundle, path, drawing, giver };
      return { ...given, group: groupOf(given) };
    }),
  );
}
