import { afterAll, beforeAll, describe, expect, inject, onTestFailed, test } from 'vitest';
import { samplesByFeature } from '../samples';
import { BrowserGame } from './BrowserGame';

/** Whoever asks for screens by their names, `-t BagView`, wants to see them; all others only have to work. */
const isSeen = inject('askedByName');
const COARSE = 0.25;

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.inCity({ sharpness: isSeen ? 1 : COARSE });
});
afterAll(() => game?.close());

describe.each(samplesByFeature)('%s', (_, samples) => {
  test.each(Object.entries(samples))('%s opens', async (name, { taps = [], seconds = 0 }) => {
    onTestFailed(() => game.reload());
    const { page } = game;
    await page.evaluate((name) => testPage.open(name), name);
    for (const target of taps) await game.tap(target);
    await page.evaluate((seconds) => testPage.show(seconds), seconds);
    if (isSeen) await game.savePictures(`test/browser/pictures/${name}`);
    const [screen = ''] = name.split('.');
    expect(await page.evaluate((screen) => testPage.shows(screen), screen)).toBe(true);
    expect(await page.evaluate(() => testPage.tags())).toEqual([]);
    await page.evaluate(() => testPage.closeAll());
    expect(game.takeErrors()).toEqual([]);
  });
});
