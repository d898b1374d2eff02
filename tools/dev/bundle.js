import { mkdtempSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { build } from 'vite';

const folders = [];

function removeFolders() {
  for (const folder of folders) rmSync(folder, { recursive: true });
}

/**
 * Puts TypeScript modules of this project into one piece with all that they load, for Node: file by file that takes
 * longer to load. Gives the folder, which stands until this process ends, with a file for each name.
 */
export async function bundle(files, { sourcemap = false } = {}) {
  const outDir = resolve(mkdtempSync('node_modules/.bundle-'));
  if (!folders.length) process.on('exit', removeFolders);
  folders.push(outDir);
  await build({
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    resolve: { tsconfigPaths: true },
    build: {
      ssr: true,
      outDir,
      minify: false,
      sourcemap,
      rolldownOptions: {
        input: files,
        output: { entryFileNames: '[name].mjs', chunkFileNames: '[name].mjs', keepNames: true },
      },
    },
  });
  return outDir;
}
