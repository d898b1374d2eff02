import type { Container } from 'pixi.js';
import type { Browser, Page } from 'playwright-core';
import { MsgType } from '@/core/events/MsgType';
import type { GameWorld as World } from '@/core/GameWorld';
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
  readonly skeleton?: { readonly body: Container };
  /** Of a figure. */
  readonly pathUrl?: string;
  readonly _drawn?: readonly Seen[];
}

/** The page's own, which the game puts there for its hosts. */
declare const ViewMgr: typeof Views;
declare const GameWorld: typeof World;

export const PHONE = { width: 390, height: 844 };
const BITS = 1000 / 8;
/** Even the fastest line would now and then hold something up for seconds. */
const UNLIMITED = -1;
const LOOKING_ROUND_MS = 10_000;
const CHOOSING_MS = 2000;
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
 * Seconds from the tap on the first stage until its formation is whole, and from the next one until its field is. The
 * player has looked round at home before.
 */
export async function firstBattleOn(
  browser: Browser,
  address: string,
  line: Line,
): Promise<[number, number]> {
  const page = await openOn(browser, address, line);
  await arrive(page);
  await page.waitForTimeout(LOOKING_ROUND_MS);
  const formation = await untilWhole(page, buzhen, await goOn(page));
  await page.waitForTimeout(CHOOSING_MS);
  const field = await untilWhole(page, null, await goOn(page));
  await page.context().close();
  return [formation, field];
}

async function openOn(browser: Browser, address: string, line: Line): Promise<Page> {
  const context = await browser.newContext({ viewport: PHONE });
  const page = await context.newPage();
  await page.addInitScript({ path: 'zone/launch.js' });
  const tools = await context.newCDPSession(page);
  const throughput = Number.isFinite(line.kilobits) ? line.kilobits * BITS : UNLIMITED;
  await tools.send('Network.enable');
  await tools.send('Network.emulateNetworkConditions', {
    offline: false,
    latency: line.latency,
    downloadThroughput: throughput,
    uploadThroughput: throughput,
  });
  await tools.send('Emulation.setCPUThrottlingRate', { rate: line.slowness });
  await page.goto(address, { waitUntil: 'commit' });
  return page;
}

async function arrive(page: Page): Promise<[number, number]> {
  const tapped = await page.evaluate(async (login) => {
    for (;;) {
      // The first frame takes long: who waits for frames would sometimes count it, and sometimes not.
      await scheduler.postTask(() => {}, { delay: 1, priority: 'user-blocking' });
      if (!('ViewMgr' in globalThis)) continue;
      const view = ViewMgr.gInst().getViewById(login)?.view as LoginView | undefined;
      if (!view?.selectData) continue;
      view.enterGame();
      return performance.now();
    }
  }, login);
  const arrived = await page.waitForFunction(
    (home) => ViewMgr.gInst().isShowById(home) && performance.now(),
    MainLineChallenge,
  );
  const home = Number(await arrived.jsonValue());
  return [tapped / 1000, (home - tapped) / 1000];
}

/** Leads on to the battle as the guide does, and says when that was. */
function goOn(page: Page): Promise<number> {
  return page.evaluate((press) => {
    const time = performance.now();
    GameWorld.control.notify(press);
    return time;
  }, MsgType.guide);
}

/** Seconds until a screen, or else the field of battle, stands with its fighters and lacks no picture. */
async function untilWhole(page: Page, screen: number | null, from: number): Promise<number> {
  const whole = await page.waitForFunction((screen) => {
    const views = ViewMgr.gInst();
    const view = screen ? views.getViewById(screen)?.view : views.battleLayer;
    const seen = view ? [view as Seen] : [];
    let fighters = 0;
    for (const { _shown, picture, skeleton, pathUrl, _drawn = [] } of seen) {
      if (!_shown) continue;
      if (picture && !picture.valid) return false;
      if (pathUrl?.startsWith('Monster/')) {
        const figure = skeleton?.body.children[0];
        if (!figure?.visible || !figure.children.length) return false;
        fighters++;
      }
      seen.push(..._drawn);
    }
    return fighters > 0 && performance.now();
  }, screen);
  return (Number(await whole.jsonValue()) - from) / 1000;
}
