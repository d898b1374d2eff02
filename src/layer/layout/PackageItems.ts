import { Singleton } from '../run';
import { addressOf } from './address';
import type { LayoutSpec } from './layout';
import type { PackageModule } from './UIPackages';

interface PlacedItem {
  readonly pkg: string;
  readonly name: string;
  readonly item: LayoutSpec;
}

/** The items of loaded packages by their addresses. A leaf, so that what packages are made of can ask it. */
export class PackageItems extends Singleton {
  #items = new Map<string, PlacedItem>();

  add(pkg: string, items: PackageModule): void {
    for (const [name, item] of Object.entries(items))
      this.#items.set(addressOf(pkg, name), { pkg, name, item });
  }

  remove(pkg: string, items: PackageModule): void {
    for (const name of Object.keys(items)) this.#items.delete(addressOf(pkg, name));
  }

  find(address: string): PlacedItem | null {
    return this.#items.get(address) ?? null;
  }
}
