/*
 * Draws one beast, picked by the address, as a sheet with a row for each animation and a column
 * for each moment. The rig becomes a skeleton first, because its bones name the pictures that have
 * to be registered before anything is drawn. A first pass over the drawings sets the downloads
 * going, and once these are through, a second pass and a single render fill the canvas. The name
 * left in the body's dataset tells that the sheet is done.
 */
import { Container, Graphics } from 'pixi.js';
import { Downloads } from '@/layer/assets/Downloads';
import { provideFiles } from '@/layer/assets/files';
import { Pictures } from '@/layer/pictures/Pictures';
import type { PictureEntry } from '@/layer/pictures/pictureIndex';
import { SkeletonData } from '@/layer/skeleton/SkeletonData';
import { SkeletonDrawing } from '@/layer/skeleton/SkeletonDrawing';
import { Track } from '@/layer/skeleton/Track';
import { makeRenderer } from '@/layer/stage/makeRenderer';
import { Clock } from '@/layer/time/Clock';
import { beastFigure } from '@/ui/figures/beasts/beastFigure';
import type { Beast } from '@/ui/figures/beasts/rigOf';

/**
 * Shows a beast in all its movements, eight moments each, as the game draws it: "beasts.html?jiuwei", and small as in
 * battles "beasts.html?jiuwei-s". The pictures come straight from `art/beasts`.
 */
const vectors = import.meta.glob<string>('/art/beasts/*/*.svg', { query: '?raw', import: 'default' });

const ANIMATIONS = ['Idle', 'Move', 'Attack', 'Hit', 'Death'];
const MOMENTS = 8;
const SHARPNESS = 2;
const FRAME_MS = 1000 / 60;
const CELLS = {
  portrait: { width: 470, height: 440, foot: 400 },
  model: { width: 260, height: 260, foot: 230 },
};

/**
 * The name matches as little as it can, which leaves the ending to the second group: "?jiuwei-s"
 * gives "jiuwei" and "-s", "?jiuwei" leaves `small` undefined.
 */
const [, name = 'jiuwei', small] = /^\?([\w-]+?)(-s)?$/.exec(location.search) ?? [];
const size = small ? 'model' : 'portrait';
const { width, height, foot } = CELLS[size];
const figure = new SkeletonData(beastFigure(name as Beast, size, { Attack: { hits: 1 } }));

await readPictures();
const renderer = await makeRenderer(document.querySelector('canvas') as HTMLCanvasElement);
renderer.resize(width * MOMENTS, height * ANIMATIONS.length);
const sheet = new Container();
const drawings = ANIMATIONS.flatMap((name, row) =>
  Array.from({ length: MOMENTS }, (_, column) => {
    // Puts the feet at the middle of the cell: as a portrait, column 0 of row 1 stands at x = 0.5
    // * 470 = 235 and y = 440 + 400 = 840.
    const body = sheet.addChild(new Container({ x: (column + 0.5) * width, y: row * height + foot }));
    body.addChild(new Graphics().rect(-width / 2, 0, width, 1).fill('#b9a97c'));
    const track = new Track(name, figure.findAnimation(name), false);
    // Divides by one less than the moments, so that the last column shows the very end: 1.4
    // seconds are shown in steps of 0.2, from 0 to 1.4. An animation that the figure lacks stays
    // at 0.
    track.position = ((track.animation?.seconds ?? 0) * column) / (MOMENTS - 1);
    return { drawing: new SkeletonDrawing(figure, body), tracks: [track] };
  }),
);
const draw = () => {
  for (const { drawing, tracks } of drawings) drawing.draw(tracks);
};
draw();
while (Downloads.gInst().busy) {
  // Gives way to the browser, which has to decode the pictures before `busy` can end; the clock
  // moves only by the frames given to it here.
  await new Promise((resolve) => setTimeout(resolve));
  await Clock.gInst().advance(FRAME_MS);
}
draw();
renderer.render(sheet);
document.body.dataset.drawn = name;

async function readPictures(): Promise<void> {
  const wanted = figure.bones.flatMap(({ picture }) =>
    picture?.sprite.startsWith('beasts/') ? [picture.sprite] : [],
  );
  const texts = await Promise.all(wanted.map((sprite) => vectors[`/art/${sprite}.svg`]?.() ?? ''));
  // The index of a sprite serves as the number of its atlas too, so `wanted`, `texts` and
  // `atlases` must keep the same order.
  const entries = wanted.map((sprite, atlas): [string, PictureEntry] => {
    const [, width, height] = /width="(\d+)" height="(\d+)"/.exec(texts[atlas] ?? '') ?? [];
    const size = [Number(width), Number(height)] as const;
    // A drawing of 100 by 80 keeps that size in the design, while its frame covers the 200 by 160
    // pixels that `drawn` makes of it.
    return [sprite, { atlas, size, frame: [0, 0, size[0] * SHARPNESS, size[1] * SHARPNESS] }];
  });
  provideFiles({
    json: async () => null,
    // The files are named by index alone: "pictures/3" leads to the fourth text.
    image: (file) => drawn(texts[Number(file.replace('pictures/', ''))] ?? ''),
  });
  Pictures.gInst().use({
    atlases: wanted.map((_, atlas) => ({ file: String(atlas), scale: SHARPNESS })),
    pictures: { '': Object.fromEntries(entries) },
  });
}

async function drawn(text: string): Promise<ImageBitmap> {
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(text)}`;
  await image.decode();
  return createImageBitmap(image, {
    resizeWidth: image.naturalWidth * SHARPNESS,
    resizeHeight: image.naturalHeight * SHARPNESS,
  });
}
