import { Pictures } from '../pictures/Pictures';
import { Clock } from '../time/Clock';
import type { Asset } from './Asset';
import { DataAsset } from './DataAsset';
import { assetFiles } from './files';
import { inParallel } from './inParallel';
import type { Loaded } from './Loadable';

export type Progress = (finished: number, total: number, item: Asset | null) => void;

/** Makes the content of assets that are no files, or says with undefined that there is none. */
export type AssetMaker = (path: string) => unknown;

const PICTURE = /\/(spriteFrame|texture)$/;

/** A named set of assets. Paths are only looked up in it, so they may come from tables and messages. */
export class Bundle {
  #assets = new Map<string, DataAsset>();

  constructor(
    readonly name: string,
    files: readonly string[],
    version: string,
    private readonly makers: () => readonly AssetMaker[],
  ) {
    const query = version && `?v=${encodeURIComponent(version)}`;
    for (const file of files) {
      const read = () => assetFiles().json(`${name}/${file}${query}`);
      this.#add(file.replace(/\.json$/, ''), read);
    }
  }

  /** The asset at the path, loaded or not; a picture also by its path and "/spriteFrame" or "/texture". */
  find(path: string): Asset | null {
    const picture = Pictures.gInst().find(path.replace(PICTURE, ''), this.name);
    return PICTURE.test(path) ? picture : (this.#assets.get(path) ?? this.#made(path) ?? picture);
  }

  /** The asset at the path if it can be used at once. */
  loaded(path: string): Asset | null {
    const asset = this.find(path);
    return asset?.valid ? asset : null;
  }

  /** What is loaded is given within the call, everything else later, failures included. */
  load(path: string, done: Loaded<Asset>): void {
    const asset = this.find(path);
    if (asset) asset.load(done);
    else Clock.gInst().after(0, () => done(new Error(`${this.name} has no ${path}`), null));
  }

  /** Loads the files of a folder and gives those that came, in the order of the bundle's list. */
  loadDirectory(folder: string, progress: Progress | null, done: Loaded<Asset[]>): void {
    const wanted = [...this.#assets.values()].filter(({ id }) => id.startsWith(`${this.name}/${folder}/`));
    let finished = 0;
    let failure: Error | null = wanted.length ? null : new Error(`${this.name} has no folder ${folder}`);
    const load = (asset: Asset, end: () => void) =>
      asset.load((error, item) => {
        failure ??= error;
        progress?.(++finished, wanted.length, item);
        end();
      });
    const answer = () =>
      done(
        failure,
        wanted.filter((asset) => asset.valid),
      );
    if (wanted.length) inParallel(wanted, load, answer);
    else Clock.gInst().after(0, answer);
  }

  #made(path: string): DataAsset | undefined {
    const make = this.makers().find((make) => make(path) !== undefined);
    return make && this.#add(path, async () => make(path));
  }

  #add(path: string, read: () => Promise<unknown>): DataAsset {
    const asset = new DataAsset(`${this.name}/${path}`, read);
    this.#assets.set(path, asset);
    return asset;
  }
}
