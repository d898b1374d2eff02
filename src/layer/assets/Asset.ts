import type { Loaded } from './Loadable';

/** Something in a bundle. Whoever shows or plays it holds a reference; without any it can be freed. */
export abstract class Asset {
  /** Under which path it was asked for. */
  path = '';
  #references = 0;

  constructor(readonly id: string) {}

  get refCount(): number {
    return this.#references;
  }

  /** Whether it is loaded and can be used at once. */
  abstract get valid(): boolean;

  /** Answers within the call when it is loaded, else later. */
  abstract load(done: Loaded<this>): void;

  addRef(): void {
    this.#references++;
  }

  /** The last reference given back frees it, and so does handing back what nobody holds. */
  decRef(): void {
    this.#references = Math.max(0, this.#references - 1);
    if (this.#references === 0) this.free();
  }

  protected abstract free(): void;
}
