/*
 * Runs `ResManager` on files, pictures and packages provided in memory, and `PoolManager` on bare
 * objects. `beforeEach` rebuilds that ground for each test. Loads are started first and `pass` is
 * awaited before their results are checked; where a result is expected without that wait, the test
 * proves that it came within the call.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { layout } from '@/layer/layout/layout';
import { providePackages, UIPackages } from '@/layer/layout/UIPackages';
import { dropRun } from '@/layer/run';
import { UIObject } from '@/layer/tree/UIObject';
import { provideMemoryFiles } from '../../../test/memoryFiles';
import { pass } from '../../../test/pass';
import { PoolManager } from './PoolManager';
import { ResManager } from './ResManager';

/**
 * A frame of 100 by 100 at scale 2 fits the size of 50 by 50, and 50 is the width that the first
 * test expects.
 */
const INDEX = {
  atlases: [{ file: 'icons.webp', scale: 2 }],
  pictures: { icon: { 'item/1': { atlas: 0, size: [50, 50], frame: [0, 0, 100, 100] } } },
} as const;

let res: ResManager;

beforeEach(() => {
  dropRun();
  provideMemoryFiles({ 'config/json/config0.json': { table: 1 } }, INDEX);
  providePackages({ Bag: async () => ({ View: layout({ size: [1, 1], children: {} }) }) });
  // The preloaded paths and package counts live in the instance, so a new one starts with neither.
  res = new ResManager();
});

test('a picture is asked for below its path, and a second time it comes within the call', async () => {
  const done = vi.fn();
  res.loadAsset('icon', 'item/1', 'spriteFrame', null, done);
  expect(done).not.toHaveBeenCalled();
  await pass();
  // Nothing is awaited between this call and the expectation, so its callback must already have
  // run.
  res.loadSpriteFrame('icon', 'item/1', done);
  expect(done.mock.calls).toMatchObject([
    [null, { id: 'icon/item/1/spriteFrame', width: 50 }],
    [null, { id: 'icon/item/1/spriteFrame' }],
  ]);
});

test('a failed load is logged, a failed preload is not', async () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const done = vi.fn();
  res.loadAsset('config', 'nothing', 'data', null, done);
  res.preLoadAsset('config', 'nothing', 'data', null, done);
  res.preLoadAsset('config', 'json/config0', 'data', null, done);
  await pass();
  // The slice keeps bundle and path and leaves out the message and the error. The single entry
  // comes from `loadAsset`; the same failure in `preLoadAsset` adds none.
  expect(log.mock.calls.map((call) => call.slice(1, 3))).toEqual([['bundleName:config', 'path:nothing']]);
  // Sorted, so that the order of arrival doesn't matter.
  expect(done.mock.calls.map(([error]) => Boolean(error)).sort()).toEqual([false, true, true]);
  expect([res.isPreLoadPath('config', 'json/config0'), res.isPreLoadPath('config', 'nothing')]).toEqual([
    true,
    false,
  ]);
  log.mockRestore();
});

test('packages are counted by the screens that asked for them', async () => {
  const done = vi.fn();
  const progress = vi.fn();
  res.loadFguiByPathArr('fgui', [], null, done);
  expect(done).toHaveBeenLastCalledWith([]);
  res.loadFguiByPathArr('fgui', ['Bag', 'config#json/config0'], progress, done);
  await pass();
  expect(done.mock.lastCall?.[0]).toHaveLength(2);
  expect(done.mock.lastCall?.[0]).toContainEqual(expect.objectContaining({ path: 'config#json/config0' }));
  // Two entries report 1 each as they arrive: 1/2, then 2/2.
  expect(progress.mock.calls).toEqual([[0.5], [1]]);
  res.loadFguiByPathArr('fgui', ['Bag'], null, done);
  // The third call of `done` comes at once, and a package that is already there is still counted
  // again.
  expect([done.mock.calls.length, res.getPkgNum('Bag')]).toEqual([3, 2]);
  // One removal more than there were loads, to show that the count stops at 0.
  for (let closed = 0; closed < 3; closed++) res.removePkgNum('Bag');
  expect(res.getPkgNum('Bag')).toBe(0);
  // A count of 0 doesn't unload the package.
  expect(UIPackages.gInst().find('Bag')).not.toBeNull();
});

test('a pool gives back what was put in last', () => {
  const pool = PoolManager.gInst();
  const [first, second] = [new UIObject(), new UIObject()];
  pool.addGObject('SpineEffComp', first);
  pool.addGObject('SpineEffComp', second);
  const taken = ['SpineEffComp', 'SpineEffComp', 'SpineEffComp', 'other'].map((name) =>
    pool.getGObjectInPool(name),
  );
  expect(taken).toEqual([second, first, undefined, undefined]);
});
