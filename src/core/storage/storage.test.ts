/*
 * Checks both stores of texts on the device, `SaveDataManager` and `LocalStorageUtils`, against
 * the host's in-memory store. Values go in through `set` or `setItem`, and many tests then read
 * the raw key from `host().store`, so the way a key is built is fixed here as well as the value.
 * With no role set the prefix is empty, which is why `key` is found under `_key`.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { host, useHost } from '@/layer/host/currentHost';
import { memoryHost } from '@/layer/host/memoryHost';
import { dropRun } from '@/layer/run';
import { LoginParams } from '../start/LoginParams';
import { LocalStorageUtils } from './LocalStorageUtils';
import { SaveDataManager } from './SaveDataManager';

let saved: SaveDataManager;

beforeEach(() => {
  dropRun();
  saved = new SaveDataManager();
  vi.restoreAllMocks();
  // A new spy for each test counts from zero, which the exact number of warnings for a missing key
  // relies on.
  vi.spyOn(console, 'warn').mockImplementation(() => {});
});

test('each role has its own values, which outlive the run on the same device', () => {
  const device = memoryHost();
  useHost(device);
  saved.set('sound', 'before any role');
  saved.setUser(42);
  saved.set('sound', 'loud');
  expect([host().store.getItem('_sound'), host().store.getItem('42_sound')]).toEqual([
    'before any role',
    'loud',
  ]);
  // Stands for a new launch: the same device is handed over again, but the new manager knows no
  // role until `setUser`.
  dropRun();
  useHost(device);
  saved = new SaveDataManager();
  saved.setUser(42);
  expect(saved.get('sound')).toBe('loud');
  saved.setUser(43);
  expect(saved.get('sound')).toBe('');
});

/**
 * An object that holds itself makes `JSON.stringify` throw, which `set` must survive.
 */
const circle: { self?: object } = {};
circle.self = circle;

test.each([
  ['a number', 5, '5'],
  ['an object', { volume: 1 }, '{"volume":1}'],
  ['a list', [1, 2], '[1,2]'],
  ['nothing, which removes', undefined, null],
  ['a function, which is refused', () => 1, 'former'],
  ['what has no JSON, which is refused', circle, 'former'],
])('set stores %s', (_what, value, stored) => {
  // A former value tells refusal from removal: a refused value leaves it alone, nothing at all
  // deletes it.
  host().store.setItem('_key', 'former');
  saved.set('key', value);
  expect(host().store.getItem('_key')).toBe(stored);
});

// Just the exact text "0" gives 0. "0.0" also reads as 0, but falls through to the default 7.
test.each([
  ['0', 0],
  ['0.0', 7],
  ['12', 12],
  ['many', 7],
  [undefined, 7],
])('getNumber of a stored %s', (text, number) => {
  if (text !== undefined) saved.set('key', text);
  expect(saved.getNumber('key', 7)).toBe(number);
});

// A stored "0" is valid JSON, yet its value is falsy, so the default wins.
test.each([
  ['{"a":1}', { a: 1 }],
  ['0', 'default'],
  ['not JSON', 'default'],
  [undefined, 'default'],
])('getJson of a stored %s', (text, value) => {
  if (text !== undefined) saved.set('key', text);
  expect(saved.getJson<unknown>('key', 'default')).toEqual(value);
});

test('a missing key stores and gives nothing', () => {
  saved.set(undefined, 1);
  expect(saved.get(undefined)).toBeNull();
  // One warning comes from `set`, the other from `get`.
  expect(console.warn).toHaveBeenCalledTimes(2);
});

test('texts of the role and of the account are kept apart', () => {
  LoginParams.gInst().uid = 'account';
  const texts = LocalStorageUtils.gInst();
  texts.setRoleId(42);
  texts.setItem(LocalStorageUtils.skipNew, '1');
  texts.setItem(LocalStorageUtils.battle_speed, '2');
  expect([host().store.getItem('account#skipNew'), host().store.getItem('42#battle_speed')]).toEqual([
    '1',
    '2',
  ]);
  texts.removeItem(LocalStorageUtils.battle_speed);
  expect(texts.getItem(LocalStorageUtils.battle_speed)).toBeNull();
});
