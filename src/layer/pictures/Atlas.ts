import { ImageSource, type TextureSource } from 'pixi.js';
import { Downloads } from '../assets/Downloads';
import { assetFiles } from '../assets/files';
import { Loadable, type Loaded } from '../assets/Loadable';
import { Clock, type Timer } from '../time/Clock';
import { Bitmaps } from './Bitmaps';
import type { Picture } from './Picture';

/** Figures, effects and screens that have gone are often back soon. */
const KEPT_MS = 30_000;
const FIRST_PAUSE_MS = 4000;

/** An image file with the pictures that it holds. They are loaded together, and freed some time after the last. */
export class Atlas {
  #image: Loadable<TextureSource | undefined>;
  #held = new Set<Picture>();
  #freeing: Timer | null = null;

  constructor(
    private readonly file: string,
    readonly scale: number,
  ) {
    const read = async () => {
      const bitmap = await this.#fetch();
      if (!bitmap) return;
      Bitmaps.gInst().holders.add(this);
      return new ImageSource({ resource: bitmap, resolution: scale });
    };
    this.#image = new Loadable(read, () => assetFiles().isAtHand?.(file) ?? false);
  }

  /** Always, where nothing is drawn. */
  get loaded(): boolean {
    return this.#image.value !== null || !assetFiles().image;
  }

  get source(): TextureSource | null {
    return this.#image.value ?? null;
  }

  load(done: Loaded<unknown>): void {
    // Who asks for it will hold it, but may have to wait for others first.
    if (this.#freeing?.active) this.#freeLater();
    if (this.loaded) done(null, this);
    else this.#image.load(done);
  }

  hold(picture: Picture): void {
    this.#held.add(picture);
    Clock.gInst().cancel(this.#freeing);
  }

  free(picture: Picture): void {
    this.#held.delete(picture);
    if (!this.#held.size) this.#freeLater();
  }

  /** Fetches the image anew into the same source, for all that shows it, and tries ever more slowly until it comes. */
  renew(done: () => void, pause = FIRST_PAUSE_MS): void {
    const { source } = this;
    if (!source) return;
    Downloads.gInst().add(
      () => this.#fetch(),
      (error, bitmap) => {
        if (source.destroyed) bitmap?.close();
        else if (error) Clock.gInst().after(pause, () => this.renew(done, 2 * pause));
        else {
          source.resource.close();
          source.resource = bitmap;
          source.update();
          done();
        }
      },
    );
  }

  async #fetch(): Promise<ImageBitmap | undefined> {
    return assetFiles().image?.(this.file);
  }

  #freeLater(): void {
    Clock.gInst().cancel(this.#freeing);
    this.#freeing = Clock.gInst().after(KEPT_MS, () => {
      const { source } = this;
      const bitmap: ImageBitmap | undefined = source?.resource;
      source?.destroy();
      // Textures that were cut from the source may live on, and PixiJS keeps the bitmap in its options.
      bitmap?.close();
      this.#image.drop();
      Bitmaps.gInst().holders.delete(this);
    });
  }
}
