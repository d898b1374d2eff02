import { rmSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { build, type Plugin } from 'vite';
import type { TestProject } from 'vitest/node';

const TEST = /\.test\.ts$/;

/**
 * Runs the tests of a project in one piece with all that they load: file by file the game takes longer to load than
 * most tests to run. Whoever watches his tests gets the files as they are.
 */
export function onePiece(): Plugin {
  const outDir = resolve(`node_modules/.tests-${process.pid}`);
  let project: TestProject;
  let built: Promise<unknown> | undefined;
  return {
    name: 'one-piece',
    enforce: 'pre',
    configureVitest(context) {
      project = context.project;
    },
    async load(id) {
      if (!TEST.test(id) || project.vitest.config.watch) return null;
      built ??= project.globTestFiles().then(({ testFiles }) => bundle(testFiles, outDir));
      await built;
      return `import '${outDir}/${nameOf(id)}.mjs';`;
    },
  };
}

function nameOf(file: string): string {
  return relative('', file).replace(/\.ts$/, '');
}

function bundle(files: readonly string[], outDir: string): Promise<unknown> {
  process.on('exit', () => rmSync(outDir, { recursive: true }));
  return build({
    configFile: false,
    publicDir: false,
    logLevel: 'error',
    resolve: { tsconfigPaths: true },
    build: {
      ssr: true,
      outDir,
      minify: false,
      sourcemap: true,
      rolldownOptions: {
        input: Object.fromEntries(files.map((file) => [nameOf(file), file])),
        output: {
          entryFileNames: '[name].mjs',
          chunkFileNames: '[name].mjs',
          keepNames: true,
          codeSplitting: { groups: [{ name: 'game', test: /(?<!\.test)\.(ts|json)$/ }] },
        },
      },
    },
  });
}
