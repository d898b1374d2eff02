import { mkdtempSync, rmSync } from 'node:fs';
import { relative, resolve } from 'node:path';
import { build, type Plugin } from 'vite';
import type { TestProject } from 'vitest/node';

const TEST = /\.test\.ts$/;
const RUN = 'src/layer/run.ts';

/**
 * Runs the tests of its projects in one piece with all that they load: file by file the game takes longer to load
 * than most tests to run. Whoever watches his tests gets the files as they are.
 */
export function onePiece(): Plugin {
  const projects: TestProject[] = [];
  let built: Promise<string> | undefined;
  return {
    name: 'one-piece',
    enforce: 'pre',
    configureVitest({ project }) {
      projects.push(project);
    },
    async load(id) {
      if (!TEST.test(id) || projects[0]?.vitest.config.watch) return null;
      built ??= filesOf(projects).then((files) => bundle([RUN, ...files]));
      const piece = await built;
      // The setup of the tests drops the runs of the files as they are.
      return `
        import { beforeEach } from 'vitest';
        import { dropRun } from '${piece}/${nameOf(RUN)}.mjs';
        beforeEach(dropRun);
        await import('${piece}/${nameOf(id)}.mjs');
      `;
    },
  };
}

async function filesOf(projects: readonly TestProject[]): Promise<string[]> {
  const found = await Promise.all(projects.map((project) => project.globTestFiles()));
  return found.flatMap(({ testFiles }) => testFiles);
}

function nameOf(file: string): string {
  return relative('', file).replace(/\.ts$/, '');
}

/** Gives the folder that holds the piece until this process ends. */
async function bundle(files: readonly string[]): Promise<string> {
  const outDir = resolve(mkdtempSync('node_modules/.tests-'));
  process.on('exit', () => rmSync(outDir, { recursive: true }));
  await build({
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
        },
      },
    },
  });
  return outDir;
}
