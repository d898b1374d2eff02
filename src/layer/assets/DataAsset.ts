import { Asset } from './Asset';
import { Loadable, type Loaded } from './Loadable';

/** A file of JSON: tables, maps, skeletons, scores of sounds. */
export class DataAsset extends Asset {
  #content: Loadable<unknown>;

  constructor(id: string, read: () => Promise<unknown>) {
    super(id);
    this.#content = new Loadable(read);
  }

  /** Null until it is loaded, and once it was freed. */
  get data(): unknown {
    return this.#content.value;
  }

  get valid(): boolean {
    return this.data !== null;
  }

  load(done: Loaded<this>): void {
    this.#content.load((error) => done(error, error ? null : this));
  }

  protected free(): void {
    this.#content.drop();
  }
}
