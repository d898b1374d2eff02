import { Loadable } from '../assets/Loadable';
import { itemPicture } from '../pictures/findPicture';
import { componentsIn, loadPictures, picturesNamed, spritesIn } from '../pictures/layoutPictures';
import { Singleton } from '../run';
import type { UIComponent } from '../tree/UIComponent';
import type { UIObject } from '../tree/UIObject';
import { classOfKind } from '../widgets/kinds';
import { addressOf } from './address';
import { construct } from './construct';
import type { LayoutSpec } from './layout';
import { PackageItems } from './PackageItems';

export type PackageModule = Readonly<Record<string, LayoutSpec>>;

export interface UIPackage {
  readonly name: string;
  readonly items: PackageModule;
}

const sources = new Map<string, () => Promise<PackageModule>>();
let findOther: (name: string) => Promise<PackageModule | undefined> = async () => undefined;

/** Says where packages come from: one module each, whose exports are its items. */
export function providePackages(modules: Readonly<Record<string, () => Promise<PackageModule>>>): void {
  for (const [name, source] of Object.entries(modules)) sources.set(name, source);
}

/** Says where those come from that have no source of their own. */
export function provideOtherPackages(find: typeof findOther): void {
  findOther = find;
}

/** The packages that the run has loaded, and what is made from them. */
export class UIPackages extends Singleton {
  #modules = new Map<string, Loadable<PackageModule>>();
  #loaded = new Map<string, UIPackage>();
  #attached = new Map<string, new () => UIComponent>();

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
    this.#moduleOf(name).load((error, items) => {
      if (error) console.error(`package ${name}`, error);
      done(items && (this.find(name) ?? this.#add({ name, items })));
    });
  }

  /** Loads what a component shows, and all components in it. Answers within the call when it is there. */
  loadPictures(address: string, done: () => void): void {
    const layout = PackageItems.gInst().find(address)?.item;
    const layouts = layout ? this.#withInner(layout, new Set()) : [];
    loadPictures(picturesNamed([...layouts].flatMap(spritesIn)), done);
  }

  remove(name: string): void {
    const pkg = this.find(name);
    if (!pkg) return;
    PackageItems.gInst().remove(name, pkg.items);
    this.#loaded.delete(name);
  }

  /** The address of a component or a picture of a loaded package, else null. */
  addressOf(pkg: string, item: string): string | null {
    const address = addressOf(pkg, item);
    const loaded = this.find(pkg);
    return loaded && (loaded.items[item] || itemPicture(address)) ? address : null;
  }

  /** From now on the toolkit builds this class wherever the component at the address occurs. */
  attach(address: string, Class: new () => UIComponent): void {
    this.#attached.set(address, Class);
  }

  /** Makes a component; the class given beats the attached one. */
  create(pkg: string, item: string, Class?: new () => UIComponent): UIComponent {
    const spec = this.find(pkg)?.items[item];
    if (!spec) throw new Error(`There is no component ${item} in the package ${pkg}`);
    const Made = Class ?? this.#attached.get(addressOf(pkg, item)) ?? classOfKind(spec.kind);
    return construct(new Made(), spec);
  }

  createAt(address: string): UIObject {
    const place = PackageItems.gInst().find(address);
    if (!place) throw new Error(`There is no component at ${address}`);
    return this.create(place.pkg, place.name);
  }

  #moduleOf(name: string): Loadable<PackageModule> {
    const known = this.#modules.get(name);
    if (known) return known;
    const module = new Loadable(async () => {
      const items = await (sources.get(name)?.() ?? findOther(name));
      if (!items) throw new Error(`There is no package ${name}`);
      return items;
    });
    this.#modules.set(name, module);
    return module;
  }

  #add(pkg: UIPackage): UIPackage {
    this.#loaded.set(pkg.name, pkg);
    PackageItems.gInst().add(pkg.name, pkg.items);
    return pkg;
  }

  #withInner(layout: LayoutSpec, found: Set<LayoutSpec>): Set<LayoutSpec> {
    if (found.has(layout)) return found;
    found.add(layout);
    for (const address of componentsIn(layout)) {
      const [pkg = '', item = ''] = address.split('/');
      const inner = this.find(pkg)?.items[item];
      if (inner) this.#withInner(inner, found);
    }
    return found;
  }
}
