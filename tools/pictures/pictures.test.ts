/*
 * Tries the path from wanted pictures to a drawn sheet: boxes, packing, grouping, file names and
 * at last the pixels. Some tests run over all real pictures and so check the art as well as the
 * code; the others build a few through `wanted`. Only the last one draws, into a temporary folder
 * that goes away afterwards. Art is read from the working directory, so the tests must start in
 * the project's root.
 */
import { readdirSync } from 'node:fs';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { ARRIVAL } from '@art/arrival';
import { type Drawing, glyph, sprite, stack } from '@art/drawings';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { boxOf } from './boxOf';
import { drawSheet } from './drawSheet';
import { type Place, packSheets, type Sheet } from './packSheets';
import { planOf } from './planOf';
import { vectorFile } from './readVector';
import { sheetFile } from './sheetFile';
import { type WantedPicture, wantedPictures } from './wantedPictures';

let folder: string;

beforeAll(async () => {
  folder = await mkdtemp(`${tmpdir()}/pictures-`);
});

afterAll(() => rm(folder, { recursive: true }));

function wanted(path: string, drawing: Drawing): WantedPicture {
  return { bundle: 'icon', path, drawing, user: 'Bag' };
}

// Boxes of icons follow from `bevelFor`: 68 is over 56 and takes the medium margins, so 6 + 68 + 6
// = 80 wide and 6 + 68 + 10 = 84 high. The icon of 46 comes to 54 by 56, so the ring, 96 wide,
// decides the stack's box.
test.each([
  ['a beast in the colours of a skin', sprite('beasts/jiuwei@205/head'), { size: [160, 240] }],
  [
    'a sprite that stretches',
    sprite('main'),
    { size: [160, 104], margin: [16, 16, 16, 16], slice: [48, 46, 48, 46] },
  ],
  [
    'an icon with room for its bevel',
    glyph('peach', { size: 68 }),
    { size: [80, 84], margin: [6, 6, 6, 10] },
  ],
  [
    'a stack, as large as its largest layer',
    stack(glyph('peach', { size: 46 }), sprite('ring')),
    { size: [96, 96] },
  ],
  [
    'a stack on a frame, which does not stretch',
    stack(sprite('plaque'), sprite('title-path')),
    { size: [320, 104], margin: [44, 10, 44, 18] },
  ],
])('the box is known without drawing: %s', (_, drawing, box) => {
  // `toEqual` passes over undefined keys, such as the `margin` of a stack whose largest layer has
  // none.
  expect(boxOf(drawing)).toEqual(box);
});

test('no two pictures of a sheet share a pixel, and none leaves the sheet', () => {
  for (const { places } of packSheets(wantedPictures())) {
    for (const [index, a] of places.entries()) {
      const { x, y, width, height } = a;
      // A picture alone on its sheet may be a large one, which can exceed the side of 2048. Others
      // end at 2047 at most, as their border needs the last pixel.
      if (places.length > 1) expect(Math.max(x + width, y + height)).toBeLessThan(2048);
      // The 2 is one border pixel for each neighbour: a picture at x 1 with width 10 ends before
      // 11, pixels 11 and 12 are borders, and the next may start at 13.
      const touching = places
        .slice(index + 1)
        .filter(
          (b) =>
            x < b.x + b.width + 2 && b.x < x + width + 2 && y < b.y + b.height + 2 && b.y < y + height + 2,
        );
      expect(touching).toEqual([]);
    }
  }
});

test('beasts bring the parts that they are made of', () => {
  const paths = wantedPictures().map(({ path }) => path);
  expect(paths).toContain('beasts/fenghuang/head');
  expect(paths).toContain('beasts/fenghuang/head-s');
});

test('every drawing is shown somewhere', () => {
  // Searching the JSON finds sprites at any depth, also inside stacks.
  const sprites = JSON.stringify(wantedPictures()).matchAll(/"sprite":"([^"]+)"/g);
  const shown = new Set(Array.from(sprites, ([, name = '']) => vectorFile(name)));
  const drawings = readdirSync('art', { recursive: true, encoding: 'utf8' }).filter((file) => {
    return /\/.*\.svg$/.test(file);
  });
  // Without this an empty listing would let the next check pass.
  expect(drawings.length).toBeGreaterThan(999);
  expect(drawings.filter((file) => !shown.has(file))).toEqual([]);
});

