import { existsSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { ARRIVAL, FIRST_BATTLE } from '@art/arrival';
import type { PictureIndex } from '@/layer/pictures/pictureIndex';
import { BrowserGame } from './BrowserGame';
import { BUILT } from './buildGame';

/** Zipped kilobytes that players may have to wait for, however many features there are. */
export const MOST = { first: 700, city: 1024 };

/** A tip that comes with the city is a matter of chance. */
const PLAYS = 2;

/** Other screens, rare letters, and the road behind the home: it gets sharp, and its beasts come, while he looks. */
const NOT_AWAITED = /testPage|screens-|\/fonts\/more\/|\/Modelwar-\d|\w-s\./;

interface Download {
  readonly first: number;
  readonly city: number;
  /** Pictures that are missing in `art/arrival.ts`, and so brought a whole sheet of other things along. */
  readonly strays: readonly string[];
}

/** What comes before the first screen stands, and then until the city is seen. */
export async function downloads(): Promise<Download> {
  const plays: Download[] = [];
  while (plays.length < PLAYS) plays.push(await download());
  return {
    first: Math.min(...plays.map(({ first }) => first)),
    city: Math.min(...plays.map(({ city }) => city)),
    strays: plays
      .map(({ strays }) => strays)
      .reduce((common, strays) => common.filter((name) => strays.includes(name))),
  };
}

async function download(): Promise<Download> {
  const game = await BrowserGame.open();
  // The module of the tests brings some code along that players get later.
  const page = readFileSync(`${BUILT}/index.html`, 'utf8');
  const first = [...game.files].filter((file) => !file.startsWith('/code/') || page.includes(file));
  await game.arrive();
  const { pictures, files } = await game.page.evaluate(() => testPage.home());
  const later = files.filter((file) => !first.includes(file) && !NOT_AWAITED.test(file));
  await game.close();
  return { first: zipped(first), city: zipped(later), strays: straysAmong(pictures) };
}

/** The same for the formation and the field of a newcomer's first battle. */
export async function battleStrays(): Promise<string[]> {
  const game = await BrowserGame.open({ isNewcomer: true });
  await game.arrive();
  const shown: string[] = [];
  for (const _step of ['the guide speaks', 'to the formation', 'into the battle']) {
    await game.tap('GuideView.clickBg');
    await game.page.evaluate(() => testPage.draw());
    shown.push(...(await game.page.evaluate(() => testPage.shown())));
  }
  await game.close();
  return straysAmong([...new Set(shown)]).filter((name) => !FIRST_BATTLE.has(name));
}

/** Figures, scenery and the words of a fight have files of their own, and what the login shows is there already. */
function straysAmong(wanted: readonly string[]): string[] {
  const index = readFileSync('build/assets/pictures/index.json', 'utf8');
  const { '': known = {} } = (JSON.parse(index) as PictureIndex).pictures;
  const isOwnFile = (name: string) =>
    /^(beasts|beings|effects|fgui|icon\/(zdlxcjb|fight_word)|spine)\//.test(name);
  return wanted.filter((name) => !ARRIVAL.has(name) && !known[name] && !isOwnFile(name));
}

function zipped(files: readonly string[]): number {
  const places = (file: string) => [BUILT, 'build'].map((folder) => folder + file);
  const paths = files.flatMap((file) => places(file === '/' ? '/index.html' : file).find(existsSync) ?? []);
  return paths.reduce((sum, path) => sum + gzipSync(readFileSync(path)).length, 0) / 1024;
}
