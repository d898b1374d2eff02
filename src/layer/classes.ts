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

const classes = new Map<string, Class>();

/** Class decorator: lets a class be found by its name, by callers that must not import it. */
export function registered(Class: Class): void {
  if ((classes.get(Class.name) ?? Class) !== Class)
    throw new Error(`Two classes are registered as ${Class.name}`);
  classes.set(Class.name, Class);
}

export function registeredClasses(): Iterable<Class> {
  return classes.values();
}

/** The class of that name; undefined until its module has loaded. */
export function findClass<Name extends keyof Classes>(name: Name): Classes[Name] | undefined {
  return classes.get(name) as Classes[Name] | undefined;
}

/** The run's instance of the class of that name; undefined until its module has loaded. */
export function findInstance<Name extends keyof Classes>(name: Name): Instance<Classes[Name]> | undefined {
  const Class = classes.get(name) as (new () => Instance<Classes[Name]>) | undefined;
  return Class && perRun(Class);
}
