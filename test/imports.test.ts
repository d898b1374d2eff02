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

interface Load {
  readonly file: string;
  /** The area that loads, and the one that it loads of. */
  readonly by: string;
  readonly loaded: string;
  readonly of: string;
}

/** What files load, imports of types apart. */
const loads = Object.entries(sources).flatMap(([file, source]): Load[] => {
  return [...source.matchAll(IMPORT)].flatMap(({ groups = {} }) => {
    const { isType, from = '' } = groups;
    const loaded = from.startsWith('@/') ? `/src/${from.slice(2)}` : posix.join(posix.dirname(file), from);
    return isType ? [] : [{ file, by: areaOf(file), loaded, of: areaOf(loaded) }];
  });
});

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
