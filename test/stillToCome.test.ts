import '@/foundation';
import '@/features';
import { expect, test } from 'vitest';
import { CONTROLLER_ORDER } from '@/core/ctrl/controllerOrder';
import { findClass } from '@/layer/classes';
import { BINDER_ORDER } from '@/ui/framework/binding/binderOrder';

const sources = import.meta.glob<string>('/src/**/*.ts', { query: '?raw', import: 'default', eager: true });
const written = Object.keys(sources).map((path) => path.replace(/^.*\/|\.ts$/g, ''));
const controllers = CONTROLLER_ORDER.filter((name) => written.includes(name));
const binders = BINDER_ORDER.filter((name) => written.includes(name));
const toCome = [CONTROLLER_ORDER.length - controllers.length, BINDER_ORDER.length - binders.length];

test(`${toCome[0]} controllers and ${toCome[1]} binders are still to come, and no written one is forgotten`, () => {
  expect(controllers.filter((name) => !findClass(name))).toEqual([]);
  expect(written.filter((name) => /.Binder$/.test(name) && !BINDER_ORDER.includes(name))).toEqual([]);
});

test('every written class that others ask for by its name can be found', () => {
  const calls = Object.values(sources).flatMap((source) => [
    ...source.matchAll(/\bfind(?:Class|Instance)\b[^;]*?\('(\w+)'\)/g),
  ]);
  const asked = new Set(calls.map(([, name = '']) => name));
  expect([...asked].filter((name) => written.includes(name) && !findClass(name))).toEqual([]);
  expect(asked.size).toBeGreaterThan(9);
});
