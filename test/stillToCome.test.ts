/*
 * Compares the orders of controllers and binders with what is written so far, and checks that
 * written classes can be found by name. The lists are worked out while the module loads, from the
 * source paths and the packages. The two imports without names must stay, since classes and views
 * register as they load.
 */
import '@/foundation';
import '@/screens';
import { expect, test } from 'vitest';
import { CONTROLLER_ORDER } from '@/core/ctrl/controllerOrder';
import { findClass } from '@/layer/classes';
import { packages } from '@/packages';
import { BINDER_ORDER } from '@/ui/framework/binding/binderOrder';
import { registeredViews } from '@/ui/framework/view/viewRegistry';
import { samples } from './samples';

const sources = import.meta.glob<string>('/src/**/*.ts', { query: '?raw', import: 'default', eager: true });
/**
 * Leaves the bare file name: "/src/a/Foo.ts" becomes "Foo", but "Foo.pkg.ts" becomes "Foo.pkg".
 */
const written = Object.keys(sources).map((path) => path.replace(/^.*\/|\.ts$/g, ''));
const controllers = CONTROLLER_ORDER.filter((name) => written.includes(name));
const packaged = Object.keys(packages).map((name) => `${name}Binder`);
const binders = BINDER_ORDER.filter((name) => packaged.includes(name));
/**
 * These numbers only appear in the title of the test below; no check depends on them.
 */
const toCome = [CONTROLLER_ORDER.length - controllers.length, BINDER_ORDER.length - binders.length];

test(`${toCome[0]} controllers and ${toCome[1]} binders are still to come, and no written one is forgotten`, () => {
  expect(controllers.filter((name) => !findClass(name))).toEqual([]);
  // Its containers are only made by screens of their own classes.
  expect(packaged.filter((name) => !BINDER_ORDER.includes(name))).toEqual(['UIPublicBinder']);
});

test('every screen has a sample', () => {
  const screens = registeredViews().map(({ viewName }) => viewName);
  expect(screens.filter((name) => !(name in samples))).toEqual([]);
});

test('every written class that others ask for by its name can be found, and declares itself', () => {
  const texts = Object.values(sources);
  const namesIn = (pattern: RegExp) =>
    texts.flatMap((text) => [...text.matchAll(pattern)].map(([, name]) => name));
  // Takes names given as plain text, as in `findClass('Foo')`. The search does not run past a
  // semicolon.
  const asked = new Set(namesIn(/\bfind(?:Class|Instance)\b[^;]*?\('(\w+)'\)/g));
  const declared = new Set(namesIn(/^ {4}(\w+): typeof \1;$/gm));
  const missing = [...asked].filter((name = '') => {
    // A name without a source file of its own is passed over. One that has a file must both be
    // found and declare itself.
    return written.includes(name) && !(findClass(name) && declared.has(name));
  });
  expect(missing).toEqual([]);
  // Guards against a pattern that no longer matches, which would leave nothing to check.
  expect(asked.size).toBeGreaterThan(9);
});
