import { mkdtempSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';

/** Runs a TypeScript module of this project, `node tools/dev/run.js test/browser/bench.ts`: in one piece it starts at once. */
const outDir = mkdtempSync('node_modules/.run-');
process.on('exit', () => rmSync(outDir, { recursive: true }));
await build({
  configFile: false,
  publicDir: false,
  logLevel: 'error',
  resolve: { tsconfigPaths: true },
  build: {
    ssr: process.argv[2],
    outDir,
    minify: false,
    rolldownOptions: { output: { entryFileNames: 'module.js', keepNames: true } },
  },
});
globalThis.navigator ??= { userAgent: 'node' }; // The renderer's modules look at it while they load.
await import(pathToFileURL(resolve(outDir, 'module.js')).href);
