/*
 * Drives the update code through its manager, with an in-memory host, mocked downloads and a clock
 * that the tests advance. `stored` holds the files on the phone, `answers` the content server's
 * reply, and `tell` plays the events that the asset manager would send. `openUpdates` keeps the
 * acceptance check in `accepts`, so that a test can call it directly. The set-up before each test
 * drops the previous run and initialises a new manager, because a second `init` on the same one is
 * ignored.
 */
import { createHash } from 'node:crypto';
import { beforeEach, expect, test, vi } from 'vitest';
import { LoginParams } from '@/core/start/LoginParams';
import { Platform } from '@/core/start/Platform';
import { useHost } from '@/layer/host/currentHost';
import { memoryHost } from '@/layer/host/memoryHost';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import type { AppFiles, AssetEvent, AssetManager, UpdateFile } from './AppFiles';
import { HotUpdateCode } from './HotUpdateCode';
import { HotUpdateManager } from './HotUpdateManager';

const CONTENT = 'https://content.test';
const INSTALLED = 'assets/project.manifest';
/**
 * `init` adds the slash that `data` lacks, then `hot-update/` and the announced version 1.0.
 */
const FOLDER = 'data/hot-update/1.0/';
/**
 * Newer than the installed 1.0.9 only if the parts are compared as numbers; as text, 1.0.10 would
 * sort first.
 */
const REMOTE = {
  version: '1.0.10',
  remoteManifestUrl: `${CONTENT}/project.manifest`,
  remoteVersionUrl: `${CONTENT}/version.manifest?timeStamp=1`,
  packageUrl: `${CONTENT}/files/`,
};

let stored: Map<string, string>;
let answers: { status: number; text: string };
let accepts: (file: UpdateFile, content: Uint8Array) => boolean;
const assets = { loadManifest: vi.fn(), checkUpdate: vi.fn(), update: vi.fn(), retry: vi.fn() };
const manager: AssetManager = { onEvent: null, ...assets };
const files: AppFiles = {
  writablePath: 'data',
  searchPaths: [],
  read: (path) => stored.get(path) ?? null,
  openUpdates: (_folder, check) => {
    accepts = check;
    return manager;
  },
};
/**
 * Reads `answers` at the time of the request, so a test may still change the status or the text
 * after the host is built.
 */
const request = vi.fn(async () => ({ statusText: '', ...answers }));
const reload = vi.fn();
const host = memoryHost({
  request,
  reload,
  globals: { appFiles: files },
  params: { contentServer: CONTENT },
});

/**
 * Does nothing while `onEvent` is null, as it is once an update has been installed.
 */
const tell = (event: AssetEvent) => manager.onEvent?.(event);
const updates = () => HotUpdateManager.getInstance();

beforeEach(() => {
  vi.clearAllMocks();
  dropRun();
  useHost(host);
  stored = new Map([[INSTALLED, '{"version":"1.0.9"}']]);
  answers = { status: 200, text: JSON.stringify(REMOTE) };
  files.searchPaths = ['assets/'];
  // Set anew for each test, since clearing the mocks keeps an implementation that an earlier test
  // gave. The event comes within the call itself, so the code under test has to listen before it
  // calls.
  assets.checkUpdate.mockImplementation(() => tell({ kind: 'found', bytes: 2048 }));
  // Has to precede `init`, which does nothing outside a phone app.
  Platform.gInst().isNativeMobile = true;
  Object.assign(LoginParams.gInst(), { versionNum: '1.0', codeVersion: '10' });
  updates().init(INSTALLED, '1.0');
});

test('a new version is found, installed before the old one, and started', async () => {
  // The 2048 bytes of the event are reported as 2 kilobytes.
  expect(await updates().checkUpdate()).toEqual({ code: 0, message: '发现新版本', size: 2 });
  const [{ address }] = request.mock.lastCall as unknown as [{ address: string }];
  expect(address).toBe(`${CONTENT}/android/kova/release/hotupdate/v1.0/10/version.manifest`);
  const [manifest, root] = assets.loadManifest.mock.lastCall ?? [];
  const { now } = Clock.gInst();
  expect(root).toBe('assets/');
  // The version stays that of the phone while the addresses are the server's. The old
  // `timeStamp=1` is replaced, not joined by a second one.
  expect(JSON.parse(manifest)).toEqual({
    version: '1.0.9',
    remoteManifestUrl: `${CONTENT}/project.manifest?timeStamp=${now}`,
    remoteVersionUrl: `${CONTENT}/version.manifest?timeStamp=${now}`,
    packageUrl: REMOTE.packageUrl,
  });

  const [progress, complete] = [vi.fn(), vi.fn()];
  // `skipCheck` keeps the run that the check has made, and with it the manifest already loaded.
  updates().startUpdate({ skipCheck: true, progress, complete });
  tell({ kind: 'progress', done: 1024, total: 2048 });
  expect(progress.mock.calls).toEqual([[1, 2]]);
  // From here on the update's folder has a manifest, which is read before the installed one; so
  // the stored version becomes 1.0.10.
  stored.set(`${FOLDER}project.manifest`, JSON.stringify(REMOTE));
  tell({ kind: 'finished', searchPaths: ['src', '../../other'] });
  // `../../other` would lead out of the folder and is dropped, while `src` is appended to it.
  expect(files.searchPaths).toEqual([FOLDER, `${FOLDER}src`, 'assets/']);
  expect(host.store.getItem('hotupdateVersion')).toBe('1.0.10');
  expect(host.store.getItem('hotupdate::version')).toBe('1.0');
  // The restart is due after 500 ms: nothing at 499, the reload one later.
  await Clock.gInst().advance(499);
  expect(reload).not.toHaveBeenCalled();
  await Clock.gInst().advance(1);
  expect(reload).toHaveBeenCalledOnce();
  expect(complete).not.toHaveBeenCalled();
});

