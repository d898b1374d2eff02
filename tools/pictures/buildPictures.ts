import { existsSync } from 'node:fs';
import { mkdir, readdir, rm, writeFile } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import type { PictureEntry, PictureIndex } from '@/layer/pictures/pictureIndex';
import { boxOf } from './boxOf';
import { drawSheet } from './drawSheet';
import { packSheets, type Sheet } from './packSheets';
import { sheetFile } from './sheetFile';
import { wantedPictures } from './wantedPictures';

/** Writes the index of all pictures and draws the files that are missing; without drawing, the index alone. */
export async function buildPictures(folder: string, { draw }: { draw: boolean }): Promise<void> {
  const sheets = new Map(packSheets(wantedPictures()).map((sheet) => [sheetFile(sheet), sheet]));
  await mkdir(folder, { recursive: true });
  if (draw) await drawMissing(sheets, folder);
  await writeFile(`${folder}/index.json`, JSON.stringify(indexOf(sheets)));
  if (draw) await removeOthers(sheets, folder);
}

async function drawMissing(sheets: ReadonlyMap<string, Sheet>, folder: string): Promise<void> {
  const missing = [...sheets].filter(([file]) => !existsSync(`${folder}/${file}`));
  const drawNext = async (): Promise<void> => {
    for (let next = missing.pop(); next; next = missing.pop())
      await drawSheet(next[1], `${folder}/${next[0]}`);
  };
  await Promise.all(Array.from({ length: availableParallelism() }, drawNext));
}

async function removeOthers(sheets: ReadonlyMap<string, Sheet>, folder: string): Promise<void> {
  const old = (await readdir(folder)).filter((file) => file !== 'index.json' && !sheets.has(file));
  await Promise.all(old.map((file) => rm(`${folder}/${file}`)));
}

function indexOf(sheets: ReadonlyMap<string, Sheet>): PictureIndex {
  const pictures: Record<string, Record<string, PictureEntry>> = {};
  [...sheets.values()].forEach(({ places }, atlas) => {
    for (const { drawing, pictures: shown, x, y, width, height } of places) {
      for (const { bundle, path, giver } of shown) {
        pictures[bundle] ??= {};
        if (pictures[bundle][path])
          throw new Error(`${giver}: the picture ${bundle}/${path} is there already`);
        pictures[bundle][path] = { atlas, frame: [x, y, width, height], ...boxOf(drawing) };
      }
    }
  });
  return { atlases: [...sheets].map(([file, { scale }]) => ({ file, scale })), pictures };
}
