import { build } from 'vite';
import type { TestProject } from 'vitest/node';
import { readyChromium } from './chromium';

declare module 'vitest' {
  interface ProvidedContext {
    /** Whether tests were asked for by their names. */
    askedByName: boolean;
  }
}

/** Where the game lies that the browser tests play. */
export const BUILT = 'test/browser/dist';

/** Builds the game as players get it. At the address "?test" a module for the tests joins it. */
export default async function buildGame(tests?: TestProject): Promise<void> {
  tests?.provide('askedByName', tests.vitest.config.testNamePattern !== undefined);
  await Promise.all([buildPage(), readyChromium()]);
}

async function buildPage(): Promise<void> {
  await build({
    logLevel: 'warn',
    build: { outDir: BUILT, rolldownOptions: { input: ['index.html', 'test/browser/bare.html'] } },
    plugins: [
      {
        name: 'test-page',
        transformIndexHtml: {
          order: 'pre',
          handler: (_html, { path }) => (path === '/index.html' ? [JOIN] : []),
        },
      },
    ],
  });
}

const JOIN = {
  tag: 'script',
  attrs: { type: 'module' },
  children: `if (location.search === '?test') import('/test/browser/testPage.ts');`,
  injectTo: 'body',
} as const;
