/*
 * Both tests look at one player in the city, opened once, so each has to leave the page as it
 * found it.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { samples } from '../samples';
import { BrowserGame } from './BrowserGame';

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.inCity();
});
// The game is undefined if opening it failed.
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
    // Counts in the prototype, which the page's WebGL 2 contexts share, and still passes each call
    // on.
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
    // Opening and closing are both drawn by now, so whatever is counted from here on was drawn
    // without a change.
    frame = 1;
    await testPage.draw();
    prototype.drawElements = drawElements;
    return calls.map(Boolean);
  });
  expect(drawn).toEqual([true, false]);
});
