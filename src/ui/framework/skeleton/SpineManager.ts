/*
 * Hands out skeleton data by path and plays animations on the skeletons that show it. A request
 * for data is answered from the cache or goes to the resource manager, whose asset is cached
 * before the caller hears of it. Use is counted by path, apart from the cache, through
 * `changeRef`; `clearSpine` compares these counts and times with `destroyTime`, and nothing in the
 * class calls it. The animation methods keep no state here and act on the skeleton they are given.
 */
import type { Report } from '@/core/res/loadMany';
import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { provideMade } from '@/layer/assets/Assets';
import type { DataAsset } from '@/layer/assets/DataAsset';
import type { Skeleton } from '@/layer/skeleton/Skeleton';
import type { SkeletonData } from '@/layer/skeleton/SkeletonData';
import { Clock } from '@/layer/time/Clock';
import { figureAt } from '@/ui/figures/figureTables';
import { spine_call_back_enum } from './spine_call_back_enum';

// Imported for their side effects: with `eager`, Vite makes these static imports, which are
// evaluated before the call below.
import.meta.glob('/src/{core,ui,login,platform}/**/*.figures.ts', { eager: true });
provideMade(ModuleDef.SPINE, figureAt);

export interface AnimationOptions {
  readonly skinName?: string;
  readonly trackIndex: number;
  readonly animationName: string;
  readonly isLoop: boolean;
  readonly callBackData?: { readonly type: spine_call_back_enum; readonly callBack: () => void };
}

interface Use {
  /** May fall below 0. */
  ref: number;
  /** When it last fell to 0 or below; 0 while it is used. */
  time: number;
}

type Created = (data: SkeletonData | null, path: string) => void;

/** Loads each skeleton once for all that show it, and releases it when nobody has for long. */
export class SpineManager {
  #spineCache = new Map<string, SkeletonData>();
  #preloadMap = new Set<string>();
  #spineTime = new Map<string, Use>();

  /** What is cached is given within the call. */
  create(path: string, done: Created, progress: Report = null): void {
    const known = this.#spineCache.get(path);
    if (known) {
      done(known, path);
      return;
    }
    MainManager.gInst().resManager.loadAsset(ModuleDef.SPINE, path, 'data', progress, (error, asset) =>
      this.loadComp(path, done, error, asset),
    );
  }

  /**
   * Requests made before the first answer each get here. The hold is taken only at a `refCount` of
   * 0, so a second answer with the same held asset adds none. Without an asset nothing is cached,
   * and the next `create` loads again.
   */
  loadComp(path: string, done: Created, error: Error | null, asset: DataAsset | null): void {
    if (error || !asset) console.error(`加载spine资源失败:${path}`);
    // Held as long as it is cached.
    else if (asset.refCount === 0) asset.addRef();
    done(asset && this.#cache(path, asset), path);
  }

  /** Loads what is not cached yet, all at once. */
  createSpine(paths: readonly string[], done: () => void, progress: Report = null): void {
    const missing = paths.filter((path) => !this.#spineCache.has(path));
    if (!missing.length) {
      done();
      return;
    }
    const { resManager } = MainManager.gInst();
    resManager.loadAssetByPathArr(ModuleDef.SPINE, missing, 'data', progress, (assets) => {
      for (const asset of assets) this.#cache(asset.path, asset as DataAsset);
      done();
    });
  }

  /** Answers in any case; only success is remembered. */
  preloadSpine(path: string, progress: Report, done: () => void): void {
    if (this.isPreLoadSpine(path)) {
      done();
      return;
    }
    // The data doesn't enter the cache here, so a later `create` still asks the resource manager.
    MainManager.gInst().resManager.preLoadAsset(ModuleDef.SPINE, path, 'data', progress, (error) => {
      if (!error) this.#preloadMap.add(path);
      done();
    });
  }

  getSkeletonData(path: string): SkeletonData | undefined {
    return this.#spineCache.get(path);
  }

  isPreLoadSpine(path: string): boolean {
    return this.#preloadMap.has(path) || this.#spineCache.has(path);
  }

  /** Plays nothing but this. */
  playAnimation(skeleton: Skeleton, options: AnimationOptions): void {
    const { skinName, trackIndex, animationName, isLoop, callBackData } = options;
    skeleton.clearTracks();
    if (skinName) skeleton.skin = skinName;
    skeleton.play(animationName, isLoop, trackIndex);
    if (callBackData) {
      // A numeric enum maps back to its names: type 3 gives 'complete', the key of the listener.
      // An earlier listener of that kind is replaced.
      const kind = spine_call_back_enum[callBackData.type] as keyof typeof spine_call_back_enum;
      skeleton.listeners[kind] = () => callBackData.callBack();
    }
  }

  /** Plays it beside whatever plays. */
  addAnimation(skeleton: Skeleton, animationName: string, isLoop = true): void {
    skeleton.play(animationName, isLoop, skeleton.trackCount);
  }

  clearAnimation(skeleton: Skeleton, animationName: string): void {
    const tracks = Array.from({ length: skeleton.trackCount }, (_, track) => skeleton.playing(track));
    skeleton.clearTrack(tracks.indexOf(animationName));
  }

  clearAnimations(skeleton: Skeleton): void {
    skeleton.clearTracks();
  }

  /** Counts who shows it. */
  changeRef(path: string, change = 1): void {
    // From 1, a change of -1 gives 0 and notes the present time. Another gives -1 and notes it
    // again, after which it takes two uses to count as shown.
    const ref = (this.#spineTime.get(path)?.ref ?? 0) + change;
    this.#spineTime.set(path, { ref, time: ref > 0 ? 0 : Clock.gInst().now });
  }

  /** Releases what nobody has shown for long. */
  clearSpine(): void {
    const before = Clock.gInst().now - MainManager.gInst().destroyTime;
    for (const [path, { ref, time }] of this.#spineTime) {
      // Time 0 means in use or already released. With a `destroyTime` of 1000, a count that fell
      // at 5000 is kept at 6000 and released from 6001 on.
      if (ref > 0 || time === 0 || time >= before) continue;
      // Keeps the next run from releasing the path again, and lifts a negative count back to 0.
      // Setting a key that is already there doesn't disturb the walk over the map.
      this.#spineTime.set(path, { ref: 0, time: 0 });
      if (this.#spineCache.has(path)) console.log('spineCache clear:', path);
      else console.error('spineCache error:', path);
      this.#spineCache.delete(path);
      this.#preloadMap.delete(path);
      this.release(path);
    }
  }

  release(path: string): void {
    MainManager.gInst().resManager.release(path, ModuleDef.SPINE);
  }

  #cache(path: string, asset: DataAsset): SkeletonData {
    const data = asset.data as SkeletonData;
    this.#spineCache.set(path, data);
    return data;
  }
}
