import { type BuildOptions, build } from 'vite';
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
  const askedByName = tests?.vitest.config.testNamePattern !== undefined;
  tests?.provide('askedByName', askedByName);
  // Who asks for a few screens waits for their pictures alone.
  await Promise.all([buildPage({ copyPublicDir: !askedByName }), readyChromium()]);
}

async function buildPage(options: BuildOptions): Promise<void> {
  await build({
    logLevel: 'error',
    build: { ...options, outDir: BUILT },
    plugins: [
      {
        name: 'test-page',
        transformIndexHtml: {
          order: 'pre',
          handler: () => [JOIN],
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
