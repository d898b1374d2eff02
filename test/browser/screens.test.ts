import { afterAll, beforeAll, expect, test } from 'vitest';
import { samples } from '../samples';
import { BrowserGame } from './BrowserGame';

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.open();
  await game.enter();
  expect(game.takeErrors()).toEqual([]);
});
afterAll(() => game?.close());

test('every screen keeps its name in the build and has a sample', async () => {
  const screens = await game.page.evaluate(() => testPage.screens());
  expect(screens.filter((name) => !(name in samples))).toEqual([]);
});

test.each(Object.entries(samples))('%s opens', async (name, { taps = [] }) => {
  const { page } = game;
  await page.evaluate((name) => testPage.open(name), name);
  for (const target of taps) await game.tap(target);
  await page.evaluate(() => testPage.settle());
  await game.savePicture(`test/browser/pictures/${name}.png`);
  expect(await page.evaluate((name) => testPage.shows(name), name)).toBe(true);
  await page.evaluate(() => testPage.closeAll());
  expect(game.takeErrors()).toEqual([]);
});
