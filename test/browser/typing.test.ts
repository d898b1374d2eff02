/*
 * Plays a real browser against input and display matters that depend on it: words under
 * composition, the Enter key, the on-screen keyboard, a missing WebGL, a lost graphics context and
 * sharper screens. The tests share one game and run in order, each opening the screen it needs
 * through `testPage`. Where ordinary taps and keys are too coarse, a CDP session sends the single
 * events.
 */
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
  // Keyboards of iPhones part the syllables.
  const text = 'SHAN\u2006HAI';
  // This sets the composition without committing it, so the word is still unfinished, with the
  // caret at its end, when the button is tapped.
  await keyboard.send('Input.imeSetComposition', {
    text,
    selectionStart: text.length,
    selectionEnd: text.length,
  });
  await game.tap('DuihuanCode.confirmBtn');
  await page.evaluate(() => testPage.settle());
  expect(await page.evaluate(() => testPage.shows('ViewReward'))).toBe(true);
});

test('the Enter that confirms a word only does that, also where the word is over by then', async () => {
  const { page } = game;
  const isTyping = () => page.evaluate(() => document.activeElement !== document.body);
  await page.evaluate(() => testPage.open('DuihuanCode'));
  await game.tap('DuihuanCode.inputText');
  const press = (keyCode: number) =>
    page.evaluate((keyCode) => {
      // The event doesn't bubble, so it reaches listeners on the focused element itself.
      document.activeElement?.dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', keyCode }));
    }, keyCode);
  // Browsers report 229 for a key that an input method handles. `isComposing` stays false here, as
  // when the word has ended just before, so the code alone must keep the field focused. 13 is a
  // plain Enter and ends the typing.
  await press(229);
  expect(await isTyping()).toBe(true);
  await press(13);
  expect(await isTyping()).toBe(false);
});

test('the keyboard stays until a finger lifts from a button: the page may grow when it goes', async () => {
  const { page } = game;
  const screen = await page.context().newCDPSession(page);
  const hasKeyboard = () => page.evaluate(() => document.activeElement !== document.body);
  await page.evaluate(() => testPage.open('ChatView'));
  await game.tap('ChatView.input');
  await page.keyboard.type(CODE);
  const place = await page.evaluate(() => testPage.aim('ChatView.btnSend'));
  // Start and end go out separately, so that the focus can be checked while the finger is still
  // down.
  await screen.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints: [place] });
  expect(await hasKeyboard()).toBe(true);
  await screen.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  expect(await hasKeyboard()).toBe(false);
  await page.evaluate(() => testPage.settle());
  expect(await page.evaluate(() => testPage.read('ChatView.list'))).toContain(CODE);
});

test('a number that is typed takes the place of the old one', async () => {
  const { page } = game;
  await page.evaluate(() => testPage.open('ShopBuyDlg'));
  await game.tap('ShopBuyDlg.numComp.input');
  await page.keyboard.type('2');
  // Were the 2 put behind an old 1, the button would lead to 13, not to 3.
  await game.tap('ShopBuyDlg.numComp.btnAdd');
  expect(await page.evaluate(() => testPage.read('ShopBuyDlg.numComp.input'))).toBe('3');
});

test('who has a browser without WebGL reads why he sees no game', async () => {
  const page = await game.browser.newPage();
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null;
  });
  await page.goto(game.address);
  await page.getByText('此浏览器不支持 WebGL').waitFor();
  await page.close();
});

test('pictures that the graphics card has forgotten come back', async () => {
  const { page } = game;
  await page.evaluate(() => testPage.open('BagView'));
  await page.evaluate(() => testPage.show(0));
  // Taken after `show`, which draws until nothing more is fetched; an earlier list could lack
  // pictures that come later.
  const before = await page.evaluate(() => testPage.drawn());
  await page.evaluate(async () => {
    const giveBack = await testPage.loseCard();
    await giveBack();
    await testPage.draw();
  });
  expect(await page.evaluate(() => testPage.drawn())).toEqual(before);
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
  // The canvas counts device pixels: 720 × 1, then 720 × 2.
  expect(widths).toEqual([720, 1440]);
});
