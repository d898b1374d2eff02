/*
 * Takes each cut's whole font from its package, measures it with `FontFile` and has `cutFont`
 * write one subset for each part of `usedLetters`. The widths of all cuts are gathered on the way
 * and written last, into one file.
 */
import { mkdir, readFile } from 'node:fs/promises';
import { createRequire } from 'node:module';
import type { WidthTable } from '@/layer/text/FontWidths';
import { type Cut, FONT_FILES } from '@/layer/text/fonts';
import type { Extent } from '../assets/buildAssets';
import { writeWhole } from '../assets/writeWhole';
import { cutFont } from './cutFont';
import { FontFile } from './FontFile';
import { type UsedLetters, usedLetters } from './usedLetters';

const SOURCES: Readonly<Record<Cut, string>> = {
  text: 'noto-sans-sc/500Medium/NotoSansSC_500Medium.ttf',
  bold: 'noto-sans-sc/700Bold/NotoSansSC_700Bold.ttf',
  title: 'ma-shan-zheng/400Regular/MaShanZheng_400Regular.ttf',
};

const FOLDERS: Readonly<Record<keyof UsedLetters, string>> = {
  first: '',
  arrival: 'arrival/',
  more: 'more/',
};

const { resolve } = createRequire(import.meta.url);

/** Writes how wide letters are, and cuts the fonts: for the login, for what a newcomer reads next, and for the rest. */
export async function buildFonts(folder: string, extent: Extent): Promise<void> {
  for (const part of Object.values(FOLDERS)) await mkdir(`${folder}/${part}`, { recursive: true });
  const letters = usedLetters();
  const widths: Partial<Record<Cut, WidthTable>> = {};
  for (const cut of Object.keys(SOURCES) as Cut[]) {
    const font = await readFile(resolve(`@expo-google-fonts/${SOURCES[cut]}`));
    widths[cut] = new FontFile(font).widths();
    // Widths are wanted in every extent, so they are taken before this leaves the cutting out.
    if (extent === 'indexes') continue;
    const { file } = FONT_FILES[cut];
    // `text` and `bold` share one set of letters; only `title` has its own.
    const used = letters[cut === 'title' ? 'title' : 'text'];
    // Only the extent `all` packs to woff2; otherwise `cutFont` puts plain TrueType under the same
    // file name.
    for (const part of Object.keys(FOLDERS) as (keyof UsedLetters)[])
      await cutFont(font, used[part], `${folder}/${FOLDERS[part]}${file}`, extent === 'all');
  }
  await writeWhole(`${folder}/widths.json`, JSON.stringify(widths));
}