test('pictures with the same drawing share its place', () => {
  const pictures = [
    wanted('item/1', glyph('peach')),
    wanted('item/2', glyph('fox')),
    wanted('item/9', glyph('peach')),
  ];
  const [sheet] = packSheets(pictures);
  expect(sheet?.places.map((place) => place.pictures.map(({ path }) => path))).toEqual([
    ['item/1', 'item/9'],
    ['item/2'],
  ]);
});

// What is only asked for gets its folder added, here `item` from `item/1`. Of several users an
// early one such as `City` owns the picture; with none, the sprite's folder `items` gives
// `shared-items`.
test.each([
  ['Bag', ['Bag'], []],
  ['Bag-item', [], ['Bag']],
  ['Bag', ['Bag'], ['Bag']],
  ['City', ['Bag', 'City'], []],
  ['shared-items', ['Bag', 'Vip'], []],
  ['shared-items-item', [], ['Bag', 'Vip']],
])('a picture lies in "%s" when %j show it and %j ask for it', (group, shownBy, askedBy) => {
  // All get the same drawing, so they become one piece and exactly one group is expected.
  const of = (user: string, asked: boolean) => ({ ...wanted('item/1', sprite('items/peach')), user, asked });
  const pictures = [...shownBy.map((user) => of(user, false)), ...askedBy.map((user) => of(user, true))];
  expect(packSheets(pictures).map((sheet) => sheet.group)).toEqual([group]);
});

test('what a newcomer sees lies together, whoever else shows it', () => {
  const sheets = packSheets(wantedPictures()).filter(({ group }) => group === 'arrival');
  const shown = sheets.flatMap(({ places }) => places.flatMap(({ pictures }) => pictures));
  const names = shown.map(({ bundle, path }) => (bundle ? `${bundle}/${path}` : path));
  // `groupOf` looks for the login before it looks at `ARRIVAL`, so a name listed there whose
  // drawing the login also shows would turn up here as missing.
  expect([...ARRIVAL].filter((name) => !names.includes(name))).toEqual([]);
});

test('a file is drawn anew only when something in it has changed', () => {
  const fileFor = (...pictures: WantedPicture[]) => packSheets(pictures).map(sheetFile);
  const before = fileFor(wanted('item/1', glyph('peach')));
  // `buildPictures` relies on this: it plans and draws only names that are not there yet, so a new
  // path must keep the name and a new drawing must change it.
  expect(fileFor(wanted('item/9', glyph('peach')))).toEqual(before);
  expect(fileFor(wanted('item/1', glyph('fox')))).not.toEqual(before);
});

test('layers are drawn in their colours, and the edges of a picture go on around it', async () => {
  const button = wanted('sysIcon/1', stack(sprite('disc-dark'), glyph('plain-square', { size: 20 })));
  const [sheet] = packSheets([button, wanted('sysIcon/2', sprite('track'))]) as [Sheet];
  // `packSmall` goes from the highest to the lowest, so the track comes first though the button
  // was given first.
  const [track, disc] = sheet.places as [Place, Place];
  await drawSheet(planOf(sheet), `${folder}/sheet.webp`);
  const image = await sharp(await readFile(`${folder}/sheet.webp`))
    .raw()
    .toBuffer({ resolveWithObject: true });
  const colorAt = (x: number, y: number) => {
    const start = (y * image.info.width + x) * image.info.channels;
    // Compression shifts colours a little, so they are compared in steps of 16: 255 becomes 16,
    // and 200 to 215 become 13.
    return [...image.data.subarray(start, start + image.info.channels)].map((part) => Math.round(part / 16));
  };
  expect(colorAt(disc.x + disc.width / 2, disc.y + disc.height / 2)).toEqual([16, 15, 13, 16]);
  expect(colorAt(disc.x + disc.width / 2, disc.y + 44)[0]).toBeLessThan(5);
  // One pixel left of the track lies its border. An empty sheet is transparent there, so full
  // alpha shows that the edge was repeated.
  expect(colorAt(track.x - 1, track.y + track.height / 2)[3]).toBe(16);
});
