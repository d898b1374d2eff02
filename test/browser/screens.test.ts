import { afterAll, describe, expect, inject, test } from 'vitest';
import { samplesByFeature } from '../samples';
import { BrowserGame } from './BrowserGame';

/** Whoever asks for screens by their names, `-t BagView`, wants to see them; all others only have to work. */
const isSeen = inject('askedByName');

/** Of a page that nobody sees, only the game itself has to be drawn. */
const UNSEEN = { flags: ['--disable-gpu-compositing'] };

/** Pages on which nothing is played. */
const free: BrowserGame[] = [];

/** Plays on a page of its own; where something has failed, the next one begins anew. */
async function play(steps: (game: BrowserGame) => Promise<void>): Promise<void> {
  // Tests of a feature run at the same time, so a new page is opened whenever none is free.
  const game =
    free.pop() ?? (await BrowserGame.inCity({ isOld: true, ...(isSeen ? { sharpness: 1 } : UNSEEN) }));
  try {
    await steps(game);
  } catch (error) {
    // Done before the page goes back to the pool, so that no later test meets half-finished steps.
    // The error is thrown on, and the test still fails.
    await game.reload();
    throw error;
  } finally {
    free.push(game);
  }
}

afterAll(() => Promise.all(free.map((game) => game.close())));

describe.concurrent.each(samplesByFeature)('%s', (_, samples) => {
  test.each(Object.entries(samples))('%s opens', (name, { taps = [], seconds = 0 }) =>
    play(async (game) => {
      const { page } = game;
      await page.evaluate((name) => testPage.open(name), name);
      for (const target of taps) await game.tap(target);
      await page.evaluate((seconds) => testPage.show(seconds), seconds);
      if (isSeen) await game.savePictures(`test/browser/pictures/${name}`);
      // Samples may name a page of a screen after a dot; only the part before it is the screen
      // that has to stand.
      const [screen = ''] = name.split('.');
      expect(await page.evaluate((screen) => testPage.shows(screen), screen)).toBe(true);
      expect(await page.evaluate(() => testPage.tags())).toEqual([]);
      // `art/letters.ts` lists them.
      expect(await page.evaluate(() => testPage.strangeLetters())).toBe('');
      // Closing comes before the errors are taken, so errors from closing count as well.
      await page.evaluate(() => testPage.closeAll());
      expect(game.takeErrors()).toEqual([]);
    }),
  );
});

/** What older browsers are given. */
function newer(): unknown[] {
  // This function is sent to the page as text and also runs here, so it may use nothing from
  // outside itself.
  const list = [3, 1, 2];
  const even = (number: number) => number % 2 === 0;
  // The edge cases matter: at(0.5) is cut to index 0 and gives 3, at(3) lies past the end and
  // gives undefined. The list itself comes last in its row, to show that the copying methods left
  // it as it was.
  return [
    [list.at(-1), list.at(0.5), list.at(3), Uint8Array.from(list).at(-1), 'text'.at(-1)],
    [list.findLast(even), list.findLastIndex(even), list.findLast((number) => number > 3)],
    [list.toReversed(), list.toSorted(), list.toSorted((a, b) => b - a)],
    [list.toSpliced(1, 1), list.toSpliced(0, 0, 7, 8), list.with(-1, 9), list],
    [Object.hasOwn(list, 0), Object.hasOwn(list, 'at')],
    [URL.canParse('notice'), URL.canParse('notice', 'https://zone.test')],
    AbortSignal.timeout(1000).aborted,
  ];
}

test('what an older browser is given does what younger ones have', () =>
  play(async ({ page }) => {
    // The same function runs in the old-style page and here in Node, whose own methods give the
    // expected answers.
    expect(await page.evaluate(newer)).toEqual(newer());
  }));

test('screens keep their names in the build', () =>
  play(async ({ page }) => {
    const screens = await page.evaluate(() => testPage.screens());
    expect(screens).toContain('BagView');
  }));

test('a screen is drawn when it changes, and not again', () =>
  play(async ({ page }) => {
    const drawn = await page.evaluate(async () => {
      const { prototype } = WebGL2RenderingContext;
      const { drawElements } = prototype;
      // Calls during opening and closing are counted in the first place, those of the one draw
      // after it in the second.
      const calls = [0, 0];
      let frame = 0;
      prototype.drawElements = function (...args) {
        calls[frame] = (calls[frame] ?? 0) + 1;
        drawElements.apply(this, args);
      };
      testPage.open('SettingMain');
      await testPage.settle();
      await testPage.draw();
      await testPage.closeAll();
      // Whatever closing still changes must be drawn before the counted frame, or that frame would
      // rightly draw again.
      await testPage.settle();
      await testPage.draw();
      frame = 1;
      await testPage.draw();
      // The page goes back to the pool, so the counting must not stay behind.
      prototype.drawElements = drawElements;
      return calls.map(Boolean);
    });
    // How many calls there were depends on the screen; only whether there were any is compared.
    expect(drawn).toEqual([true, false]);
  }));
