/*
 * Opens its share of the samples one after another in a single game that the whole file uses. Each
 * sample is opened, tapped through, settled and played on for its seconds; then pictures are saved
 * and the screen, its texts and the collected errors are checked.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { samples } from '../samples';
import { BrowserGame } from './BrowserGame';

const FILES = 4;

/** Takes pictures of one in four samples: as many files as use all cores, whatever features there are. */
export function testScreens(file: number): void {
  let game: BrowserGame;
  beforeAll(async () => {
    game = await BrowserGame.inCity();
  });
  afterAll(() => game?.close());

  // File 1 takes the samples at 1, 5, 9 and so on; together 0 to 3 cover the list.
  const share = Object.entries(samples).filter((_, index) => index % FILES === file);
  test.each(share)('%s opens', async (name, { taps = [], seconds = 0 }) => {
    const { page } = game;
    await page.evaluate((name) => testPage.open(name), name);
    for (const target of taps) await game.tap(target);
    await page.evaluate(() => testPage.settle());
    await page.evaluate((ms) => testPage.pass(ms), seconds * 1000);
    await game.savePicture(`test/browser/pictures/${name}.png`);
    const [screen = ''] = name.split('.');
    expect(await page.evaluate((screen) => testPage.shows(screen), screen)).toBe(true);
    expect(await page.evaluate(() => testPage.tags())).toEqual([]);
    await game.saveTallPicture(`test/browser/pictures/${name}-tall.png`);
    await page.evaluate(() => testPage.closeAll());
    expect(game.takeErrors()).toEqual([]);
  });
}
