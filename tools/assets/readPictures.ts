import { readFile } from 'node:fs/promises';
import type { PictureIndex } from '@/layer/pictures/pictureIndex';

/** For the first screens, and for all others. */
export const PICTURE_INDEXES = ['pictures/index.json', 'pictures/more.json'] as const;

/** Reads an index as it was built last. */
export async function readPictures(index: (typeof PICTURE_INDEXES)[number]): Promise<PictureIndex> {
  return JSON.parse(await readFile(`build/assets/${index}`, 'utf8')) as PictureIndex;
}
