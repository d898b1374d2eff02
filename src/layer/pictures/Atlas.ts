import { ImageSource, type TextureSource } from 'pixi.js';
import { assetFiles } from '../assets/files';
import { Loadable, type Loaded } from '../assets/Loadable';
import { Clock, type Timer } from '../time/Clock';
import type { Picture } from './Picture';

/** What an image file becomes; without a renderer it has no source. */
interface AtlasImage {
  readonly source: TextureSource | null;
}

/** Figures, effects and screens that have gone are often back soon. */
const KEPT_MS = 30_000;

/** An image file with the pictures that it holds. They are loaded together, and freed some time after the last. */
export class Atlas {
  #image: Loadable<AtlasImage>;
  #held = new Set<Picture>();
  #freeing: Timer | null = null;

  constructor(
    file: string,
    readonly scale: number,
  ) {
    this.#image = new Loadable(async () => {
      const bitmap = await assetFiles().image?.(file);
      return { source: bitmap ? new ImageSource({ resource: bitmap, resolution: scale }) : null };
    });
  }

  get loaded(): boolean {
    return this.#image.value !== null;
  }

  get source(): TextureSource | null {
    return this.#image.value?.source ?? null;
  }

  load(done: Loaded<unknown>): void {
    this.#image.load(done);
  }

  hold(picture: Picture): void {
    this.#held.add(picture);
    Clock.gInst().cancel(this.#freeing);
  }

  free(picture: Picture): void {
    this.#held.delete(picture);
    if (this.#held.size) return;
    Clock.gInst().cancel(this.#freeing);
    this.#freeing = Clock.gInst().after(KEPT_MS, () => {
      this.source?.destroy();
      this.#image.drop();
    });
  }
}
