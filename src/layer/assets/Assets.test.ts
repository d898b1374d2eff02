/*
 * Checks how bundles, assets and downloads answer, with files kept in memory. Each test begins by
 * dropping the run, so that nothing loaded or queued by an earlier one is left, and then provides
 * its files. Many answers come late on purpose: what is expected before pass shows what happens
 * within the call, and what is expected after it shows what arrives later.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { provideMemoryFiles } from '../../../test/memoryFiles';
import { pass } from '../../../test/pass';
import { dropRun } from '../run';
import type { Asset } from './Asset';
import { Assets, provideMade } from './Assets';
import type { Bundle } from './Bundle';
import type { DataAsset } from './DataAsset';
import { Downloads } from './Downloads';
import { provideFiles } from './files';

beforeEach(() => {
  dropRun();
  provideMemoryFiles({
    'config/json/b.json': { b: 1 },
    'config/json/a.json': { a: 1 },
    'config/other.json': [],
  });
});

async function bundle(name: string): Promise<Bundle> {
  Assets.gInst().loadBundle(name, () => {});
  await pass();
  return Assets.gInst().bundle(name) as Bundle;
}

test('what is loaded answers within the call, all else later, failures above all', async () => {
  const config = await bundle('config');
  const answers: string[] = [];
  const ask = (path: string) => config.load(path, (error) => answers.push(error ? `no ${path}` : path));
  ask('json/a');
  // A path is only a key in the bundle and is not resolved, so this one fails although json/b
  // exists.
  ask('json/a/../b');
  expect(answers).toEqual([]);
  await pass();
  // Sorted, so that the order of the two late answers doesn't matter.
  expect(answers.sort()).toEqual(['json/a', 'no json/a/../b']);
  ask('json/a');
  // No pass comes before this: the third answer was given within the call.
  expect(answers).toHaveLength(3);
});

test('a bundle that failed can be asked for again from its own answer', async () => {
  provideFiles({ names: [], json: () => Promise.reject(new Error('offline')) });
  const errors: (Error | null)[] = [];
  const ask = () =>
    Assets.gInst().loadBundle('config', (error) => {
      errors.push(error);
      // The files return during the second failure, before ask runs again, so the third attempt
      // succeeds. Its null error reads as undefined below.
      if (errors.length === 2) provideMemoryFiles({ 'config/a.json': 1 });
      if (error) ask();
    });
  ask();
  await pass();
  expect(errors.map((error) => error?.message)).toEqual(['offline', 'offline', undefined]);
});

test('a folder comes in the order of the list, with its progress', async () => {
  const config = await bundle('config');
  const progress = vi.fn();
  const done = vi.fn();
  config.loadDirectory('json', progress, done);
  await pass();
  const [error, assets] = done.mock.lastCall as [Error | null, Asset[]];
  // b stands before a because the files were provided in that order; sorting by name would turn
  // them round.
  expect([error, assets.map(({ id }) => id)]).toEqual([null, ['config/json/b', 'config/json/a']]);
  expect(progress.mock.calls.map(([finished, total]) => `${finished}/${total}`)).toEqual(['1/2', '2/2']);
});

test('the last reference given back frees an asset, which can be loaded again', async () => {
  const config = await bundle('config');
  config.load('other', () => {});
  await pass();
  const asset = Assets.gInst().byId('config/other') as Asset;
  asset.addRef();
  asset.addRef();
  // One of the two references is left, so the asset must still be loaded here; the next decRef
  // frees it.
  asset.decRef();
  expect(config.loaded('other')).toBe(asset);
  asset.decRef();
  expect([asset.valid, config.loaded('other')]).toEqual([false, null]);
  asset.load(() => {});
  await pass();
  expect(asset.valid).toBe(true);
});

test('a bundle can hold what the program makes, in several places and also after it was opened', async () => {
  provideMade('made', (path) => (path === 'tune' ? { notes: 'A4' } : undefined));
  const made = await bundle('made');
  // The bundle is open by now. It finds this maker all the same, because it asks for the current
  // list of makers at each search.
  provideMade('made', (path) => (path === 'map' ? { tiles: 9 } : undefined));
  const found: unknown[] = [];
  for (const path of ['tune', 'map']) made.load(path, (_, asset) => found.push((asset as DataAsset).data));
  await pass();
  expect(found).toEqual([{ notes: 'A4' }, { tiles: 9 }]);
  expect(made.find('noise')).toBeNull();
});

test('a download that outlives its run answers nobody in the next one', async () => {
  const done = vi.fn();
  let arrive = () => {};
  const download = () =>
    new Promise<void>((end) => {
      arrive = end;
    });
  Downloads.gInst().add(download, done);
  dropRun();
  // arrive was set when the download began inside add. Calling it after dropRun lets the download
  // end when its run is already gone.
  arrive();
  await pass();
  expect(done).not.toHaveBeenCalled();
});

test('two downloads begin in a frame, and eight run at once', async () => {
  const ends: (() => void)[] = [];
  for (let count = 0; count < 12; count++) {
    Downloads.gInst().add(
      () => new Promise<void>((end) => ends.push(end)),
      () => {},
    );
  }
  // Two begin within the calls to add and two more after a frame of 17 ms. In 500 ms all twelve
  // could have begun, so the 8 below is the limit on those running, and one that ends lets the
  // ninth in.
  expect(ends).toHaveLength(2);
  await pass(17);
  expect(ends).toHaveLength(4);
  await pass(500);
  expect(ends).toHaveLength(8);
  ends[0]?.();
  await pass(50);
  expect(ends).toHaveLength(9);
});

test('what can wait waits until the last download is over, with those that its answer asks for', async () => {
  const heard: string[] = [];
  const load = (name: string, done: () => void) => Downloads.gInst().add(async () => name, done);
  // The second download is only asked for in the answer to the first, when the queue has just run
  // empty. idle must not resolve in that moment, which the order of the two words proves.
  load('first', () => load('second', () => heard.push('second')));
  void Downloads.gInst()
    .idle()
    .then(() => heard.push('idle'));
  await pass(100);
  expect(heard).toEqual(['second', 'idle']);
});
