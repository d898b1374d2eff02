/*
 * Holds layouts and classes together by their names. Before each test the game starts and every
 * package is loaded. The first test builds each component and looks for named parts that are not
 * fields of it; the second searches the source text for classes named like their component and
 * checks that the package builds exactly those.
 */
import { beforeEach, expect, test } from 'vitest';
import { UIPackages } from '@/layer/layout/UIPackages';
import { UIComponent } from '@/layer/tree/UIComponent';
import { UIObject } from '@/layer/tree/UIObject';
import { UIButton } from '@/layer/widgets/UIButton';
import { UILabel } from '@/layer/widgets/UILabel';
import { packages } from '@/packages';
import { startGame } from './harness/Game';

const sources = import.meta.glob<string>('/src/**/*.ts', { query: '?raw', import: 'default', eager: true });
/**
 * The \1 demands that the component is called like the class. VipBtn in the package Common matches
 * and yields both names.
 */
const BEARS_ITS_NAME = /^export class (\w+) extends component<[^(]*>\(\s*'(\w+)',\s*'\1'/gm;

/** Members that layouts name children after as well; those are found by `getChild`. */
const SHARED: readonly [Class: abstract new () => object, names: readonly string[]][] = [
  [UIObject, ['name']],
  [UILabel, ['title', 'icon']],
  [UIButton, ['selected']],
];

beforeEach(async () => {
  const game = await startGame();
  const names = Object.keys(packages);
  for (const name of names) UIPackages.gInst().load(name, () => {});
  // Loading is not awaited by load itself, so the game runs on until each package can be found.
  while (!names.every((name) => UIPackages.gInst().find(name))) await game.settle();
});

// Gathered in a set, since a nested component turns up in many others.
test('every child, controller and transition that a layout names is a field of its component', () => {
  const hidden = new Set<string>();
  for (const [pkg, items] of Object.entries(packages)) {
    for (const item of Object.keys(items)) {
      const made = UIPackages.gInst().create(pkg, item);
      for (const name of hiddenIn(made)) hidden.add(name);
      made.dispose();
    }
  }
  expect([...hidden]).toEqual([]);
});

test('a class that bears the name of its component is built wherever that occurs', () => {
  const written = Object.values(sources).flatMap((text) => [...text.matchAll(BEARS_ITS_NAME)]);
  const others = written.filter(([, name = '', pkg = '']) => {
    return UIPackages.gInst().create(pkg, name).constructor.name !== name;
  });
  expect(others.map(([, name, pkg]) => `${pkg}/${name}`)).toEqual([]);
  // Were the pattern to match nothing, the list above would be empty too and pass; this count
  // prevents that.
  expect(written.length).toBeGreaterThan(99);
});

function hiddenIn(made: UIComponent): string[] {
  const fields = made as unknown as Record<string, unknown>;
  const shared = SHARED.flatMap(([Class, names]) => (made instanceof Class ? names : []));
  // Parts without a name cannot be fields and are left out.
  const named = [...made.children, ...made._controllers, ...made._transitions].filter(({ name }) => name);
  // A part counts as hidden if the field of its name holds something else, unless SHARED allows
  // that name for the class. Nested components are searched the same way.
  return [
    ...named
      .filter((one) => fields[one.name] !== one && !shared.includes(one.name))
      .map(({ name }) => `${made.constructor.name}.${name}`),
    ...made.children.flatMap((child) => (child instanceof UIComponent ? hiddenIn(child) : [])),
  ];
}
