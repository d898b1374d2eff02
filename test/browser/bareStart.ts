import type { Browser } from 'playwright-core';
import { build } from 'vite';
import { PHONE } from './arrival';
import { BUILT } from './buildGame';

const PAGE = 'test/browser/bare.html';

/** Lays a page beside the built game that only starts the renderer, and shares nothing with it. */
export async function buildBare(): Promise<void> {
  await build({
    configFile: false,
    logLevel: 'error',
    build: {
      outDir: BUILT,
      emptyOutDir: false,
      copyPublicDir: false,
      assetsDir: 'bare',
      rolldownOptions: { input: PAGE },
    },
  });
}

/** Seconds until that page has drawn. */
export async function bareStart(browser: Browser, address: string): Promise<number> {
  const page = await browser.newPage({ viewport: PHONE });
  await page.goto(address + PAGE);
  const drawn = await page.waitForFunction(() => performance.getEntriesByName('drawn')[0]?.startTime);
  const time = Number(await drawn.jsonValue());
  await page.close();
  return time / 1000;
}
