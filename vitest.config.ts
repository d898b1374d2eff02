import { defineConfig } from 'vitest/config';

const CORE = ['src/{core,layer,protocol,tables,ui}/**/*.test.ts', '{tools,zone}/**/*.test.ts'];
const BROWSER = ['test/browser/**/*.test.ts'];

const headless = { globalSetup: ['test/builtIndexes.ts'], setupFiles: ['test/setup.ts'] };

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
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
