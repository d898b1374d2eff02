import type { Browser } from 'playwright-core';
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

/** The page's own, which the game puts there for its hosts. */
declare const ViewMgr: typeof Views;

export const PHONE = { width: 390, height: 844 };
const BITS = 1000 / 8;
const { login, MainLineChallenge } = UIConstEnum;

/**
 * Seconds until the login screen can be tapped, and from a tap at once until the first home stands, in a browser that
 * has stored nothing.
 */
export async function arrivalOn(browser: Browser, address: string, line: Line): Promise<[number, number]> {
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
  await context.close();
  return [tapped / 1000, (home - tapped) / 1000];
}
