import { Pictures } from '../pictures/Pictures';
import type { PictureIndex } from '../pictures/pictureIndex';
import { Singleton } from '../run';
import type { Asset } from './Asset';
import { type AssetMaker, Bundle } from './Bundle';
import { assetFiles } from './files';
import { Loadable, type Loaded } from './Loadable';

/** What the build writes into `index.json`: the files of each bundle, in their order. */
export type AssetIndex = Readonly<Record<string, readonly string[]>>;

const makers = new Map<string, AssetMaker>();

/** Gives a bundle assets that the program makes instead of reading them from files. */
export function provideMade(bundle: string, make: AssetMaker): void {
  makers.set(bundle, make);
}

/** The bundles of the run. The first one brings the index of all files and pictures. */
export class Assets extends Singleton {
  #bundles = new Map<string, Loadable<Bundle>>();
  #index: Promise<AssetIndex> | null = null;

  /** A loaded bundle, else null. */
  bundle(name: string): Bundle | null {
    return this.#bundles.get(name)?.value ?? null;
  }

  /** A new version keeps the browser from using files that it has stored. */
  loadBundle(name: string, done: Loaded<Bundle>, version = ''): void {
    let bundle = this.#bundles.get(name);
    if (!bundle) {
      bundle = new Loadable(() => this.#open(name, version));
      this.#bundles.set(name, bundle);
    }
    bundle.load(done);
  }

  byId(id: string): Asset | null {
    const [name = ''] = id.split('/', 1);
    return this.bundle(name)?.loaded(id.slice(name.length + 1)) ?? null;
  }

  async #open(name: string, version: string): Promise<Bundle> {
    this.#index ??= readIndexes();
    const index = await this.#index.catch((error) => {
      this.#index = null;
      throw error;
    });
    const files = index[name];
    const maker = makers.get(name);
    if (!files && !maker && !Pictures.gInst().hasBundle(name)) throw new Error(`There is no bundle ${name}`);
    return new Bundle(name, files ?? [], version, maker);
  }
}

async function readIndexes(): Promise<AssetIndex> {
  const files = assetFiles();
  const [index, pictures] = await Promise.all([files.json('index.json'), files.json('pictures/index.json')]);
  Pictures.gInst().use(pictures as PictureIndex);
  return index as AssetIndex;
}
