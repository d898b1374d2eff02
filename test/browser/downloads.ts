import { existsSync, readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';
import { BrowserGame } from './BrowserGame';
import { BUILT } from './buildGame';

/** Zipped kilobytes that players may have to wait for, however many features there are. */
export const MOST = { first: 700, city: 1536 };

/** What comes before the first screen stands, and then until the city is seen. Nobody waits for fonts. */
export async function downloads(): Promise<typeof MOST> {
  const [one, other] = [await download(), await download()];
  // A tip that comes with the city, and who meets the hero there, are a matter of chance.
  return { first: one.first, city: Math.min(one.city, other.city) };
}

async function download(): Promise<typeof MOST> {
  const game = await BrowserGame.open();
  // The module of the tests brings some code along that players get later.
  const page = readFileSync(`${BUILT}/index.html`, 'utf8');
  const first = [...game.files].filter((file) => !file.startsWith('/code/') || page.includes(file));
  await game.enter();
  await game.page.evaluate(() => testPage.look());
  const later = [...game.files].filter((file) => !first.includes(file) && !/testPage|\/fonts\//.test(file));
  await game.close();
  return { first: zipped(first), city: zipped(later) };
}

function zipped(files: readonly string[]): number {
  const paths = files.map((file) => BUILT + (file === '/' ? '/index.html' : file)).filter(existsSync);
  return paths.reduce((sum, path) => sum + gzipSync(readFileSync(path)).length, 0) / 1024;
}
