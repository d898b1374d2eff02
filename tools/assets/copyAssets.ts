/*
 * Copies the files in `names` to the names they are served under, along with the sheets that the
 * picture indexes list. Sheets are missing from `names` because their own names are stamped
 * already, so they keep them.
 */
import { copyFile, mkdir } from 'node:fs/promises';
import { dirname } from 'node:path';
import type { FileNames } from './fileNames.ts';
import { PICTURE_INDEXES, readPictures } from './readPictures.ts';

/** Copies what players can ask for, and nothing that former builds have left behind. */
export async function copyAssets(from: string, to: string, names: FileNames): Promise<void> {
  const indexes = await Promise.all(PICTURE_INDEXES.map(readPictures));
  const sheets = indexes.flatMap(({ atlases }) => atlases.map(({ file }) => `pictures/${file}`));
  const copies = [...Object.entries(names), ...sheets.map((sheet) => [sheet, sheet] as const)];
  await Promise.all(
    copies.map(async ([file, name]) => {
      // Many copies run at once and share folders; with `recursive`, a folder that exists already
      // is no error.
      await mkdir(dirname(`${to}/${name}`), { recursive: true });
      await copyFile(`${from}/${file}`, `${to}/${name}`);
    }),
  );
}
