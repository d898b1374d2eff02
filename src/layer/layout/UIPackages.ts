import { Singleton } from '../run';
import { Clock } from '../time/Clock';
import { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';
import { addressOf } from './address';
import { construct } from './construct';
import type { LayoutSpec } from './layout';

/** A package item that is no component: a picture or a sound that code asks for by its address. */
export interface AssetItem {
  readonly asset: string;
}

export type PackageItem = LayoutSpec | AssetItem;
export type PackageModule = Readonly<Record<string, PackageItem>>;

export interface UIPackage {
  readonly name: string;
  readonly items: PackageModule;
}

const sources = new Map<string, () => Promise<PackageModule>>();
const attached = new Map<string, new () => UIComponent>();

/** Says where packages come from: one module each, whose exports are its items. */
export function providePackages(modules: Readonly<Record<string, () => Promise<PackageModule>>>): void {
  for (const [name, source] of Object.entries(modules)) sources.set(name, source);
}

/** From now on the toolkit builds this class wherever the component at the address occurs. */
export function attachClass(address: string, Class: new () => UIComponent): void {
  attached.set(address, Class);
}

/** The packages that the run has loaded, and what is made from them. */
export class UIPackages extends Singleton {
  #loaded = new Map<string, UIPackage>();
  #byAddress = new Map<string, { pkg: string; item: string }>();

  find(name: string): UIPackage | null {
    return this.#loaded.get(name) ?? null;
  }

  /** Answers within the call when the package is loaded already, else later; null means that it failed. */
  load(name: string, done: (pkg: UIPackage | null) => void): void {
    const known = this.find(name);
    if (known) {
      done(known);
      return;
    }
    const source = sources.get(name);
    const clock = Clock.gInst();
    Promise.resolve(source?.())
      .catch((error: unknown) => console.error(`package ${name}`, error))
      .then((items) => clock.after(0, () => done(items ? this.#add(name, items) : null)));
  }

  remove(name: string): void {
    this.#loaded.delete(name);
  }

  /** The address of a loaded item, else null. */
  addressOf(pkg: string, item: string): string | null {
    return this.find(pkg)?.items[item] ? addressOf(pkg, item) : null;
  }

  itemAt(address: string): PackageItem | null {
    const place = this.#byAddress.get(address);
    return (place && this.find(place.pkg)?.items[place.item]) ?? null;
  }

  /** Makes a component; the class given beats the attached one. */
  create(pkg: string, item: string, Class?: new () => UIComponent): UIComponent {
    const spec = this.find(pkg)?.items[item];
    if (!spec || !('children' in spec))
      throw new Error(`There is no component ${item} in the package ${pkg}`);
    const Made = Class ?? attached.get(addressOf(pkg, item)) ?? UIComponent;
    return construct(new Made(), spec);
  }

  createAt(address: string): UIObject {
    const place = this.#byAddress.get(address);
    if (!place) throw new Error(`There is no component at ${address}`);
    return this.create(place.pkg, place.item);
  }

  #add(name: string, items: PackageModule): UIPackage {
    const pkg = { name, items };
    this.#loaded.set(name, pkg);
    for (const item of Object.keys(items)) this.#byAddress.set(addressOf(name, item), { pkg: name, item });
    return pkg;
  }
}
