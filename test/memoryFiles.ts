import { type AssetFiles, provideFiles } from '@/layer/assets/files';
import type { PictureIndex } from '@/layer/pictures/pictureIndex';

const NO_PICTURES: PictureIndex = { atlases: [], pictures: {} };

/** Hands in assets that stand in memory: by "bundle/path.json", as the build would write them. */
export function provideMemoryFiles(
  contents: Readonly<Record<string, unknown>>,
  pictures = NO_PICTURES,
  image?: AssetFiles['image'],
): void {
  const files = new Map<string, unknown>([
    ...Object.entries(contents),
    ['pictures/index.json', pictures],
    ['pictures/more.json', NO_PICTURES],
  ]);
  provideFiles({
    names: Object.keys(contents),
    json: async (file) => {
      if (files.get(file) === undefined) throw new Error(`There is no ${file}`);
      return files.get(file);
    },
    image,
  });
}
