/*
 * Holds the names in use in a set and makes a coroutine that wants one of them yield until it is
 * gone.
 */
import type { Task } from '@/core/coroutine/ZYRCoroutine';
import { delegateGuarded } from './delegate';

/** Lets coroutines do what bears the same name one after the other. */
export class ZYRNamedLock {
  #locked = new Set<string>();

  IsLocked(name: string): boolean {
    return this.#locked.has(name);
  }

  *Lock(name: string): Generator<unknown, void> {
    while (this.IsLocked(name)) yield;
    this.#locked.add(name);
  }

  UnLock(name: string): void {
    if (!this.#locked.delete(name)) throw new Error(`ZYRNamedLock ReleaseLock err! ${name}`);
  }

  *LockRun<T>(name: string, start: () => Task<T>): Generator<unknown, T | undefined> {
    yield* this.Lock(name);
    // A failed task is logged and gives undefined here instead of throwing, so the name is still
    // given back.
    const result = yield* delegateGuarded(start);
    this.UnLock(name);
    return result;
  }
}
