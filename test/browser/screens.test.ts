import { afterAll, beforeAll, describe, expect, inject, onTestFailed, test } from 'vitest';
import { samples, samplesByFeature } from '../samples';
import { BrowserGame } from './BrowserGame';

/** Whoever asks for screens by their names, `-t BagView`, wants to see them; all others only have to work. */
const isSeen = inject('askedByName');
const COARSE = 0.25;

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.inCity({ sharpness: isSeen ? 1 : COARSE });
});
afterAll(() => game?.close());

describe.each(samplesByFeature)('%s', (_, own) => {
  test.each(Object.entries(own))('%s opens', async (name, { taps = [], seconds = 0 }) => {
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

test('every screen keeps its name in the build and has a sample', async () => {
  const screens = await game.page.evaluate(() => testPage.screens());
  expect(screens.filter((name) => !(name in samples))).toEqual([]);
});

test('a screen is drawn when it changes, and not again', async () => {
  const drawn = await game.page.evaluate(async () => {
    const { prototype } = WebGL2RenderingContext;
    const { drawElements } = prototype;
    const calls = [0, 0];
    let frame = 0;
    prototype.drawElements = function (...args) {
      calls[frame] = (calls[frame] ?? 0) + 1;
      drawElements.apply(this, args);
    };
    testPage.open('SettingMain');
    await testPage.settle();
    await testPage.draw();
    testPage.closeAll();
    await testPage.settle();
    await testPage.draw();
    frame = 1;
    await testPage.draw();
    prototype.drawElements = drawElements;
    return calls.map(Boolean);
  });
  expect(drawn).toEqual([true, false]);
});
