import { expect, test } from 'vitest';
import { BrowserGame } from './BrowserGame';

test.concurrent.each([
  ['Android', 'orvanePay'],
  ['iOS', 'orvanePay'],
  ['HarmonyOS', 'entry/payment'],
  ['wechat', 'sdkPay'],
  ['douyin', 'sdkPay'],
  ['site', 'pay'],
] as const)('the built game logs in and pays in the app %s', async (app, payment) => {
  const game = await BrowserGame.open({ app });
  const { page } = game;
  try {
    // Newcomers enter by themselves.
    await page.evaluate(() => testPage.takeFrames());
    await page.evaluate(() => testPage.entered());
    await page.evaluate(() => testPage.closeAll());
    await page.evaluate(() => testPage.open('RechargeView'));
    await game.tap('RechargeView.list[0]');
    await page.evaluate(() => testPage.settle());
    const order = await page.evaluate((name) => heard[name], payment);
    expect(order).toMatchObject({ pay_id: expect.any(Number), amount: expect.any(Number) });
    expect(game.takeErrors()).toEqual([]);
  } finally {
    // Runs after a failed expectation too, or the browser and the server of this app would stay
    // open.
    await game.close();
  }
});
