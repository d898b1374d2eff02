import type { Box } from './drawPicture';
import { EdgeRows } from './EdgeRows';
import { findPicture, itemPicture } from './findPicture';
import { loadAtLast } from './loadAtLast';
import type { Picture } from './Picture';
import { UIPicture } from './UIPicture';

export interface LoaderOptions {
  /** A package item's address, a path in a bundle, or a remote address. */
  url?: string;
  bundle?: string;
  /** How the picture fills the box: as it is, scaled until it fits or until it covers all, or stretched. */
  fit?: 'none' | 'scale' | 'cover' | 'stretch';
  /** The loader takes the picture's size. */
  autoSize?: true;
  /** Scenery that ends nowhere: on taller phones its edges go on above and below it. */
  endless?: true;
  /** Multiplies the picture's colours. */
  tint?: string;
}

/** Shows the picture that was asked for last, whatever arrives when. */
export class UILoader extends UIPicture {
  fit: NonNullable<LoaderOptions['fit']> = 'scale';
  autoSize = false;
  /** Every picture that came is held until this loader is disposed. */
  protected readonly _held = new Set<Picture>();
  #url = '';
  #bundle = '';
  #wanted: Picture | null = null;
  #edges: EdgeRows | null = null;

  get url(): string {
    return this.#url;
  }
  set url(value: string) {
    this.setWithBundle(value);
  }

  /** The empty path clears. */
  setWithBundle(url: string, bundle = ''): void {
    if (this.disposed) return;
    this.#url = url;
    this.#bundle = bundle;
    this.#wanted = null;
    this.picture = null;
    if (url.startsWith('ui://')) this.#request(itemPicture(url));
    else if (url) this.loadExternal();
  }

  /** Loads what is no item of a package. */
  loadExternal(): void {
    this.#request(findPicture(this.#url, this.#bundle));
  }

  onExternalLoadSuccess(picture: Picture): void {
    this.picture = picture;
  }

  override dispose(): void {
    this.picture = null;
    for (const picture of this._held) picture.decRef();
    this._held.clear();
    super.dispose();
  }

  override _setUp(spec: LoaderOptions): void {
    this.fit = spec.fit ?? this.fit;
    this.autoSize = spec.autoSize ?? false;
    if (spec.endless) this.#edges = new EdgeRows(this.node.container);
    if (spec.tint) this.color = spec.tint;
    if (spec.url) this.setWithBundle(spec.url, spec.bundle);
  }

  protected _failed(_reason: Error): void {}

  protected override _pictureChanged(): void {
    const { picture } = this;
    this.#wanted = picture;
    if (!picture) return;
    this.#hold(picture);
    if (this.autoSize) this.setSize(picture.width, picture.height);
  }

  protected override _draw(): void {
    super._draw();
    const { picture } = this;
    if (!this.disposed) this.#edges?.draw(picture, picture && this._box(picture), this.color);
  }

  protected override _box(picture: Picture): Box {
    if (this.fit === 'stretch') return super._box(picture);
    const scale = this.#scaleOf(picture);
    const width = picture.width * scale;
    const height = picture.height * scale;
    return { x: (this.width - width) / 2, y: (this.height - height) / 2, width, height };
  }

  #scaleOf(picture: Picture): number {
    const scales = [this.width / picture.width, this.height / picture.height];
    if (this.fit === 'cover') return Math.max(...scales);
    return this.fit === 'scale' ? Math.min(...scales) : 1;
  }

  #request(picture: Picture | null): void {
    this.#wanted = picture;
    if (!picture) {
      this._failed(new Error('There is no such picture'));
      return;
    }
    const isWanted = () => !this.disposed && this.#wanted === picture;
    const show = () => {
      if (!this.disposed) this.#hold(picture);
      if (isWanted()) this.onExternalLoadSuccess(picture);
    };
    loadAtLast(picture, isWanted, show, (error) => this._failed(error));
  }

  #hold(picture: Picture): void {
    if (this._held.has(picture)) return;
    this._held.add(picture);
    picture.addRef();
  }
}

let Extension: new () => UILoader = UILoader;

/** The game's own class, from which every loader is made. */
export function useLoaderClass(Class: new () => UILoader): void {
  Extension = Class;
}

export function loaderClass(): new () => UILoader {
  return Extension;
}
