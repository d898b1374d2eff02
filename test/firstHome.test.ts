/*
 * Compares what the client knows before and after '@/screens' is imported. One list pairs the
 * components within reach of the features' layouts with the classes bound to them, the other holds
 * class names that the sources look up as text. Both must be taken before the import, since a
 * module stays loaded once it has been imported. A difference means that something shown early
 * gets its class too late.
 */
import '@/foundation';
import { expect, test, vi } from 'vitest';
import { packages } from '@/features';
import { registeredClasses } from '@/layer/classes';
import { addressOf } from '@/layer/layout/address';
import type { LayoutSpec } from '@/layer/layout/layout';
import { UIPackages } from '@/layer/layout/UIPackages';
import { componentsIn } from '@/layer/pictures/layoutPictures';
import { BinderManager } from '@/ui/framework/binding/BinderManager';

/** Where features lay what others use, too. */
const SHARED = ['Common', 'Tips'];

const attached = new Map<string, string>();
// The mock replaces attach, so that binding merely notes the class name per address. A later
// binding to the same address overwrites the earlier one.
vi.spyOn(UIPackages.prototype, 'attach').mockImplementation((address, Class) => {
  attached.set(address, Class.name);
});

/** All components that the first screens can show, with those inside them. */
function shown(): string[] {
  // Also serves as the list of visited names, so layouts that contain each other don't recurse
  // without end.
  const found = new Set<string>();
  const follow = (layout: LayoutSpec | undefined) => {
    for (const name of layout ? componentsIn(layout) : []) {
      if (found.has(name)) continue;
      found.add(name);
      const [pkg = '', item = ''] = name.split('/');
      follow(packages[pkg]?.[item]);
    }
  };
  // Shared packages are no starting points. Their components count as soon as a layout of another
  // package contains them.
  const own = Object.entries(packages).filter(([name]) => !SHARED.includes(name));
  for (const [, items] of own) for (const layout of Object.values(items)) follow(layout);
  return [...found];
}

function classesOf(names: readonly string[]): (string | undefined)[] {
  BinderManager.bindAll();
  return names.map((name) => {
    const [pkg = '', item = ''] = name.split('/');
    // A component without a layout in the packages gives undefined, which the test rejects. One
    // without a class gives the text "name: undefined", which passes unless a class turns up after
    // the import.
    return packages[pkg]?.[item] && `${name}: ${attached.get(addressOf(pkg, item))}`;
  });
}

const sources = import.meta.glob<string>(
  ['/src/{battle,core,ui}/**/*.ts', '/src/mainline/{City,Modelwar,ZhuxianGuaji}/**/*.ts', '!**/*.test.ts'],
  { query: '?raw', import: 'default', eager: true },
);

/** All that the first screens ask for by its name, and find. */
function foundByName(): string[] {
  // Takes the first quoted name in brackets before the statement ends: findClass('Abc') gives Abc.
  const asked = Object.values(sources).flatMap((text) => [
    ...text.matchAll(/\bfind(?:Class|Instance)\b[^;]*?\('(\w+)'\)/g),
  ]);
  const found = new Set([...registeredClasses()].map(({ name }) => name));
  return asked.map(([, name = '']) => name).filter((name) => found.has(name));
}

test('nothing that stands where the player arrives waits for a later download', async () => {
  const names = shown();
  const early = classesOf(names);
  const found = foundByName();
  await import('@/screens');
  expect(early).toEqual(classesOf(names));
  expect(early.filter((found) => !found)).toEqual([]);
  expect(found).toEqual(foundByName());
});
