import { relative } from 'node:path';
import type { Plugin } from 'vite';
import type { TestProject } from 'vitest/node';
import { bundle } from '../tools/dev/bundle.js';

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
      built ??= filesOf(projects).then((files) => bundle(named([RUN, ...files]), { sourcemap: true }));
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

function named(files: readonly string[]): Record<string, string> {
  return Object.fromEntries(files.map((file) => [nameOf(file), file]));
}
