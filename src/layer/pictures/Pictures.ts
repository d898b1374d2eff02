import { assetFiles } from '../assets/files';
import { Singleton } from '../run';
import { Atlas } from './Atlas';
import { Picture } from './Picture';
import type { PictureIndex } from './pictureIndex';
import { safeAddress } from './safeAddress';

interface Shelf {
  readonly atlases: readonly Atlas[];
  readonly pictures: PictureIndex['pictures'];
}

/** All pictures of the game, known by bundle and path before any of them is loaded. */
export class Pictures extends Singleton {
  #shelves: Shelf[] = [];
  #pictures = new Map<string, Picture>();
  #more: Promise<void> | null = null;

  /** Takes an index that the build of the pictures has written. */
  use(index: unknown): void {
    const { atlases, pictures } = index as PictureIndex;
    const files = atlases.map(({ file, scale }) => new Atlas(`pictures/${file}`, scale));
    this.#shelves.push({ atlases: files, pictures });
  }

  /** The features' pictures have an index of their own, which comes with them. */
  async useMore(): Promise<void> {
    this.#more ??= assetFiles()
      .json('pictures/more.json')
      .then((index) => this.use(index));
    try {
      await this.#more;
    } catch (error) {
      this.#more = null;
      throw error;
    }
  }

  hasBundle(name: string): boolean {
    return this.#shelves.some(({ pictures }) => Object.hasOwn(pictures, name));
  }

  /** A picture by its path in a bundle; without a bundle, a sprite of the toolkit by its name. */
  find(path: string, bundle = ''): Picture | null {
    const id = `${bundle}/${path}`;
    const known = this.#pictures.get(id);
    if (known) return known;
    for (const { atlases, pictures } of this.#shelves) {
      const entry = own(own(pictures, bundle), path);
      const atlas = entry && atlases[entry.atlas];
      if (atlas) return this.#keep(id, new Picture(`${id}/spriteFrame`, atlas, entry));
    }
    return null;
  }

  /** A picture at a remote address, or in a text that holds the image itself; null when it is not safe. */
  remote(url: string): Picture | null {
    const known = this.#pictures.get(url);
    if (known) return known;
    if (url.startsWith('data:image/')) return new Picture('data', new Atlas(url, 1), null);
    const address = safeAddress(url);
    return address ? this.#keep(url, new Picture(url, new Atlas(address, 1), null)) : null;
  }

  #keep(id: string, picture: Picture): Picture {
    this.#pictures.set(id, picture);
    return picture;
  }
}

/** Paths come from tables and messages: only what the index itself holds counts. */
function own<T>(record: Readonly<Record<string, T>> | undefined, key: string): T | undefined {
  return record && Object.hasOwn(record, key) ? record[key] : undefined;
}
