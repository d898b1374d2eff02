import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
/** WebGL without a graphics card, and no talk with the outside. */
const ARGS = [
  '--use-angle=swiftshader',
  '--enable-unsafe-swiftshader',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
  '--no-first-run',
];

/** Starts the browser that CHROMIUM names, else one that is installed, else the one that comes as a package. */
export async function startChromium(flags: readonly string[] = []): Promise<Browser> {
  const args = [...ARGS, ...flags];
  const executablePath = process.env.CHROMIUM || onPath();
  if (executablePath) return chromium.launch({ executablePath, args });
  return chromium.launch({ channel: 'chrome', args }).catch(() => startPackaged(args));
}

/** Unpacks it: tests that start side by side would find half of it. */
export async function readyChromium(): Promise<void> {
  const browser = await startChromium();
  await browser.close();
}

function onPath(): string | undefined {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return folders.flatMap((folder) => NAMES.map((name) => join(folder, name))).find(existsSync);
}

async function startPackaged(args: string[]): Promise<Browser> {
  const { default: packaged } = await import('@sparticuz/chromium');
  return chromium.launch({ executablePath: await packaged.executablePath(), args });
}
