/*
 * Tries `FontFile`, `cutFont` and `usedLetters` on a real font and on the project's own sources.
 * The tests share one font buffer and one temporary folder, made before them and removed after.
 */
import { mkdtemp, readFile, rm, stat } from 'node:fs/promises';
import { createRequire } from 'node:module';
import { tmpdir } from 'node:os';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { cutFont } from './cutFont';
import { FontFile } from './FontFile';
import { usedLetters } from './usedLetters';

const FONT = '@expo-google-fonts/noto-sans-sc/500Medium/NotoSansSC_500Medium.ttf';

let font: Buffer;
let folder: string;

beforeAll(async () => {
  font = await readFile(createRequire(import.meta.url).resolve(FONT));
  folder = await mkdtemp(`${tmpdir()}/fonts-`);
});

afterAll(() => rm(folder, { recursive: true }));

test('widths come from the file: digits all alike, Chinese letters full and not listed', () => {
  const widths = new FontFile(font).widths();
  expect([...'0123456789'].map((digit) => widths[digit])).toEqual(Array(10).fill(570));
  expect(widths).toMatchObject({ ' ': 225, x: 526 });
  // `widths()` leaves out what is exactly 1000 wide, so a missing entry stands for a full em.
  expect(widths).not.toHaveProperty('中');
});

test('a font is cut again only for other letters, or to pack it', async () => {
  const cut = async (letters: string, isPacked: boolean) => {
    await cutFont(font, letters, `${folder}/text.woff2`, isPacked);
    return (await stat(`${folder}/text.woff2`)).mtimeMs;
  };
  const plain = await cut('灵石', false);
  // The same modification time means that nothing was written: the record beside the font holds
  // the same letters.
  expect(await cut('灵石', false)).toBe(plain);
  const packed = await cut('灵石', true);
  expect(packed).toBeGreaterThan(plain);
  // A packed font also serves whoever asks for a plain one, so the record `packed 灵石` ends
  // `cutFont` early.
  expect(await cut('灵石', false)).toBe(packed);
  expect(await cut('灵石12', false)).toBeGreaterThan(packed);
});

test('the login has its letters in the first files, and no letter comes twice', () => {
  const { text, title } = usedLetters();
  expect(text.first).toContain('0123456789');
  expect(text.first).toContain('载');
  expect(text.more).toContain('背');
  for (const { first, arrival, more } of [text, title]) {
    const letters = [...first, ...arrival, ...more];
    // `indexOf` finds the first copy, so only repeated letters stay in the list, and a failure
    // names them.
    expect(letters.filter((letter, index) => letters.indexOf(letter) !== index)).toEqual([]);
  }
});
