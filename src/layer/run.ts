let instances = new Map<unknown, object>();

/** The one instance of a class in the current run, made on first use. */
export function perRun<T extends object>(Class: new () => T): T {
  const known = instances.get(Class);
  if (known) return known as T;
  const made = new Class();
  instances.set(Class, made);
  return made;
}

/** Forgets one instance: the next use makes a new one. */
export function forget(Class: new () => object): void {
  const instance: Partial<RunMember> | undefined = instances.get(Class);
  instances.delete(Class);
  instance?.endRun?.();
}

/**
 * Forgets every instance of the run: what a reload of the page does, a logout on a phone host and the end
 * of a test. Nothing else keeps state, but for registries of classes that fill while modules load.
 */
export function dropRun(): void {
  const ended = instances;
  instances = new Map();
  for (const instance of ended.values()) (instance as Partial<RunMember>).endRun?.();
}

/** For the few members of a run that hold on to something outside it. */
export interface RunMember {
  endRun(): void;
}

/** A class with one instance a run. */
export abstract class Singleton {
  static gInst<T extends object>(this: new () => T): T {
    return perRun(this);
  }
}
