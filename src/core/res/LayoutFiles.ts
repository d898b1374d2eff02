import type { PackageModule } from '@/layer/layout/UIPackages';
import { Singleton } from '@/layer/run';
import { jsonAtLast } from './jsonAtLast';

type Packages = Readonly<Record<string, PackageModule>>;

/** The layouts of the features: those that are seen on arrival, and a second file with all others. */
export class LayoutFiles extends Singleton {
  #files = new Map<string, Promise<unknown>>();

  async find(name: string): Promise<PackageModule | undefined> {
    return (await this.#read('arrival'))[name] ?? (await this.#read('more'))[name];
  }

  #read(file: string): Promise<Packages> {
    const content = this.#files.get(file) ?? jsonAtLast(`layouts/${file}.json`);
    this.#files.set(file, content);
    return content as Promise<Packages>;
  }
}
