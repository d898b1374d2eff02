import { posix } from 'node:path';
import { expect, test } from 'vitest';

const sources = import.meta.glob<string>(['/src/*/**/*.ts', '!**/*.test.ts', '!**/*.zone.ts'], {
  eager: true,
  query: '?raw',
  import: 'default',
});

const IMPORT = /^(?:import|export)(?<isType> type)? (?:[^'";]* from )?'(?<from>[@.][^']*)'/gm;
const CORE = ['core', 'protocol', 'tables', 'ui'];

/** What a file loads of the game's other folders, imports of types apart: [the folder that loads, the file]. */
const loads = Object.entries(sources).flatMap(([file, source]) => {
  return [...source.matchAll(IMPORT)].flatMap(({ groups = {} }) => {
    const { isType, from = '' } = groups;
    const loaded = from.startsWith('@/') ? `/src/${from.slice(2)}` : posix.join(posix.dirname(file), from);
    return isType ? [] : [{ file, by: areaOf(file), loaded, of: areaOf(loaded) }];
  });
});

function areaOf(file: string): string {
  return file.split('/')[2] ?? '';
}

test.each([
  ['the layer knows nothing of the game', (by: string, of: string) => by === 'layer' && of !== 'layer'],
  [
    'the core loads no feature',
    (by: string, of: string) => CORE.includes(by) && of !== 'layer' && !CORE.includes(of),
  ],
])('%s', (_, isForbidden) => {
  expect(loads.length).toBeGreaterThan(100);
  const forbidden = loads.filter(({ by, of }) => isForbidden(by, of));
  expect(forbidden.map(({ file, loaded }) => `${file} loads ${loaded}`)).toEqual([]);
});
