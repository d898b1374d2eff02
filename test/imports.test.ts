import { posix } from 'node:path';
import { expect, test } from 'vitest';

const sources = import.meta.glob<string>(
  ['/src/*/**/*.ts', '/zone/**/*.ts', '!**/*.test.ts', '!**/*.zone.ts'],
  { eager: true, query: '?raw', import: 'default' },
);

const IMPORT = /^(?:import|export)(?<isType> type)? (?:[^'";]* from )?'(?<from>[@.][^']*)'/gm;
const CORE = ['core', 'protocol', 'tables', 'ui'];
/** Their classes are there for all features. */
const SHARED = [
  'activities/container',
  'arenas/Ladder',
  'battle',
  'mainline/Modelwar',
  'pets/YiShouSkin',
  'platform',
];

/** What all players get of the core and of the view framework. */
const DOWNLOADED = /^\/src\/(core|ui\/framework)\/[^.]+\.ts$/;
/** Others find such a class by its name, and the page begins with one. */
const FOUND = /^@(registered|controller|OrvaneViewReg)\b|^export class Boot\b/m;

interface Load {
  readonly isType: boolean;
  readonly file: string;
  /** The area that loads, and the one that it loads of. */
  readonly by: string;
  readonly loaded: string;
  readonly of: string;
}

const imports = Object.entries(sources).flatMap(([file, source]): Load[] => {
  return [...source.matchAll(IMPORT)].map(({ groups = {} }) => {
    const { isType, from = '' } = groups;
    const loaded = from.startsWith('@/') ? `/src/${from.slice(2)}` : posix.join(posix.dirname(file), from);
    return { isType: !!isType, file, by: areaOf(file), loaded, of: areaOf(loaded) };
  });
});
const loads = imports.filter(({ isType }) => !isType);

function areaOf(file: string): string {
  const [, root = '', area = ''] = file.split('/');
  return root === 'zone' ? root : area;
}

const isFeature = (area: string) => !['layer', 'zone', ...CORE].includes(area);

const holdsClass = (loaded: string) => /^export (abstract )?class /m.test(sources[`${loaded}.ts`] ?? '');

/** Whether it is a class that is neither a controller nor a value object nor lies in a shared place. */
function isOwn(loaded: string): boolean {
  const isShared = SHARED.some((place) => loaded.startsWith(`/src/${place}/`));
  return holdsClass(loaded) && !isShared && !/(Ctrl|Controller|Vo)$/.test(loaded);
}

test.each<[string, (load: Load) => boolean]>([
  ['the layer knows nothing of the game', ({ by, of }) => by === 'layer' && of !== 'layer'],
  ['the core loads no feature', ({ by, of }) => CORE.includes(by) && isFeature(of)],
  [
    'features build on the classes of their own area and of the shared places',
    ({ by, of, loaded }) => by !== of && isFeature(by) && isFeature(of) && isOwn(loaded),
  ],
  [
    'the zone knows the data of features, not their classes',
    ({ by, of, loaded }) => by === 'zone' && isFeature(of) && holdsClass(loaded),
  ],
])('%s', (_, isForbidden) => {
  expect(loads.length).toBeGreaterThan(100);
  expect(loads.filter(isForbidden).map(({ file, loaded }) => `${file} loads ${loaded}`)).toEqual([]);
});

test('what nobody uses yet is spare, and comes with no download', () => {
  const isSpare = (file: string) => file.startsWith('/src/core/spare/');
  const used = new Set(imports.filter(({ file }) => !isSpare(file)).map(({ loaded }) => `${loaded}.ts`));
  const isIdle = (file: string) => !isSpare(file) && !used.has(file) && !FOUND.test(sources[file] ?? '');
  expect(Object.keys(sources).filter((file) => DOWNLOADED.test(file) && isIdle(file))).toEqual([]);
});