/**
 * Begins with the same text as the content server's address, yet is another host, so comparing
 * prefixes would not tell them apart.
 */
const elsewhere = JSON.stringify({ ...REMOTE, packageUrl: 'https://content.test.evil/files/' });

// Each row spoils one thing, in the order in which the check would come upon it.
test.each<[string, HotUpdateCode, () => void]>([
  [
    'another platform',
    HotUpdateCode.PlatformNotSupported,
    () => {
      Platform.gInst().isNativeMobile = false;
    },
  ],
  ['no installed manifest', HotUpdateCode.LoadManifestFailed, () => stored.clear()],
  [
    'no remote version',
    HotUpdateCode.LoadVersionFailed,
    () => {
      answers.status = 404;
    },
  ],
  [
    'a remote version that is no JSON',
    HotUpdateCode.ParseVersionFailed,
    () => {
      answers.text = '<html>';
    },
  ],
  [
    'files from elsewhere',
    HotUpdateCode.ParseVersionFailed,
    () => {
      answers.text = elsewhere;
    },
  ],
  ['the latest version', HotUpdateCode.LatestVersion, () => stored.set(INSTALLED, '{"version":"1.0.10"}')],
  [
    'a broken manifest',
    HotUpdateCode.ParseManifestFailed,
    () => assets.checkUpdate.mockImplementation(() => tell({ kind: 'manifestBroken' })),
  ],
])('%s: no update', async (_, code, arrange) => {
  vi.spyOn(console, 'warn').mockReturnValue();
  arrange();
  await expect(updates().checkUpdate()).rejects.toMatchObject({ code });
  // A broken manifest is noticed by the asset manager itself; the other causes end the check
  // before it is asked.
  if (code !== HotUpdateCode.ParseManifestFailed) expect(assets.checkUpdate).not.toHaveBeenCalled();
});

test('a version that leads out of the folder is not taken', async () => {
  // The set-up has already initialised a manager, which would ignore the second `init` and keep
  // version 1.0.
  dropRun();
  useHost(host);
  Platform.gInst().isNativeMobile = true;
  updates().init(INSTALLED, '../..');
  await expect(updates().checkUpdate()).rejects.toMatchObject({ code: HotUpdateCode.NotInitialized });
});

test('without an app around the game there is no version', () => {
  dropRun();
  useHost(memoryHost());
  expect(updates().resVersion).toBe('0');
});

test('one check or update runs at a time, and what failed is downloaded again', async () => {
  expect(() => updates().retryUpdate()).toThrow('使用前 必须使用过startUpdate方法');
  // Not awaited yet: the manager marks itself busy before its first wait, so the next call is
  // refused at once.
  const check = updates().checkUpdate();
  await expect(updates().checkUpdate()).rejects.toMatchObject({ code: HotUpdateCode.Updating });
  await check;
  const options = { skipCheck: true, progress: vi.fn(), complete: vi.fn() };
  updates().startUpdate(options);
  // The second start is refused through its own `complete`, and the first goes on undisturbed.
  updates().startUpdate(options);
  expect(options.complete.mock.calls).toEqual([[HotUpdateCode.Updating, '正在更新或者正在检查更新']]);
  tell({ kind: 'failed', message: 'one file' });
  expect(options.complete).toHaveBeenLastCalledWith(HotUpdateCode.UpdateFailed, 'one file');
  // The listener of the start is still in place, so the outcome of the retry reaches the same
  // `complete`.
  updates().retryUpdate();
  expect(assets.retry).toHaveBeenCalledOnce();
  tell({ kind: 'packed', message: 'broken' });
  expect(options.complete).toHaveBeenLastCalledWith(HotUpdateCode.DecompressError, 'broken');
});

const content = new TextEncoder().encode('code');
/**
 * Passes every check, so each row below is refused for the one property that it changes.
 */
const sound: UpdateFile = {
  name: 'src/main.js',
  address: `${CONTENT}/files/src/main.js`,
  size: content.length,
  md5: createHash('md5').update(content).digest('hex'),
};

test.each<[string, Partial<UpdateFile>, boolean]>([
  ['a sound file', {}, true],
  ['another digest', { md5: '0' }, false],
  ['another size', { size: 5 }, false],
  ['another server', { address: 'https://other.test/src/main.js' }, false],
  ['a way out of the folder', { name: 'src/../../main.js' }, false],
  ['the same for Windows', { name: '..\\main.js' }, false],
  ['a path from the root', { name: '/main.js' }, false],
])('%s is accepted: %s', async (_, part, isAccepted) => {
  // Creates a run, whose constructor hands over the check that `accepts` then holds.
  await updates().checkUpdate();
  expect(accepts({ ...sound, ...part }, content)).toBe(isAccepted);
});
