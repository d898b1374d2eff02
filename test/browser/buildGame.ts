import { build } from 'vite';

/** Where the game lies that the browser tests play. */
export const BUILT = 'test/browser/dist';

/** Builds the game as players get it, and a second module for the tests beside it. */
export default async function buildGame(): Promise<void> {
  await build({
    logLevel: 'warn',
    build: { outDir: BUILT },
    plugins: [
      {
        name: 'test-page',
        transformIndexHtml: {
          order: 'pre',
          handler: () => [
            {
              tag: 'script',
              attrs: { type: 'module', src: '/test/browser/testPage.ts' },
              injectTo: 'body',
            },
          ],
        },
      },
    ],
  });
}
