import type { Task } from '@/core/coroutine/ZYRCoroutine';

/** Runs a task inside another, to its end. */
export function* delegate<T>(task: Task<T>): Generator<unknown, T> {
  return yield* { [Symbol.iterator]: () => task };
}

/** The same for a task that may fail, which is logged. */
export function* delegateGuarded<T>(start: () => Task<T>): Generator<unknown, T | undefined> {
  try {
    return yield* delegate(start());
  } catch (error) {
    console.error(error);
    return undefined;
  }
}
