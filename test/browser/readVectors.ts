/*
 * Gives the picture store of the game what a figure needs, straight from the vector sources. Each
 * sprite becomes an atlas of its own, and its position in the list ties together its text, its
 * entry and its file name. The bitmaps themselves are made only when a file is asked for.
 */
import { provideFiles } from '@/layer/assets/files';
import { Pictures } from '@/layer/pictures/Pictures';
import type { PictureEntry } from '@/layer/pictures/pictureIndex';
import type { SkeletonData } from '@/layer/skeleton/SkeletonData';

/**
 * Without the eager option each entry is a function that loads its text when called, so only the
 * sprites in use are read.
 */
const vectors = import.meta.glob<string>('/art/{battle,beasts,beings,effects,toolkit,ui}/**/*.svg', {
  query: '?raw',
  import: 'default',
});

const SHARPNESS = 2;

/** Makes the pictures of a figure from their sources, without a build. */
export async function readVectors({ bones }: SkeletonData): Promise<void> {
  // Bones without a picture add nothing, and a sprite shared by several bones is taken once.
  const sprites = [...new Set(bones.flatMap(({ picture }) => picture?.sprite ?? []))];
  const texts = await Promise.all(sprites.map((sprite) => vectors[fileOf(sprite)]?.() ?? '<svg/>'));
  const entries = texts.map((text, atlas): PictureEntry => {
    // A source with width="100" height="50" gets the size 100 by 50 and a frame of 200 by 100. One
    // without these numbers, like the empty stand for a lacking file, gets 0 by 0.
    const [, width, height] = /width="(\d+)" height="(\d+)"/.exec(text)?.map(Number) ?? [];
    const size = [width ?? 0, height ?? 0] as const;
    return { atlas, size, frame: [0, 0, size[0] * SHARPNESS, size[1] * SHARPNESS] };
  });
  provideFiles({
    names: [],
    json: async () => null,
    // The file name is the index of the atlas, so "pictures/3" leads back to the fourth text.
    image: (file) => drawn(texts[Number(file.replace('pictures/', ''))] ?? ''),
  });
  Pictures.gInst().use({
    atlases: sprites.map((_, atlas) => ({ file: String(atlas), scale: SHARPNESS })),
    pictures: {
      '': Object.fromEntries(sprites.map((sprite, index) => [sprite, entries[index] as PictureEntry])),
    },
  });
}

function fileOf(sprite: string): string {
  // A bare name belongs to the toolkit: "box" becomes "/art/toolkit/box.svg", while "ui/box" keeps
  // its folder.
  return `/art/${sprite.includes('/') ? sprite : `toolkit/${sprite}`}.svg`;
}

async function drawn(text: string): Promise<ImageBitmap> {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(text)}`;
  await image.decode();
  // Scaled by the same factor as the frames above; otherwise these would cut out the wrong part.
  return createImageBitmap(image, {
    resizeWidth: image.naturalWidth * SHARPNESS,
    resizeHeight: image.naturalHeight * SHARPNESS,
  });
}
