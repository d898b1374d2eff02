import { afterAll, beforeAll, expect, test } from 'vitest';
import { samples } from '../samples';
import { BrowserGame } from './BrowserGame';

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.open();
  await game.enter();
  await game.page.evaluate(() => testPage.closeAll());
  expect(game.takeErrors()).toEqual([]);
});
afterAll(() => game?.close());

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

test.each(Object.entries(samples))('%s opens', async (name, { taps = [], seconds = 0 }) => {
  const { page } = game;
  await page.evaluate((name) => testPage.open(name), name);
  for (const target of taps) await game.tap(target);
  await page.evaluate(() => testPage.settle());
  await page.evaluate((ms) => testPage.pass(ms), seconds * 1000);
  await game.savePicture(`test/browser/pictures/${name}.png`);
  const [screen = ''] = name.split('.');
  expect(await page.evaluate((screen) => testPage.shows(screen), screen)).toBe(true);
  await game.saveTallPicture(`test/browser/pictures/${name}-tall.png`);
  await page.evaluate(() => testPage.closeAll());
  expect(game.takeErrors()).toEqual([]);
});
