import { readdirSync, readFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { builtIndexes } from './test/builtIndexes.ts';
import { LongestFirst } from './test/LongestFirst.ts';
import { onePiece } from './test/onePiece.ts';

const CORE = ['src/{core,layer,protocol,tables,ui}/**/*.test.ts', '{tools,zone}/**/*.test.ts'];
/** Tests that register classes under names of the game, and so need modules of their own. */
const ALONE = readdirSync('src', { recursive: true, encoding: 'utf8' })
  .filter((file) => /^(core|ui)\/.*\.test\.ts$/.test(file))
  .map((file) => `src/${file}`)
  .filter((file) => /^(@?registered|@controller|@OrvaneViewReg)\b/m.test(readFileSync(file, 'utf8')))
  .concat('test/firstHome.test.ts');
const BROWSER = ['test/browser/**/*.test.ts'];
const SWEEPS = ['test/sweeps/**/*.test.ts'];
const LONG_SWEEP = ['test/sweeps/allScreens.test.ts'];

/** Login, tutorial, main line, expeditions, pets and lost lines, and what hangs on the day. */
const MAIN_ROADS = [
  'src/player/Guide/Guide.test.ts',
  'src/mainline/{Youli/Youli,ZhuxianGuaji/MainLineChalView}.test.ts',
  'src/pets/{YiShou/YiShouView,GongMing/GongMing,HunDun/HunDun}.test.ts',
  'src/arenas/DianFengDuiJue/DianFengDuiJue.test.ts',
  'src/activities/HunDunAct/HunDunAct.test.ts',
  'src/{guild,shop,spirits}/**/*.test.ts',
];

/** The game loads once for all files: nobody may mock a module, and each test begins a run of its own. */
const together = { isolate: false };
const indexes = builtIndexes();
const piece = onePiece();

/** Runs the global setup, whose errors can't be shown once it is kept. */
const SETUP = '__vitest__';
const isFresh = (id: string, source: string) =>
  id.endsWith('.test.ts') || source.includes('import.meta.glob');

/** What looks for files has to look again in every run, and so have tests, which may come in one piece. */
const keptModules: Plugin = {
  name: 'kept-modules',
  configureVitest: ({ experimental_defineCacheKeyGenerator: define }) =>
    define(({ environment, id, sourceCode }) =>
      environment.name === SETUP || isFresh(id, sourceCode) ? false : undefined,
    ),
};

const cores = availableParallelism();

/** The long sweep goes over all screens. Each core takes its share, but for one that looks at pictures meanwhile. */
const shares = process.argv.includes('-t') ? 1 : Math.max(1, cores - 1);
const longSweep = Array.from({ length: shares }, (_, core) => ({
  extends: true as const,
  plugins: [indexes, piece],
  test: {
    name: `sweep ${core + 1}`,
    include: LONG_SWEEP,
    env: { SHARE: `${core}/${shares}` },
  },
}));

export default defineConfig({
  plugins: [keptModules],
  resolve: { tsconfigPaths: true },
  test: {
    // Single tests start in half the time.
    experimental: { fsModuleCache: true },
    silent: 'passed-only',
    maxWorkers: cores,
    sequence: { sequencer: LongestFirst },
    // Each new game leaves the last one behind: with more room, less of it is copied to and fro.
    execArgv: ['--min-semi-space-size=32', '--max-semi-space-size=32'],
    // A busy machine is no fault.
    testTimeout: 300_000,
    hookTimeout: 300_000,
    env: { TZ: 'Asia/Shanghai' },
    setupFiles: ['test/setup.ts'],
    projects: [
      {
        extends: true,
        plugins: [indexes, piece],
        test: { name: 'core', include: CORE, exclude: ALONE, ...together },
      },
      { extends: true, plugins: [indexes, piece], test: { name: 'alone', include: ALONE } },
      {
        extends: true,
        plugins: [indexes, piece],
        test: {
          name: 'game',
          include: ['{src,test}/**/*.test.ts'],
          exclude: [...CORE, ...ALONE, ...BROWSER, ...SWEEPS],
          ...together,
        },
      },
      {
        extends: true,
        plugins: [piece],
        test: {
          name: 'browser',
          include: BROWSER,
          globalSetup: ['test/browser/buildGame.ts'],
          maxConcurrency: 3,
        },
      },
      ...longSweep,
      {
        extends: true,
        plugins: [indexes, piece],
        test: { name: 'sweep', include: SWEEPS, exclude: LONG_SWEEP },
      },
      {
        extends: true,
        plugins: [indexes, piece],
        // Once more, with what the zone tells at a time in the opposite order.
        test: { name: 'sweep turned', include: MAIN_ROADS, env: { TURNED: '1' }, ...together },
      },
    ],
  },
});
