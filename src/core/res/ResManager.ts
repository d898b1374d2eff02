/*
 * Turns requests by bundle and path into loaded assets, pictures and packages, and hands them over
 * through callbacks. Single assets go through `#load`, which gets the bundle first and then the
 * asset in it; lists are spread over such single loads by `loadMany`, or run in sequence by
 * `loadAssetConfigArr`. A failed entry of a list is left out of the result instead of stopping the
 * rest. Two records are kept between calls: which paths were preloaded, and how many loads of each
 * package haven't been given back.
 */
import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { Asset } from '@/layer/assets/Asset';
import { Assets } from '@/layer/assets/Assets';
import type { Bundle, Progress } from '@/layer/assets/Bundle';
import type { Loaded } from '@/layer/assets/Loadable';
import { type UIPackage, UIPackages } from '@/layer/layout/UIPackages';
import type { Picture } from '@/layer/pictures/Picture';
import { Pictures } from '@/layer/pictures/Pictures';
import { Clock } from '@/layer/time/Clock';
import { type AssetType, type AssetTypes, assetPath } from './AssetType';
import { loadMany, type Report } from './loadMany';

const DEFAULT_BUNDLE = 'resources';

export interface AssetConfig {
  readonly bundle: string;
  readonly path: string;
  readonly type: AssetType | null;
  /** Filled when it is loaded. */
  asset?: Asset | null;
}

/** Loads assets and the packages of screens, and counts the screens that use each package. */
export class ResManager {
  /**
   * Keys are "bundle#path" with the type's suffix in the path. An entry says that a preload once
   * succeeded, not that the asset is still held: `release` leaves it here.
   */
  #preloaded = new Set<string>();
  #packageUsers = new Map<string, number>();

