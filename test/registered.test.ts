/*
 * Loads the foundation and the screens for what they register, then holds the registries against
 * the order of controllers, the samples and the source texts.
 */
import '@/foundation';
import '@/screens';
import { expect, test } from 'vitest';
import { loadedControllers } from '@/core/ctrl/controller';
import { CONTROLLER_ORDER } from '@/core/ctrl/controllerOrder';
import { registeredClasses } from '@/layer/classes';
import { registeredViews } from '@/ui/framework/view/viewRegistry';
import { samples } from './samples';

const sources = import.meta.glob<string>('/src/**/*.ts', { query: '?raw', import: 'default', eager: true });

test('every controller that has a place in the registry takes it', () => {
  // The order counts too, not only the names.
  expect(loadedControllers().map(({ name }) => name)).toEqual(CONTROLLER_ORDER);
});

test('every screen has a sample', () => {
  const screens = registeredViews().map(({ viewName }) => viewName);
  expect(screens.filter((name) => !(name in samples))).toEqual([]);
});

test('every class that declares its name can be found by it', () => {
  // Finds lines indented by four spaces such as `Foo: typeof Foo;`, where both names must be the
  // same.
  const declared = Object.values(sources).flatMap((text) => [...text.matchAll(/^ {4}(\w+): typeof \1;$/gm)]);
  const found = new Set([...registeredClasses()].map(({ name }) => name));
  expect(declared.map(([, name = '']) => name).filter((name) => !found.has(name))).toEqual([]);
  // If the pattern matched nothing, the check above would pass on an empty list.
  expect(declared.length).toBeGreaterThan(9);
});
