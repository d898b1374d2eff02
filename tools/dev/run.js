import { runnerImport } from 'vite';

/** Runs a TypeScript module of this project: `node tools/dev/run.js test/browser/bench.ts`. */
await runnerImport(`/${process.argv[2]}`, { resolve: { tsconfigPaths: true } });