  /** An asset that is loaded already is given within the call. */
  loadAsset<T extends AssetType>(
    bundle: string,
    path: string,
    type: T | null,
    progress: Report,
    done: Loaded<AssetTypes[T]>,
  ): void {
    const fullPath = assetPath(path, type);
    this.#load(bundle, fullPath, progress, (error, asset) => {
      if (error) {
        const where = [`bundleName:${bundle}`, `path:${fullPath}`];
        console.error(`ResManager.loadAsset error:${error.message}`, ...where, error);
      }
      // The cast rests on `type` alone; nothing checks at run time what kind of asset came.
      done(error, asset as AssetTypes[T] | null);
    });
  }

  /** Like `loadAsset`, but a failure is the caller's matter, and success is remembered. */
  preLoadAsset<T extends AssetType>(
    bundle: string,
    path: string,
    type: T | null,
    progress: Report,
    done: Loaded<AssetTypes[T]>,
  ): void {
    const fullPath = assetPath(path, type);
    this.#load(bundle, fullPath, progress, (error, asset) => {
      if (!error) this.#preloaded.add(`${bundle}#${fullPath}`);
      done(error, asset as AssetTypes[T] | null);
    });
  }

  /**
   * Starts no load and doesn't consult `#preloaded`: it finds whatever the bundle holds, however
   * it was loaded, and gives null otherwise.
   */
  getPreLoadAsset<T extends AssetType>(bundle: string, path: string, type: T | null): AssetTypes[T] | null {
    const asset = Assets.gInst().bundle(bundle)?.loaded(assetPath(path, type));
    return (asset ?? null) as AssetTypes[T] | null;
  }

  /**
   * Takes the full path, unlike `getPreLoadAsset`: a picture preloaded as "item/1" is known here
   * as "item/1/spriteFrame".
   */
  isPreLoadPath(bundle: string, path: string): boolean {
    return this.#preloaded.has(`${bundle}#${path}`);
  }

  loadSpriteFrame(bundle: string, path: string, done: Loaded<Picture>): void {
    this.loadAsset(bundle, path, 'spriteFrame', null, done);
  }

  loadSpineData(bundle: string, path: string, done: Loaded<AssetTypes['data']>): void {
    this.loadAsset(bundle, path, 'data', null, done);
  }

  loadFgui(bundle: string, path: string, progress: Report, done: Loaded<Asset>): void {
    this.loadAsset(bundle, path, null, progress, done);
  }

  /** A picture over https, or over plain http from this machine. */
  loadRemoteRes(url: string, done: Loaded<Picture>): void {
    const picture = Pictures.gInst().remote(url);
    // The refusal goes through the clock, so the caller's code after this call runs before `done`
    // does.
    if (picture) picture.load(done);
    else Clock.gInst().after(0, () => done(new Error(`${url} is no safe address`), null));
  }

  /**
   * Loads packages by name, skeletons as "spine#path" and other assets as "bundle#path", all at once, and gives
   * what came. Each package is counted until `removePkgNum`.
   */
  loadFguiByPathArr(
    _bundle: string,
    entries: readonly string[],
    progress: Report,
    done: (loaded: (UIPackage | Asset)[]) => void,
  ): void {
    // A name that is listed twice is loaded and counted twice, and needs two removals.
    loadMany<string, UIPackage | Asset>(entries, (...entry) => this.#loadEntry(...entry), progress, done);
  }

  /** Gives the assets in the order of their arrival, each with its path. */
  loadAssetByPathArr(
    bundle: string,
    paths: readonly string[],
    type: AssetType | null,
    progress: Report,
    done: (loaded: Asset[]) => void,
  ): void {
    // The error can be dropped here because `loadAsset` has logged it. The asset is tagged with
    // the path as the caller wrote it, without the type's suffix.
    const load = (path: string, end: (asset: Asset | null) => void, progress: Report) =>
      this.loadAsset(bundle, path, type, progress, (_error, asset) => end(tagged(asset, path)));
    loadMany(paths, load, progress, done);
  }

  /** One after the other; the assets stay in their records too. */
  loadAssetConfigArr(
    configs: readonly AssetConfig[],
    addRef: boolean,
    progress: Report,
    done: (loaded: Asset[]) => void,
  ): void {
    // Each load starts in the callback of the one before. The index past the end finds no config
    // and finishes, so an empty list is done at once.
    const loadFrom = (index: number): void => {
      const config = configs[index];
      if (!config) {
        done(configs.flatMap(({ asset }) => asset ?? []));
        return;
      }
      this.loadAsset(config.bundle, config.path, config.type, null, (_error, asset) => {
        // `release` gives such a reference back.
        if (addRef) asset?.addRef();
        // A failed load writes null here, even over an asset from an earlier run.
        config.asset = asset;
        // Counts finished entries, failed ones too: the first of four gives 0.25.
        progress?.((index + 1) / configs.length);
        loadFrom(index + 1);
      });
    };
    loadFrom(0);
  }

  /** Gives what came of a folder, in the order of the bundle's list. */
  loadAssetByBundleDir(
    bundle: string,
    folder: string,
    _type: AssetType | null,
    progress: Progress | null,
    done: Loaded<Asset[]>,
  ): void {
    // Only logs; the outcome still reaches the caller through `done`.
    const failed = (step: string, error: Error) =>
      console.error(`ResManager.loadAssetByBundleDir ${step} error:${error.message}`, error);
    Assets.gInst().loadBundle(bundle, (error, found) => {
      if (error) failed('loadBundle', error);
      if (!found) {
        // Without a bundle the caller gets the error and an empty list, not null.
        done(error, []);
        return;
      }
      found.loadDirectory(folder, progress, (error, assets) => {
        if (error) failed('loadDir', error);
        done(error, assets);
      });
    });
  }

  /** Gives the bundles that loaded. */
  loadBundleArr(names: readonly string[], progress: Report, done: (loaded: Bundle[]) => void): void {
    const load = (name: string, end: (bundle: Bundle | null) => void, progress: Report) =>
      Assets.gInst().loadBundle(name, (_error, bundle) => {
        // Reported for a failed bundle as well, so the overall progress can still reach 1.
        progress?.(1);
        end(bundle);
      });
    loadMany(names, load, progress, done);
  }

  /**
   * The path is looked up as it stands, so a picture needs its "/spriteFrame" or "/texture" here.
   */
  release(path: string, bundle = DEFAULT_BUNDLE): void {
    const asset = Assets.gInst().bundle(bundle)?.loaded(path);
    if (asset) this.releasePrefabtDepsRecursively(asset);
  }

  /**
   * Gives back one reference to the asset, which may be named by its id; if none is found, nothing
   * happens.
   */
  releasePrefabtDepsRecursively(asset: Asset | string): void {
    const found = asset instanceof Asset ? asset : Assets.gInst().byId(asset);
    found?.decRef();
  }

  removePkgNum(name: string): void {
    // Surplus removals stay at 0, so that the next load counts from 1 again.
    this.#packageUsers.set(name, Math.max(0, this.getPkgNum(name) - 1));
  }

  getPkgNum(name: string): number {
    return this.#packageUsers.get(name) ?? 0;
  }

  #load(bundle: string, path: string, progress: Report, done: Loaded<Asset>): void {
    Assets.gInst().loadBundle(bundle, (error, found) => {
      if (!found) {
        done(error, null);
        return;
      }
      found.load(path, (failure, asset) => {
        // An asset reports once, on success. One that fails stays at 0, so a list of two with one
        // failure ends at 0.5.
        if (asset) progress?.(1);
        done(failure, asset);
      });
    });
  }

  /** Skeletons say nothing about their progress. */
  #loadEntry(entry: string, end: (result: UIPackage | Asset | null) => void, progress: Report): void {
    // "config#json/config0" gives the bundle "config" and the path "json/config0"; "Bag" has no
    // "#", so its path is undefined and it is taken as a package.
    const [bundle = '', path] = entry.split('#');
    if (path === undefined) this.#loadPackage(entry, end, progress);
    else if (bundle === ModuleDef.SPINE) MainManager.gInst().spineManager.create(path, () => end(null));
    else this.loadFgui(bundle, path, progress, (_error, asset) => end(tagged(asset, entry)));
  }

  #loadPackage(name: string, end: (pkg: UIPackage | null) => void, progress: Report): void {
    UIPackages.gInst().load(name, (pkg) => {
      progress?.(1);
      // Counted on arrival, not on request, so a package that failed to load needs no removal.
      if (pkg) this.#packageUsers.set(name, this.getPkgNum(name) + 1);
      end(pkg);
    });
  }
}

/** Notes in the asset under which path it was asked for. */
function tagged(asset: Asset | null, path: string): Asset | null {
  // Written into the asset itself, not a copy: asked for again under another path, it carries the
  // later one.
  if (asset) asset.path = path;
  return asset;
}
