import { Pictures } from '../pictures/Pictures';
import { Singleton } from '../run';
import { Clock } from '../time/Clock';
import type { Asset } from './Asset';
import { type AssetMaker, Bundle } from './Bundle';
import { assetFiles } from './files';
import { Loadable, type Loaded } from './Loadable';

const makers = new Map<string, AssetMaker[]>();

/** Gives a bundle more assets, which the program makes instead of reading them from files. */
export function provideMade(bundle: string, make: AssetMaker): void {
  makers.set(bundle, [...(makers.get(bundle) ?? []), make]);
}

/** The bundles of the run. The first one brings the index of the first pictures. */
export class Assets extends Singleton {
  #bundles = new Map<string, Bundle>();
  #index = new Loadable(readPictures);

  /** A loaded bundle, else null. */
  bundle(name: string): Bundle | null {
    return this.#bundles.get(name) ?? null;
  }

  /** A new version keeps the browser from using files that it has stored. */
  loadBundle(name: string, done: Loaded<Bundle>, version = ''): void {
    this.#index.load((error) => {
      const bundle = this.bundle(name) ?? (error ? null : this.#open(name, version));
      if (bundle) done(null, bundle);
      else Clock.gInst().after(0, () => done(error ?? new Error(`There is no bundle ${name}`), null));
    });
  }

  byId(id: string): Asset | null {
    const [name = ''] = id.split('/', 1);
    return this.bundle(name)?.loaded(id.slice(name.length + 1)) ?? null;
  }

  #open(name: string, version: string): Bundle | null {
    const files = assetFiles().names.flatMap((file) =>
      file.startsWith(`${name}/`) ? file.slice(name.length + 1) : [],
    );
    if (!files.length && !makers.has(name) && !Pictures.gInst().hasBundle(name)) return null;
    // Features come with the second download, when bundles are open already.
    const bundle = new Bundle(name, files, version, () => makers.get(name) ?? []);
    this.#bundles.set(name, bundle);
    return bundle;
  }
}

async function readPictures(): Promise<true> {
  Pictures.gInst().use(await assetFiles().json('pictures/index.json'));
  return true;
}
