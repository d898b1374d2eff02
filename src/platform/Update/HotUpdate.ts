/*
 * Takes an update from the check to the restart. The check compares the phone's manifest with the
 * server's, gives the asset manager a manifest with the server's addresses and waits for its
 * verdict; the update then downloads, puts its folder first in the search paths and restarts the
 * game. Both phases listen through the single `onEvent` of the asset manager, so they have to
 * follow each other. An update needs the manifest that a check on the same object has loaded.
 */
import { MathUtils } from '@/core/utils/MathUtils';
import { Utils } from '@/core/utils/Utils';
import { host } from '@/layer/host/currentHost';
import { Clock } from '@/layer/time/Clock';
import { restart } from '../restart';
import type { AppFiles, AssetEvent, AssetManager } from './AppFiles';
import { HotUpdateCode } from './HotUpdateCode';
import { localManifest, type Manifest, remoteVersion } from './manifests';
import { NoUpdate } from './NoUpdate';
import { isSound, staysInside } from './safety';

export interface UpdateOptions {
  /** The check has just been made. */
  readonly skipCheck: boolean;
  progress(doneKB: number, totalKB: number): void;
  /** Only after a failure: an update that succeeds restarts the game. */
  complete(code: HotUpdateCode, message: string): void;
}

export interface FoundUpdate {
  readonly code: HotUpdateCode.Succeed;
  readonly message: string;
  /** To download, in kilobytes. */
  readonly size: number;
}

const KB = 1024;
const RESTART_MS = 500;

/**
 * The events that end a check without an update. The kinds not listed don't reject it.
 */
const CHECK_FAILURES: Readonly<Partial<Record<AssetEvent['kind'], readonly [HotUpdateCode, string]>>> = {
  manifestMissing: [HotUpdateCode.LoadManifestFailed, '检查更新时下载manifest文件失败'],
  manifestBroken: [HotUpdateCode.ParseManifestFailed, '检查更新时解析manifest文件失败'],
  upToDate: [HotUpdateCode.LatestVersion, '已是最新版本'],
};

const UPDATE_FAILURES = {
  failed: HotUpdateCode.UpdateFailed,
  error: HotUpdateCode.UpdateError,
  packed: HotUpdateCode.DecompressError,
};

/** Looks for a new version and installs it. */
export class HotUpdate {
  readonly #files = host().globals.appFiles as AppFiles;
  readonly #assets: AssetManager;

  constructor(
    /** The path of the manifest that came with the installation. */
    private readonly manifestUrl: string,
    private readonly folder: string,
    /** As it was announced. */
    private readonly version: string,
  ) {
    // `isSound` is asked about each downloaded file before it goes into the folder.
    this.#assets = this.#files.openUpdates(folder, isSound);
  }

  /**
   * Read from the manifest at each call, so it changes as soon as the update's folder has a new
   * one.
   */
  get resVersion(): string {
    return this.#manifest?.version ?? '0';
  }

  get versionUrl(): string {
    return this.#manifest?.remoteVersionUrl ?? '';
  }

  get #manifest(): Manifest | undefined {
    return localManifest(this.#files, this.folder, this.manifestUrl);
  }

  /** Fails with `NoUpdate`. */
  async checkUpdate(): Promise<FoundUpdate> {
    const local = this.#manifest;
    if (!local) throw new NoUpdate(HotUpdateCode.LoadManifestFailed, '读取本地project.manifest文件失败');
    const remote = await remoteVersion();
    // An equal version stops here, and so does an older one on the server: with 1.0.9 on the
    // phone, 1.0.10 goes on and 1.0.9 does not.
    if (MathUtils.compareVersion(local.version, remote.version) >= 0)
      throw new NoUpdate(HotUpdateCode.LatestVersion, '已是最新版本');
    // The time makes the address differ from that of earlier checks, so a cached copy isn't taken
    // for the current file.
    const fresh = (address: string) => Utils.addUrlParam(address, 'timeStamp', Clock.gInst().now);
    // Starts from the local manifest, so its version and the fields that `Manifest` doesn't name
    // are kept for the comparison.
    const manifest: Manifest = {
      ...local,
      remoteManifestUrl: fresh(remote.remoteManifestUrl),
      remoteVersionUrl: fresh(remote.remoteVersionUrl),
      packageUrl: remote.packageUrl,
    };
    this.#assets.loadManifest(JSON.stringify(manifest), folderOf(this.manifestUrl));
    return this.#findFiles();
  }

  #findFiles(): Promise<FoundUpdate> {
    return new Promise((resolve, reject) => {
      // Has to be set before `checkUpdate` is called, as the answer may come within that call.
      this.#assets.onEvent = (event) => {
        const failure = CHECK_FAILURES[event.kind];
        if (failure) reject(new NoUpdate(...failure));
        if (event.kind === 'found')
          resolve({ code: HotUpdateCode.Succeed, message: '发现新版本', size: event.bytes / KB });
      };
      this.#assets.checkUpdate();
    });
  }

  /**
   * Resolves once the download has been started, not when it is done. A failed check doesn't
   * reject either: it goes to `complete`, and nothing is downloaded.
   */
  async startUpdate(options: UpdateOptions): Promise<void> {
    try {
      if (!options.skipCheck) await this.checkUpdate();
    } catch (reason) {
      const { code, message } = reason as NoUpdate;
      options.complete(code, message);
      return;
    }
    this.#assets.onEvent = (event) => this.#follow(event, options);
    this.#assets.update();
  }

  /** Downloads again what has failed; the options of the start still hold. */
  retryUpdate(): void {
    this.#assets.retry();
  }

  #follow(event: AssetEvent, { progress, complete }: UpdateOptions): void {
    if (event.kind === 'progress') progress(event.done / KB, event.total / KB);
    else if (event.kind === 'finished') this.#install(event.searchPaths);
    else if ('message' in event) complete(UPDATE_FAILURES[event.kind], event.message);
  }

  /** What the app finds in the update's folder goes before what came with the installation. */
  #install(searchPaths: readonly string[]): void {
    this.#assets.onEvent = null;
    // The paths come from the downloaded manifest, so those that lead out of the folder are left
    // out: `src` is kept, `../../other` is not.
    const added = searchPaths.filter(staysInside).map((path) => this.folder + path);
    this.#files.searchPaths = [this.folder, ...added, ...this.#files.searchPaths];
    const { store } = host();
    store.setItem('hotupdate::version', this.version);
    // Already the new version, 1.0.10 for instance, if the update has put its manifest into the
    // folder; the line above stores the announced one, such as 1.0.
    store.setItem('hotupdateVersion', this.resVersion);
    store.setItem('hotupdate::searchpaths', JSON.stringify(this.#files.searchPaths));
    Clock.gInst().after(RESTART_MS, restart);
  }
}

/**
 * Keeps the separator at the end: `assets/project.manifest` gives `assets/`. Without a separator
 * `end` is -1 and the result is empty.
 */
function folderOf(path: string): string {
  const end = path.includes('/') ? path.lastIndexOf('/') : path.lastIndexOf('\\');
  return path.slice(0, end + 1);
}
