/*
 * Holds two independent tables keyed by class: the module a class belongs to, and the class to
 * construct in its place. Classes without an entry fall back to the default module and to
 * themselves.
 */
import { Singleton } from '@/layer/run';

type Class<T = object> = new () => T;

/** Which module a class belongs to, and which class is made in its place. */
export class ModuleContext extends Singleton {
  #defaultModule = 'resources';
  #modules = new Map<Class, string>();
  #implementations = new Map<Class, Class>();

  setDefaultModule(name: string): void {
    this.#defaultModule = name;
  }

  getDefaultModule(): string {
    return this.#defaultModule;
  }

  attachModule(Class: Class, module: string): void {
    this.#modules.set(Class, module);
  }

  /**
   * The default is looked up at each call, so a later setDefaultModule also changes the answer for
   * classes that were never attached.
   */
  getClassModule(Class: Class): string {
    return this.#modules.get(Class) ?? this.#defaultModule;
  }

  attachImplClass<T extends object>(Class: Class<T>, Implementation: Class<T>): void {
    this.#implementations.set(Class, Implementation);
  }

  attachModuleAndImplClass<T extends object>(
    Class: Class<T>,
    module: string,
    Implementation: Class<T>,
  ): void {
    this.attachModule(Class, module);
    this.attachImplClass(Class, Implementation);
  }

  getImplClass<T extends object>(Class: Class<T>): Class<T> {
    // Follows one step only: with A replaced by B and B by C, asking for A gives B.
    return (this.#implementations.get(Class) as Class<T> | undefined) ?? Class;
  }

  createFromModule<T extends object>(Class: Class<T>): T {
    return new (this.getImplClass(Class))();
  }
}
