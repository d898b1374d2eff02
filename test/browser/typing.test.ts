import { afterAll, beforeAll, expect, test } from 'vitest';
import { BrowserGame } from './BrowserGame';

const CODE = 'SHANHAI';

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.inCity();
});
afterAll(() => game?.close());

test('a word that is still being composed counts when the player taps a button', async () => {
  const { page } = game;
  const keyboard = await page.context().newCDPSession(page);
  await page.evaluate(() => testPage.open('DuihuanCode'));
  await game.tap('DuihuanCode.inputText');
  await keyboard.send('Input.imeSetComposition', {
    text: CODE,
    selectionStart: CODE.length,
    selectionEnd: CODE.length,
  });
  await game.tap('DuihuanCode.confirmBtn');
  await page.evaluate(() => testPage.settle());
  expect(await page.evaluate(() => testPage.shows('ViewReward'))).toBe(true);
});

test('the game stays sharp on a sharper screen', async () => {
  const { page } = game;
  const screen = await page.context().newCDPSession(page);
  const widths = [];
  for (const deviceScaleFactor of [1, 2]) {
    await screen.send('Emulation.setDeviceMetricsOverride', {
      width: 720,
      height: 1280,
      deviceScaleFactor,
      mobile: false,
    });
    await page.evaluate(() => testPage.draw());
    widths.push(await page.evaluate(() => document.querySelector('canvas')?.width));
  }
  expect(widths).toEqual([720, 1440]);
});
