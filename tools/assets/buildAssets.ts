import '@test/setup';
import { buildFonts } from '../fonts/buildFonts';
import { buildPictures } from '../pictures/buildPictures';
import { writeTables } from '../tables/writeTables';
import { writeIndex } from './writeIndex';

const FOLDER = 'build/assets';

/** Brings everything that the game loads up to date. Tests do without pixels and fonts: nothing is drawn for them. */
export async function buildAssets({ draw }: { draw: boolean }): Promise<void> {
  await Promise.all([
    buildPictures(`${FOLDER}/pictures`, { draw }),
    buildFonts(`${FOLDER}/fonts`, { draw }),
    writeTables(FOLDER),
  ]);
  await writeIndex(FOLDER);
}
