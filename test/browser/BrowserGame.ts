import { readFileSync } from 'node:fs';
import { mkdir, writeFile } from 'node:fs/promises';
import type { Server } from 'node:http';
import { dirname } from 'node:path';
import { serveAssets } from '@tools/assets/serveAssets';
import { beginActivities } from '@zone/core/activities';
import { serveZone } from '@zone/serve';
import type { Zone } from '@zone/Zone';
import type { Browser, CDPSession, Page, ViewportSize } from 'playwright-core';
import { type PreviewServer, preview } from 'vite';
import { BUILT } from './buildGame';
import { startChromium } from './chromium';
import { forgetNewer } from './forgetNewer';
import { giveLongNames } from './giveLongNames';
import { serveZipped } from './serveZipped';
import { type AppName, standIn } from './standIn';

const PORTRAIT = { width: 720, height: 1280 };
const TALL = { width: 720, height: 1560 };
const COARSE = 0.25;
const LAUNCH = 'zone/launch.js';
/** What the game is served under, as whoever runs it reads there. */
const [, POLICY = ''] = /Content-Security-Policy: (.*)/.exec(readFileSync('README.md', 'utf8')) ?? [];

interface Opening {
  /** Of the browser. */
  readonly flags?: readonly string[];
  /** Pixels for each unit of the design: who doesn't look at them needs only a few, which are drawn fast. */
  readonly sharpness?: number;
  /** It lacks what browsers of 2020 do. */
  readonly isOld?: boolean;
  /** The app around the game; by itself it is a plain page. */
  readonly app?: AppName;
  /** Who plays has everything still to come, instead of much to show. */
  readonly isNewcomer?: boolean;
}

/** The built game in a real browser, against a zone in this process. */
export class BrowserGame {
  #errors: string[] = [];
  #tools: CDPSession | null = null;
  /** All that the page has asked for so far. */
  readonly files = new Set<string>();

  private constructor(
    readonly page: Page,
    readonly browser: Browser,
    readonly zone: Zone,
    private readonly server: PreviewServer,
  ) {
    page.on('response', (response) => this.files.add(new URL(response.url()).pathname));
    page.on('pageerror', (error) => this.#errors.push(String(error)));
    page.on('console', (line) => {
      if (line.type() === 'error') this.#errors.push(`${line.text()} ${line.location().url}`);
    });
  }

  static async open({
    flags,
    sharpness = COARSE,
    isOld,
    app,
    isNewcomer,
  }: Opening = {}): Promise<BrowserGame> {
    // It brings the whole game along, for which tests that are skipped shouldn't wait.
    const [{ startRichZone }, { startZone }] = await Promise.all([
      import('../collection'),
      import('@zone/startZone'),
    ]);
    const zone = isNewcomer ? startZone() : startRichZone();
    if (!isNewcomer) {
      beginActivities(zone, Infinity);
      giveLongNames(zone);
    }
    const [browser, server] = await Promise.all([startChromium(flags), serveBuilt(zone)]);
    const page = await browser.newPage({ viewport: PORTRAIT, deviceScaleFactor: sharpness });
    // Each test has a time of its own, which a busy machine may need.
    page.setDefaultTimeout(0);
    const game = new BrowserGame(page, browser, zone, server);
    if (isOld) await page.addInitScript(forgetNewer);
    await page.addInitScript({ path: LAUNCH });
    if (app) await page.addInitScript(standIn, app);
    await page.goto(`${game.address}?test`);
    await game.started();
    return game;
  }

  /** A player in the game, with no screen open but the city. */
  static async inCity(opening?: Opening): Promise<BrowserGame> {
    const game = await BrowserGame.open(opening);
    await game.#toCity();
    const errors = game.takeErrors();
    if (errors.length) throw new Error(errors.join('\n'));
    return game;
  }

  /** The same player in the city, on a fresh page. */
  async reload(): Promise<void> {
    await this.page.reload();
    await this.started();
    await this.#toCity();
    this.takeErrors();
  }

  async #toCity(): Promise<void> {
    await this.enter();
    await this.page.evaluate(() => testPage.closeAll());
  }

  /** Goes on when the first screen stands. */
  async started(): Promise<void> {
    await this.page.waitForFunction(() => globalThis.testPage?.started());
  }

  get address(): string {
    return this.server.resolvedUrls?.local[0] ?? '';
  }

  /** From the login screen into the game. */
  async enter(): Promise<void> {
    await this.arrive();
    await this.page.evaluate(() => testPage.entered());
  }

  /** Enters, and goes on as soon as the first home stands. */
  async arrive(): Promise<void> {
    await this.page.evaluate(() => testPage.takeFrames());
    await this.tap('LoginView.btnEnter');
    await this.page.evaluate(() => testPage.arrived());
  }

  /** Taps as a finger does, at the place where the harness finds the object. */
  async tap(path: string): Promise<void> {
    const { x, y } = await this.page.evaluate((target) => testPage.aim(target), path);
    await this.page.mouse.click(x, y);
  }

  /** "BagView.png", and "BagView-tall.png" as most phones of today show it. */
  async savePictures(name: string): Promise<void> {
    await this.savePicture(`${name}.png`);
    await this.resize(TALL);
    await this.savePicture(`${name}-tall.png`);
    await this.resize(PORTRAIT);
  }

  async savePicture(file: string): Promise<void> {
    await mkdir(dirname(file), { recursive: true });
    await writeFile(file, await this.picture());
  }

  async picture(): Promise<Buffer> {
    await this.page.evaluate(() => testPage.draw());
    this.#tools ??= await this.page.context().newCDPSession(this.page);
    const { data } = await this.#tools.send('Page.captureScreenshot', { optimizeForSpeed: true });
    return Buffer.from(data, 'base64');
  }

  async resize(size: ViewportSize): Promise<void> {
    await this.page.setViewportSize(size);
    await this.page.waitForFunction(({ height }) => innerHeight === height, size);
    await this.page.evaluate(() => testPage.draw());
  }

  /** Exceptions and error lines of the page since the last call. */
  takeErrors(): string[] {
    return this.#errors.splice(0);
  }

  async close(): Promise<void> {
    await this.browser.close();
    await this.server.close();
  }
}

function serveBuilt(zone: Zone): Promise<PreviewServer> {
  return preview({
    logLevel: 'warn',
    build: { outDir: BUILT },
    preview: { port: 0, headers: { 'Content-Security-Policy': POLICY } },
    plugins: [
      {
        name: 'zone',
        configurePreviewServer({ middlewares, httpServer }) {
          middlewares.use(serveZone(zone, httpServer as Server));
          middlewares.use(serveAssets);
          middlewares.use(serveZipped);
        },
      },
    ],
  });
}
