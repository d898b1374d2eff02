import { Pictures } from '../pictures/Pictures';
import { Singleton } from '../run';
import { Clock } from '../time/Clock';
import type { Asset } from './Asset';
import { type AssetMaker, Bundle } from './Bundle';
import { assetFiles } from './files';
import { Loadable, type Loaded } from './Loadable';

/** What the build writes into `index.json`: the files of each bundle, in their order. */
export type AssetIndex = Readonly<Record<string, readonly string[]>>;

const makers = new Map<string, AssetMaker[]>();

/** Gives a bundle more assets, which the program makes instead of reading them from files. */
export function provideMade(bundle: string, make: AssetMaker): void {
  makers.set(bundle, [...(makers.get(bundle) ?? []), make]);
}

/** The bundles of the run. The first one brings the index of all files and pictures. */
export class Assets extends Singleton {
  #bundles = new Map<string, Bundle>();
  #index = new Loadable(readIndexes);

  /** A loaded bundle, else null. */
  bundle(name: string): Bundle | null {
    return this.#bundles.get(name) ?? null;
  }

  /** A new version keeps the browser from using files that it has stored. */
  loadBundle(name: string, done: Loaded<Bundle>, version = ''): void {
    this.#index.load((error, index) => {
      const bundle = this.bundle(name) ?? (index && this.#open(name, index, version));
      if (bundle) done(null, bundle);
      else Clock.gInst().after(0, () => done(error ?? new Error(`There is no bundle ${name}`), null));
    });
  }

  byId(id: string): Asset | null {
    const [name = ''] = id.split('/', 1);
    return this.bundle(name)?.loaded(id.slice(name.length + 1)) ?? null;
  }

  #open(name: string, index: AssetIndex, version: string): Bundle | null {
    if (!index[name] && !makers.has(name) && !Pictures.gInst().hasBundle(name)) return null;
    // Features come with the second download, when bundles are open already.
    const bundle = new Bundle(name, index[name] ?? [], version, () => makers.get(name) ?? []);
    this.#bundles.set(name, bundle);
    return bundle;
  }
}

async function readIndexes(): Promise<AssetIndex> {
  const files = assetFiles();
  const [index, pictures] = await Promise.all([files.json('index.json'), files.json('pictures/index.json')]);
  Pictures.gInst().use(pictures);
  return index as AssetIndex;
}
