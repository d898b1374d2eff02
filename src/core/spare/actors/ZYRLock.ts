/*
 * Narrows a named lock down to a single fixed name, so that each instance is one lock of its own.
 * Locking and running are passed on to it.
 */
import type { Task } from '@/core/coroutine/ZYRCoroutine';
import { delegate } from './delegate';
import { ZYRNamedLock } from './ZYRNamedLock';

interface Locked<T> {
  readonly func: () => Task<T>;
  readonly owner?: unknown;
}

const NAME = '';

/** Lets coroutines do something one after the other. */
export class ZYRLock {
  #lock = new ZYRNamedLock();

  get IsLocked(): boolean {
    return this.#lock.IsLocked(NAME);
  }

  Lock(): Task<void> {
    return this.#lock.Lock(NAME);
  }

  UnLock(): void {
    // Releasing a lock that nobody holds throws instead of passing unnoticed.
    if (!this.IsLocked) throw new Error('ZYRLock ReleaseLock err! ');
    this.#lock.UnLock(NAME);
  }

  LockRun<T>({ func, owner }: Locked<T>): Task<T | undefined> {
    return this.#lock.LockRun(NAME, () => func.call(owner));
  }

  /** Does nothing while another has the lock. */
  *LockRunAllowDiscard<T>(locked: Locked<T>): Generator<unknown, T | undefined> {
    // Gives undefined without calling func, which a caller can't tell from a func that returned
    // undefined itself.
    if (this.IsLocked) return undefined;
    return yield* delegate(this.LockRun(locked));
  }
}
