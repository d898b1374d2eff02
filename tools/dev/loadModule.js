import { mkdtempSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';

const folders = [];
process.on('exit', () => {
  for (const folder of folders) rmSync(folder, { recursive: true });
});

/** Gives what a TypeScript module of this project exports: in one piece it starts at once. */
export async function loadModule(file) {
  const outDir = mkdtempSync('node_modules/.run-');
  folders.push(outDir);
  await build({
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    resolve: { tsconfigPaths: true },
    build: {
      ssr: file,
      outDir,
      minify: false,
      rolldownOptions: { output: { entryFileNames: 'module.js', keepNames: true } },
    },
  });
  globalThis.navigator ??= { userAgent: 'node' }; // The renderer's modules look at it while they load.
  return import(pathToFileURL(resolve(outDir, 'module.js')).href);
}
