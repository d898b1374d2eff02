/*
 * Packs all wanted pictures into sheets, keyed by file name, and brings the folder in line with
 * them. Plans come first, then images, then the two indexes, and outdated files go last. The
 * extent `indexes` writes the indexes alone and `all` draws too; otherwise plans are left for
 * `drawPlanned` to draw on demand.
 */
import { existsSync, statSync } from 'node:fs';
import { mkdir, readdir, rm } from 'node:fs/promises';
import { availableParallelism } from 'node:os';
import { isDeepStrictEqual } from 'node:util';
import type { PictureEntry, PictureIndex } from '@/layer/pictures/pictureIndex';
import type { Extent } from '../assets/buildAssets';
import { writeWhole } from '../assets/writeWhole';
import { boxOf } from './boxOf';
import { drawPlanned, planFor } from './drawPlanned';
import { isFirst } from './groupOf';
import { packSheets, type Sheet } from './packSheets';
import { planOf } from './planOf';
import { sheetFile } from './sheetFile';
import { wantedPictures } from './wantedPictures';

/** A server that runs beside this build may still show younger files. */
const STILL_SERVED_MS = 3_600_000;
const INDEXES = ['index.json', 'more.json'];

/** Writes the index of all pictures, and plans or draws the files that are missing. */
export async function buildPictures(folder: string, extent: Extent): Promise<void> {
  const sheets = new Map(packSheets(wantedPictures()).map((sheet) => [sheetFile(sheet), sheet]));
  await mkdir(folder, { recursive: true });
  if (extent !== 'indexes') await planMissing(sheets, folder);
  if (extent === 'all') await drawMissing(sheets, folder);
  const first = [...sheets].filter(([, { group }]) => isFirst(group));
  const more = [...sheets].filter(([, { group }]) => !isFirst(group));
  await writeWhole(`${folder}/index.json`, JSON.stringify(indexOf(first)));
  await writeWhole(`${folder}/more.json`, JSON.stringify(indexOf(more)));
  if (extent !== 'indexes') await removeOthers(sheets, folder);
}

async function planMissing(sheets: ReadonlyMap<string, Sheet>, folder: string): Promise<void> {
  const files = [...sheets].map(([name, sheet]) => [`${folder}/${name}`, sheet] as const);
  // A name that is there counts as up to date, be it an image or a plan; contents are not
  // compared.
  const missing = files.filter(([file]) => !existsSync(file) && !existsSync(planFor(file)));
  await Promise.all(missing.map(([file, sheet]) => writeWhole(planFor(file), JSON.stringify(planOf(sheet)))));
}

async function drawMissing(sheets: ReadonlyMap<string, Sheet>, folder: string): Promise<void> {
  // Only images are looked for, so plans left by an earlier run are drawn too. `planMissing` must
  // have run before: without a plan `drawPlanned` returns and draws nothing.
  const missing = [...sheets].filter(([file]) => !existsSync(`${folder}/${file}`));
  // Scenery first: one of its pictures can take as long as all sheets together.
  missing.sort(([, a], [, b]) => a.places.length - b.places.length);
  // All workers take from the one `missing` list. Nothing is awaited between finding a sheet and
  // removing it, so no two get the same.
  const drawNext = async (): Promise<void> => {
    for (let next = missing.shift(); next; next = missing.shift()) await drawPlanned(`${folder}/${next[0]}`);
  };
  await Promise.all(Array.from({ length: availableParallelism() }, drawNext));
}

async function removeOthers(sheets: ReadonlyMap<string, Sheet>, folder: string): Promise<void> {
  // A plan belongs to its sheet: `a.json` is kept when `a` is a sheet. The indexes have no sheet
  // and are named apart.
  const isOther = (file: string) => !INDEXES.includes(file) && !sheets.has(file.replace(/\.json$/, ''));
  const others = (await readdir(folder)).filter(isOther);
  const isOld = (file: string): boolean => {
    // A file can vanish after the folder was read, for instance a plan that a server has just
    // drawn; then there is nothing to remove.
    const written = statSync(`${folder}/${file}`, { throwIfNoEntry: false });
    return !!written && Date.now() - written.mtimeMs > STILL_SERVED_MS;
  };
  await Promise.all(others.filter(isOld).map((file) => rm(`${folder}/${file}`, { force: true })));
}

function indexOf(sheets: readonly [file: string, sheet: Sheet][]): PictureIndex {
  const pictures: Record<string, Record<string, PictureEntry>> = {};
  // `atlas` is a position in this list alone, so each index counts from 0, and `atlases` below
  // must keep the same order.
  sheets.forEach(([, { places }], atlas) => {
    for (const { drawing, pictures: shown, x, y, width, height } of places) {
      for (const { bundle, path, user } of shown) {
        // `frame` is in pixels of the sheet, `size` in units of the design: at scale 1.5 an 80 by
        // 84 icon has a frame of 120 by 126.
        const entry = { atlas, frame: [x, y, width, height], ...boxOf(drawing) } as const;
        pictures[bundle] ??= {};
        // The same picture may come twice if its entry is equal; the first time it is compared
        // with itself and passes.
        if (!isDeepStrictEqual(pictures[bundle][path] ?? entry, entry))
          throw new Error(`${user}: the picture ${bundle}/${path} is there already, with another drawing`);
        pictures[bundle][path] = entry;
      }
    }
  });
  return { atlases: sheets.map(([file, { scale }]) => ({ file, scale })), pictures };
}
