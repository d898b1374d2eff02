import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';

const CORE = ['src/{core,layer,protocol,tables,ui}/**/*.test.ts', '{tools,zone}/**/*.test.ts'];
const BROWSER = ['test/browser/**/*.test.ts'];

const headless = { globalSetup: ['test/builtIndexes.ts'], setupFiles: ['test/setup.ts'] };

/** Runs the global setup. */
const SETUP = '__vitest__';

/** What looks for files has to look again in every run. The setup's errors can't be shown once it is kept. */
const keptModules: Plugin = {
  name: 'kept-modules',
  configureVitest: ({ experimental_defineCacheKeyGenerator: define }) =>
    define(({ environment, sourceCode }) =>
      environment.name === SETUP || sourceCode.includes('import.meta.glob') ? false : undefined,
    ),
};

export default defineConfig({
  plugins: [keptModules],
  resolve: { tsconfigPaths: true },
  test: {
    // Single tests start in half the time.
    experimental: { fsModuleCache: true },
    silent: 'passed-only',
    // The game tells all that it does; of a failed test only its warnings and errors are worth reading.
    onConsoleLog: (_, type) => type === 'stderr',
    env: { TZ: 'Asia/Shanghai' },
    projects: [
      { extends: true, test: { name: 'core', include: CORE, ...headless } },
      {
        extends: true,
        test: {
          name: 'game',
          include: ['{src,test}/**/*.test.ts'],
          exclude: [...CORE, ...BROWSER],
          // All of them play the whole game: it loads once, and each test begins a run of its own.
          isolate: false,
          ...headless,
        },
      },
      {
        extends: true,
        test: {
          name: 'browser',
          include: BROWSER,
          globalSetup: ['test/browser/buildGame.ts'],
          setupFiles: ['test/setup.ts'],
          testTimeout: 30_000,
          hookTimeout: 60_000,
        },
      },
    ],
  },
});
