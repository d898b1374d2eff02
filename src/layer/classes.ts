import { perRun } from './run';

type Class = abstract new (...args: never[]) => object;

/**
 * The classes that others ask for by name. Each declares itself in its own file:
 *
 *     declare module '@/layer/classes' {
 *       interface Classes { BagCtrl: typeof BagCtrl }
 *     }
 */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it
export interface Classes {}

type Instance<C> = C extends abstract new (...args: never[]) => infer T ? T : never;

/** What is asked for with a type of the caller's own, though the class declares itself: leave that type out. */
interface DeclaredByNow {
  readonly declaredByNow: never;
}

const classes = new Map<string, Class>();

/** Class decorator: lets a class be found by its name, by callers that must not import it. */
export function registered(Class: Class): void {
  if (classes.has(Class.name)) throw new Error(`Two classes are registered as ${Class.name}`);
  classes.set(Class.name, Class);
}

export function registeredClasses(): Iterable<Class> {
  return classes.values();
}

/** The class registered under a name. As long as it is still to come, callers say what they expect of it. */
export function findClass<Name extends keyof Classes>(name: Name): Classes[Name] | undefined;
export function findClass<_ extends Class>(name: keyof Classes): DeclaredByNow;
export function findClass<T extends Class>(name: string): T | undefined;
export function findClass(name: string): unknown {
  return classes.get(name);
}

/** The run's instance of a registered class; undefined as long as its feature does not exist. */
export function findInstance<Name extends keyof Classes>(name: Name): Instance<Classes[Name]> | undefined;
export function findInstance<_ extends object>(name: keyof Classes): DeclaredByNow;
export function findInstance<T extends object>(name: string): T | undefined;
export function findInstance(name: string): object | undefined {
  const Class = classes.get(name) as (new () => object) | undefined;
  return Class && perRun(Class);
}
