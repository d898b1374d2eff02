/*
 * Plays the game in a real browser while chosen files are lost, late or answered wrongly, and
 * checks what the player is told and how he gets on. One page and one route serve all tests; the
 * route looks up each request in the shared map of mishaps and lets it through if there is none. A
 * test sets its mishaps, loads the page or opens a screen, and most often ends with a tap that
 * clears them and loads the page anew. Because page and map are shared, a mishap left behind would
 * reach into the next test.
 */
import { Kick } from '@zone/Player';
import type { Route } from 'playwright-core';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { BrowserGame } from './BrowserGame';

let game: BrowserGame;
/** What happens to requests for a file, by its name, until there is a fresh page. */
const mishaps = new Map<string, (route: Route) => Promise<void>>();
const PAGE = '';
const lose = (route: Route) => route.abort();
/**
 * The map is cleared before the request is dropped, so a second request for the same file gets
 * through.
 */
const loseOnce = (route: Route) => {
  mishaps.clear();
  return route.abort();
};

beforeAll(async () => {
  game = await BrowserGame.open();
  // It stays for all tests: when a route ends, the browser forgets what is just on its way.
  await game.page.route('**/*', async (route) => {
    // Takes the last part of the address up to its first dash or dot, so "/assets/screens-a1.js"
    // gives "screens" whatever follows the name.
    const [name = ''] = /\w+(?=[-.][^/]*$)/.exec(route.request().url()) ?? [];
    await (mishaps.get(name)?.(route) ?? route.continue());
  });
});
afterAll(() => game?.close());

/** Waits until a screen stands, and reads it. */
async function read(screen: string): Promise<string> {
  await game.page.waitForFunction((name) => testPage.shows(name), screen);
  return game.page.evaluate((name) => testPage.read(name), screen);
}

async function reloadWithout(file: string, mishap = lose): Promise<void> {
  // The mishap must be in place before the reload, or the file could slip through.
  mishaps.set(file, mishap);
  await game.page.reload();
}

/**
 * Runs in the page. It brings running animations to their end at once, so that a wait made of one
 * needn't be sat through.
 */
function hurry(): void {
  for (const animation of document.getAnimations()) animation.finish();
}

/** A tap that brings a fresh page, which lacks nothing. */
async function tapAnew(target: string): Promise<void> {
  mishaps.clear();
  // The wait for the load starts together with the tap; if it came after, a quick load could be
  // missed.
  await Promise.all([game.page.waitForEvent('load'), game.tap(target)]);
  await game.started();
}

test.each([[['index']], [['index', 'opening']]])(
  'without its first code, %j, the page says so, and begins anew at a tap',
  async (lost) => {
    for (const file of lost) mishaps.set(file, lose);
    await game.page.reload();
    // Where nothing can tell that there was an error, the player is told after half a minute.
    if (lost.includes('opening')) await game.page.evaluate(hurry);
    // This text is looked for in the page itself and not through testPage, as the game's own code
    // is what was lost.
    const advice = game.page.getByText('点击屏幕重试');
    await advice.waitFor();
    mishaps.clear();
    await advice.click();
    await game.started();
  },
);

test('features that were lost on the way come with a fresh page', async () => {
  await reloadWithout('features');
  await game.started();
  await game.tap('LoginView.btnEnter');
  expect(await read('ViewMaintainServer')).toContain('下载游戏资源失败');
  await tapAnew('ViewMaintainServer.okBt');
  await game.enter();
});

test('letters that were lost on the way come later', async () => {
  await reloadWithout('title', loseOnce);
  await game.page.waitForFunction(() =>
    [...document.fonts].some(({ family }) => family.includes('Game Title')),
  );
  // An empty map shows that the first request really was dropped; without this the test would pass
  // even if the letters had never been lost.
  expect(mishaps.size).toBe(0);
});

test('a screen opens as soon as its code has come, or with a fresh page when that was lost', async () => {
  const { page } = game;
  // The handler below puts the real function here once a request reaches it; until then a call
  // does nothing.
  let bring = () => {};
  mishaps.set('screens', async (route) => {
    await new Promise<void>((resolve) => {
      bring = resolve;
    });
    await route.continue();
  });
  await page.reload();
  await game.started();
  await game.arrive();
  await page.evaluate(() => testPage.open('BagView'));
  // The code is still held back, so the screen can't stand yet.
  expect(await page.evaluate(() => testPage.shows('BagView'))).toBe(false);
  bring();
  expect(await read('BagView')).toContain('背包');

  // This takes the place of the holding handler under the same name, so now the code is lost
  // instead of late.
  await reloadWithout('screens');
  await game.started();
  await game.arrive();
  await game.tap('MainLineChalView.topItem.head');
  expect(await read('ViewMaintainServer')).toContain('下载游戏资源失败');
  await tapAnew('ViewMaintainServer.okBt');
});

test('the way back to the login screen waits until there is a page to load', async () => {
  const { page, zone } = game;
  await game.reload();
  // Breaks the line from the side of the zone, while the browser itself is still online.
  for (const player of zone.players) player.kick(Kick.LineLost);
  expect(await read('ViewComAlert')).toContain('网络已断线');
  await page.context().setOffline(true);
  await game.tap('ViewComAlert.okBt');
  expect(await read('ViewMaintainServer')).toContain('网络已断开，请检查网络后重试');
  // The line must be back before the tap, since the tap loads the page over it.
  await page.context().setOffline(false);
  await tapAnew('ViewMaintainServer.okBt');
  expect(await read('LoginView')).toContain('进入游戏');
});

test('who is short of a picture after an update is led to a fresh page from his home', async () => {
  await game.page.reload();
  await game.started();
  await game.enter();
  // The real page is fetched and changed on its way: its list of files now names a single new one,
  // which differs from what the running game was built with.
  mishaps.set(PAGE, async (route) => {
    const page = await (await route.fetch()).text();
    const body = page.replace(/(?<=id="files">)[^<]*/, '{"new.json":"new.1.json"}');
    await route.fulfill({ body, contentType: 'text/html' });
  });
  // Answers 404 once and then removes only itself. Clearing the whole map, as loseOnce does, would
  // also take away the changed page.
  mishaps.set('Rank', (route) => {
    mishaps.delete('Rank');
    return route.fulfill({ status: 404 });
  });
  await game.page.evaluate(() => testPage.open('RankView'));
  await game.tap('RankView.baseBg.btnCloseBase');
  expect(await read('ViewMaintainServer')).toContain('游戏已更新');
  await tapAnew('ViewMaintainServer.okBt');
});
