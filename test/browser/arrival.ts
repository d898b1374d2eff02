import type { Container } from 'pixi.js';
import type { Browser, Page } from 'playwright-core';
import type { Picture } from '@/layer/pictures/Picture';
import type { UIObject } from '@/layer/tree/UIObject';
import type { LoginView } from '@/login/Login/screen/LoginView';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import type { ViewMgr as Views } from '@/ui/framework/view/ViewMgr';

/** How a player's phone reaches the game. */
export interface Line {
  readonly kilobits: number;
  readonly latency: number;
  /** How many times slower the processor is than this one. */
  readonly slowness: number;
}

/** Whatever can be seen: pictures, figures, and what others are made of. */
interface Seen extends UIObject {
  readonly picture?: Picture | null;
  readonly skeleton?: { readonly data: unknown; readonly body: Container };
  readonly _drawn?: readonly Seen[];
}

/** The page's own, which the game puts there for its hosts. */
declare const ViewMgr: typeof Views;

export const PHONE = { width: 390, height: 844 };
const BITS = 1000 / 8;
const LOOKING_ROUND_MS = 10_000;
const READING_MS = 1000;
const { login, MainLineChallenge, buzhen } = UIConstEnum;

/**
 * Seconds until the login screen can be tapped, and from a tap at once until the first home stands, in a browser that
 * has stored nothing.
 */
export async function arrivalOn(browser: Browser, address: string, line: Line): Promise<[number, number]> {
  const page = await openOn(browser, address, line);
  const times = await arrive(page);
  await page.context().close();
  return times;
}

/**
 * Seconds until the formation of the first battle is whole, and from the next tap until its field is. The newcomer has
 * looked round at home, and follows the guide.
 */
export async function firstBattleOn(
  browser: Browser,
  address: string,
  line: Line,
): Promise<[number, number]> {
  const page = await openOn(browser, address, line);
  await arrive(page);
  await page.waitForTimeout(LOOKING_ROUND_MS);
  await tap(page);
  await page.waitForTimeout(READING_MS);
  const formation = (await untilWhole(page, buzhen, await tap(page))) / 1000;
  await page.waitForTimeout(READING_MS);
  const field = (await untilWhole(page, null, await tap(page))) / 1000;
  await page.context().close();
  return [formation, field];
}

async function openOn(browser: Browser, address: string, line: Line): Promise<Page> {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  await page.addInitScript({ path: 'zone/launch.js' });
  const tools = await context.newCDPSession(page);
  const throughput = line.kilobits * BITS;
  await tools.send('Network.enable');
  await tools.send('Network.emulateNetworkConditions', {
    ...{ offline: false, latency: line.latency },
    ...{ downloadThroughput: throughput, uploadThroughput: throughput },
  });
  await tools.send('Emulation.setCPUThrottlingRate', { rate: line.slowness });
  await page.goto(address, { waitUntil: 'commit' });
  return page;
}

async function arrive(page: Page): Promise<[number, number]> {
  const started = await page.waitForFunction((login) => {
    if (!('ViewMgr' in globalThis)) return false;
    const view = ViewMgr.gInst().getViewById(login)?.view as LoginView | undefined;
    if (!view?.selectData) return false;
    view.enterGame();
    return performance.now();
  }, login);
  const arrived = await page.waitForFunction(
    (home) => ViewMgr.gInst().isShowById(home) && performance.now(),
    MainLineChallenge,
  );
  const [tapped, home] = [Number(await started.jsonValue()), Number(await arrived.jsonValue())];
  return [tapped / 1000, (home - tapped) / 1000];
}

/** Where the guide takes every tap for that on what she speaks of. Says when that was. */
async function tap(page: Page): Promise<number> {
  const time = await page.evaluate(() => performance.now());
  await page.mouse.click(PHONE.width / 2, PHONE.height / 2);
  return time;
}

/** Milliseconds until a screen, or else the field of battle, stands with its fighters and lacks no picture. */
async function untilWhole(page: Page, screen: number | null, from: number): Promise<number> {
  const whole = await page.waitForFunction((screen) => {
    const views = ViewMgr.gInst();
    const view = screen ? views.getViewById(screen)?.view : views.battleLayer;
    const seen = view ? [view as Seen] : [];
    let fighters = 0;
    for (const { _shown, picture, skeleton, _drawn = [] } of seen) {
      if (!_shown) continue;
      if (picture && !picture.valid) return false;
      if (skeleton?.data) {
        const [figure] = skeleton.body.children;
        if (!figure?.visible || !figure.children.length) return false;
        fighters++;
      }
      seen.push(..._drawn);
    }
    return fighters > 0 && performance.now();
  }, screen);
  return Number(await whole.jsonValue()) - from;
}
