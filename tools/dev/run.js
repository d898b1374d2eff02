import { loadModule } from './loadModule.js';

/** Runs a TypeScript module of this project: `node tools/dev/run.js test/browser/bench.ts`. */
await loadModule(process.argv[2]);
