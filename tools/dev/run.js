import { mkdtemp, rm } from 'node:fs/promises';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';

/** Runs a TypeScript module of this project, `node tools/dev/run.js test/browser/bench.ts`: in one piece it starts at once. */
globalThis.navigator ??= { userAgent: 'node' }; // The renderer's modules look at it while they load.
const outDir = await mkdtemp('node_modules/.run-');
const rolldownOptions = { output: { entryFileNames: 'module.js', keepNames: true } };
try {
  await build({
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    resolve: { tsconfigPaths: true },
    build: { ssr: process.argv[2], outDir, minify: false, rolldownOptions },
  });
  await import(pathToFileURL(resolve(outDir, 'module.js')).href);
} finally {
  await rm(outDir, { recursive: true });
}
