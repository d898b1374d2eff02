/*
 * Checks what the game does with things that happen on phones: keyboards that shrink or push up
 * the page, fingers on input fields, and graphics memory that is taken away. All tests share one
 * page in the city and run in order, so size and open screens carry over from one to the next.
 * That is why sizes are set back to the full phone once a keyboard is done.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { BrowserGame } from './BrowserGame';
import { watchMemory } from './watchMemory';

const PHONE = { width: 390, height: 844 };
const ABOVE_KEYBOARD = { width: 390, height: 500 };

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.inCity({ sharpness: 1 });
});
afterAll(() => game?.close());

test('a keyboard that takes its height from the page leaves the game its size, and the field is seen', async () => {
  const { page } = game;
  const place = () => page.locator('canvas').boundingBox();
  await game.resize(PHONE);
  await page.evaluate(() => testPage.open('ChatView'));
  await game.tap('ChatView.input');
  await game.resize(ABOVE_KEYBOARD);
  // The canvas keeps its 844 and moves up by 500 - 844 = -344, so its lower edge, with the field,
  // sits right above the keyboard.
  expect(await place()).toEqual({ ...PHONE, x: 0, y: ABOVE_KEYBOARD.height - PHONE.height });
  await page.keyboard.type('SHANHAI');
  await game.tap('ChatView.btnSend');
  expect(await place()).toEqual({ ...PHONE, x: 0, y: ABOVE_KEYBOARD.height - PHONE.height });
  await game.resize(PHONE);
  expect(await place()).toEqual({ ...PHONE, x: 0, y: 0 });
  await page.evaluate(() => testPage.settle());
  expect(await page.evaluate(() => testPage.read('ChatView.list'))).toContain('SHANHAI');
});

test('a page that a keyboard has pushed up comes down after the typing', async () => {
  const { page } = game;
  await page.evaluate(() => testPage.open('ChatView'));
  await game.tap('ChatView.input');
  const pushed = await page.evaluate(() => {
    // A block far below makes the page tall enough to scroll, as a keyboard would push it.
    const below = document.body.appendChild(document.createElement('div'));
    below.style.cssText = 'position: absolute; top: 2000px; padding: 1px';
    scrollTo(0, 300);
    return scrollY;
  });
  await game.tap('ChatView.btnSend');
  // The 300 proves that the page really had moved; otherwise the 0 would say nothing.
  expect([pushed, await page.evaluate(() => scrollY)]).toEqual([300, 0]);
});

test('a finger goes from one field to the next, though the game moves under it', async () => {
  const { page } = game;
  const screen = await page.context().newCDPSession(page);
  const touch = async (path: string) => {
    // The place is looked up anew for each touch, because the resize in between moves the fields.
    const place = await page.evaluate((target) => testPage.aim(target), path);
    await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
    await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  };
  await page.evaluate(() => testPage.closeAll());
  await page.evaluate(() => testPage.open('ViewGmPanel'));
  await touch('ViewGmPanel.list[1].lbInput');
  await game.resize(ABOVE_KEYBOARD);
  await touch('ViewGmPanel.list[4].lbInput');
  await page.keyboard.type('7');
  expect(await page.evaluate(() => testPage.read('ViewGmPanel.list[4].lbInput'))).toContain('7');
  await game.resize(PHONE);
});

test('what a phone has emptied in the background is there again', async () => {
  const { page } = game;
  // Such a script runs only in pages loaded from now on, hence the reload that follows.
  await page.addInitScript(watchMemory);
  await game.reload();
  await page.evaluate(() => testPage.open('ChatView'));
  await page.evaluate(() => testPage.show(0));
  const before = await game.picture();
  await page.evaluate(async () => {
    const giveBack = await testPage.loseCard();
    // Emptied while the card is gone, so the picture can only match again if the game restores
    // what was lost.
    emptyMemory();
    await giveBack();
  });
  // Restoring takes a while, so new pictures are taken until one equals the first byte for byte.
  await expect.poll(async () => before.equals(await game.picture())).toBe(true);
});

test('a page that gets no graphics card back is loaded anew', async () => {
  const { page } = game;
  // Not awaited here: the page may be gone before these steps end.
  const wait = page.evaluate(async () => {
    await testPage.loseCard();
    await testPage.pass(11_000);
    await testPage.draw();
  });
  // Loading anew ends the script that still runs in the old page, so its failure is expected and
  // swallowed; only the load counts.
  await Promise.all([page.waitForEvent('load'), wait.catch(() => {})]);
});
