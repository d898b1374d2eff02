import { Singleton } from '../run';
import { Atlas } from './Atlas';
import { Picture } from './Picture';
import type { PictureIndex } from './pictureIndex';
import { safeAddress } from './safeAddress';

/** All pictures of the game, known by bundle and path before any of them is loaded. */
export class Pictures extends Singleton {
  #index: PictureIndex = { atlases: [], pictures: {} };
  #atlases: Atlas[] = [];
  #pictures = new Map<string, Picture>();

  /** Takes the index that the build of the pictures has written. */
  use(index: PictureIndex): void {
    this.#index = index;
    this.#atlases = index.atlases.map(({ file, scale }) => new Atlas(`pictures/${file}`, scale));
    this.#pictures.clear();
  }

  hasBundle(name: string): boolean {
    return Object.hasOwn(this.#index.pictures, name);
  }

  /** A picture by its path in a bundle; without a bundle, a sprite of the toolkit by its name. */
  find(path: string, bundle = ''): Picture | null {
    const id = `${bundle}/${path}`;
    const known = this.#pictures.get(id);
    if (known) return known;
    const entry = own(own(this.#index.pictures, bundle), path);
    const atlas = entry && this.#atlases[entry.atlas];
    if (!atlas) return null;
    return this.#keep(id, new Picture(`${id}/spriteFrame`, atlas, entry));
  }

  /** The names of the sprites in a folder. */
  namesIn(folder: string): string[] {
    return Object.keys(this.#index.pictures[''] ?? {}).filter((name) => name.startsWith(`${folder}/`));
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
