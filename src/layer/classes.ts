import { perRun } from './run';

type Class = abstract new (...args: never[]) => object;

const classes = new Map<string, Class>();

/** Class decorator: lets a class be found by its name, by callers that must not import it. */
export function registered(Class: Class): void {
  if (classes.has(Class.name)) throw new Error(`Two classes are registered as ${Class.name}`);
  classes.set(Class.name, Class);
}

/** The class registered under a name. Callers give the type that they import as a type only. */
export function findClass<T extends Class>(name: string): T | undefined {
  return classes.get(name) as T | undefined;
}

/** The run's instance of a registered class; undefined as long as its feature does not exist. */
export function findInstance<T extends object>(name: string): T | undefined {
  const Class = findClass<new () => T>(name);
  return Class && perRun(Class);
}
