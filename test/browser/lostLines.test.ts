import { Kick } from '@zone/Player';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { BrowserGame } from './BrowserGame';

let game: BrowserGame;

beforeAll(async () => {
  game = await BrowserGame.open();
});
afterAll(() => game?.close());

/** Waits until a screen stands, and reads it. */
async function read(screen: string): Promise<string> {
  await game.page.waitForFunction((name) => testPage.shows(name), screen);
  return game.page.evaluate((name) => testPage.read(name), screen);
}

/** The next page asks once in vain for a file of the game. */
async function loseOnce(file: string): Promise<void> {
  await game.page.route(file, (route) => route.abort(), { times: 1 });
  await game.page.reload();
}

/** A tap that brings a fresh page. */
async function tapAnew(target: string): Promise<void> {
  await Promise.all([game.page.waitForEvent('load'), game.tap(target)]);
  await game.started();
}

test('without its first code the page says so, and begins anew at a tap', async () => {
  await loseOnce('**/code/index-*.js');
  await game.page.getByText('点击屏幕重试').click();
  await game.started();
});

test('features that were lost on the way come with a fresh page', async () => {
  await loseOnce('**/code/features-*.js');
  await game.started();
  await game.tap('LoginView.btnEnter');
  expect(await read('ViewMaintainServer')).toContain('下载游戏资源失败');
  await tapAnew('ViewMaintainServer.okBt');
  await game.enter();
});

test('a screen opens as soon as its code has come, or with a fresh page when that was lost', async () => {
  const { page } = game;
  let bring = () => {};
  await page.route('**/code/screens-*.js', async (route) => {
    await new Promise<void>((resolve) => {
      bring = resolve;
    });
    await route.continue();
  });
  await page.reload();
  await game.started();
  await game.arrive();
  await page.evaluate(() => testPage.open('BagView'));
  expect(await page.evaluate(() => testPage.shows('BagView'))).toBe(false);
  bring();
  expect(await read('BagView')).toContain('背包');
  await page.unrouteAll();

  await loseOnce('**/code/screens-*.js');
  await game.started();
  await game.arrive();
  await game.tap('MainLineChalView.topItem.head');
  expect(await read('ViewMaintainServer')).toContain('下载游戏资源失败');
  await tapAnew('ViewMaintainServer.okBt');
});

test('the way back to the login screen waits until there is a page to load', async () => {
  const { page, zone } = game;
  await game.reload();
  for (const player of zone.players) player.kick(Kick.LineLost);
  expect(await read('ViewComAlert')).toContain('网络已断线');
  await page.context().setOffline(true);
  await game.tap('ViewComAlert.okBt');
  expect(await read('ViewMaintainServer')).toContain('网络已断开，请检查网络后重试');
  await page.context().setOffline(false);
  await tapAnew('ViewMaintainServer.okBt');
  expect(await read('LoginView')).toContain('进入游戏');
});
