import type { CDPSession, Page } from 'playwright-core';
import { samples } from '../samples';
import { BrowserGame } from './BrowserGame';

/** Each screen once; its further pages hold nothing that it doesn't. */
const SCREENS = Object.keys(samples).filter((name) => !name.includes('.'));

interface Leftovers {
  /** Of the tree, that a further round through all screens has added. */
  readonly objects: number;
  /** Decoded, in MB. */
  readonly pictures: number;
}

/** What stays in memory of screens that were closed long ago. */
export async function leftovers(): Promise<Leftovers> {
  const game = await BrowserGame.open();
  const { page } = game;
  await game.enter();
  const tools = await page.context().newCDPSession(page);
  const countObjects = () => measure(tools, 'testPage.UIObject', (objects) => objects.length);
  // The first one also fills what is kept for good.
  for (let round = 0; round < 2; round++) await openAll(page);
  const before = await countObjects();
  await openAll(page);
  const objects = (await countObjects()) - before;
  const pictures = await measure(tools, 'ImageBitmap', (bitmaps: ImageBitmap[]) =>
    bitmaps.reduce((sum, { width, height }) => sum + (4 * width * height) / 1e6, 0),
  );
  await game.close();
  return { objects, pictures };
}

async function openAll(page: Page): Promise<void> {
  for (const name of SCREENS) {
    await page.evaluate(async (name) => {
      testPage.open(name);
      await testPage.settle();
      await testPage.draw();
      await testPage.closeAll();
    }, name);
  }
  await page.evaluate(() => testPage.release());
}

/** Of all living objects of a class; the browser clears away the others first. */
async function measure<T>(
  tools: CDPSession,
  className: string,
  figureOf: (objects: T[]) => number,
): Promise<number> {
  // What was logged is kept for the developer tools.
  await tools.send('Runtime.discardConsoleEntries');
  const { result } = await tools.send('Runtime.evaluate', { expression: `${className}.prototype` });
  const { objects } = await tools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId ?? '' });
  const answer = await tools.send('Runtime.callFunctionOn', {
    objectId: objects.objectId,
    functionDeclaration: `function () { return (${figureOf})(this); }`,
  });
  await tools.send('Runtime.releaseObject', { objectId: objects.objectId ?? '' });
  return answer.result.value;
}
