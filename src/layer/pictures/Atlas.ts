import { ImageSource, type TextureSource } from 'pixi.js';
import { assetFiles } from '../assets/files';
import { Loadable, type Loaded } from '../assets/Loadable';
import type { Picture } from './Picture';

/** What an image file becomes; without a renderer it has no source. */
interface AtlasImage {
  readonly source: TextureSource | null;
}

/** An image file with the pictures that it holds. They are loaded together and freed after the last. */
export class Atlas {
  #image: Loadable<AtlasImage>;
  #held = new Set<Picture>();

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
  }

  free(picture: Picture): void {
    this.#held.delete(picture);
    if (this.#held.size) return;
    this.source?.destroy();
    this.#image.drop();
  }
}
