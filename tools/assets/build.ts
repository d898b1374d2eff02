import { buildFonts } from '../fonts/buildFonts';
import { buildPictures } from '../pictures/buildPictures';
import { writeTables } from '../tables/writeTables';
import { writeIndex } from './writeIndex';

const FOLDER = 'build/assets';

/** Brings everything that the game loads up to date. With "indexes", nothing is drawn. */
const draw = process.argv[3] !== 'indexes';
await Promise.all([
  buildPictures(`${FOLDER}/pictures`, { draw }),
  buildFonts(`${FOLDER}/fonts`, { draw }),
  writeTables(FOLDER),
]);
await writeIndex(FOLDER);
