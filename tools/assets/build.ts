/*
 * Builds pictures, fonts and tables side by side into one folder, as a script that ends when all
 * three are written.
 */
import { buildFonts } from '../fonts/buildFonts';
import { buildPictures } from '../pictures/buildPictures';
import { writeTables } from '../tables/writeTables';
import type { Extent } from './buildAssets';

const FOLDER = 'build/assets';

/**
 * The command is `run.js build.ts extent`, so index 2 holds this script and index 3 the extent.
 */
const extent = process.argv[3] as Extent;
await Promise.all([
  buildPictures(`${FOLDER}/pictures`, extent),
  buildFonts(`${FOLDER}/fonts`, extent),
  writeTables(FOLDER),
]);
