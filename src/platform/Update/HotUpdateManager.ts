import { Platform } from '@/core/start/Platform';
import { registered } from '@/layer/classes';
import { host } from '@/layer/host/currentHost';
import { perRun } from '@/layer/run';
import type { AppFiles } from './AppFiles';
import { type FoundUpdate, HotUpdate, type UpdateOptions } from './HotUpdate';
import { HotUpdateCode } from './HotUpdateCode';
import { NoUpdate } from './NoUpdate';
import { staysInside } from './safety';

declare module '@/layer/classes' {
  interface Classes {
    HotUpdateManager: typeof HotUpdateManager;
  }
}

/** Replaces scripts and assets of phone apps without a new installation: one check or update at a time. */
@registered
export class HotUpdateManager {
  /** The path of the manifest that came with the installation. */
  manifestUrl = '';
  /** As it was announced. */
  version = '1.0.0';
  writablePath = '';
  #isInitialised = false;
  #isUpdating = false;
  #run: HotUpdate | null = null;

  static getInstance(): HotUpdateManager {
    return perRun(HotUpdateManager);
  }

  /** The version names a folder: one that would lead elsewhere is not taken. */
  init(manifestUrl: string, version: string): void {
    if (this.#isInitialised) {
      console.log('hotupdate:热更新管理器不需要重复初始化');
      return;
    }
    if (!Platform.gInst().isNativeMobile || !staysInside(version)) return;
    const { writablePath } = host().globals.appFiles as AppFiles;
    const root = writablePath.endsWith('/') ? writablePath : `${writablePath}/`;
    Object.assign(this, { manifestUrl, version, writablePath: `${root}hot-update/${version}/` });
    this.#isInitialised = true;
  }

  /** Of what the player has; "0" when there is no telling. */
  get resVersion(): string {
    return this.#isInitialised ? (this.#run ?? this.#newRun()).resVersion : '0';
  }

  /** Fails with `NoUpdate` unless there is a new version. */
  async checkUpdate(): Promise<FoundUpdate> {
    const obstacle = this.#obstacle('正在更新或者正在检查更新中');
    if (obstacle) throw obstacle;
    this.#isUpdating = true;
    try {
      this.#run = this.#newRun();
      return await this.#run.checkUpdate();
    } finally {
      this.#isUpdating = false;
    }
  }

  startUpdate(options: UpdateOptions): void {
    const obstacle = this.#obstacle('正在更新或者正在检查更新');
    if (obstacle) {
      options.complete(obstacle.code, obstacle.message);
      return;
    }
    this.#isUpdating = true;
    if (!options.skipCheck || !this.#run) this.#run = this.#newRun();
    const complete = (code: HotUpdateCode, message: string) => {
      this.#isUpdating = false;
      options.complete(code, message);
    };
    void this.#run.startUpdate({ ...options, complete });
  }

  retryUpdate(): void {
    if (!this.#run) throw new Error('hotupdate:使用前 必须使用过startUpdate方法');
    this.#isUpdating = true;
    this.#run.retryUpdate();
  }

  #newRun(): HotUpdate {
    return new HotUpdate(this.manifestUrl, this.writablePath, this.version);
  }

  #obstacle(whenBusy: string): NoUpdate | null {
    if (!Platform.gInst().isNativeMobile)
      return new NoUpdate(HotUpdateCode.PlatformNotSupported, '当前平台不需要热更新');
    if (!this.#isInitialised)
      return new NoUpdate(HotUpdateCode.NotInitialized, '未初始化, 需要先调用init方法');
    return this.#isUpdating ? new NoUpdate(HotUpdateCode.Updating, whenBusy) : null;
  }
}
