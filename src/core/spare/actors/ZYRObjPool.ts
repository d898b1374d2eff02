/*
 * Lends objects and keeps the returned ones for later requests, so that they move between a list
 * in use and a cached one while optional hooks are called. A limit trims the cache on FreeAll, not
 * on a single FreeObj.
 */
import { remove } from '@/core/coroutine/sift';

export interface PoolDescription<T> {
  New(): T;
  Use?(object: T): void;
  Cache?(object: T): void;
  Del?(object: T): void;
  readonly CacheLimit?: number;
}

export class ZYRObjPool<T> {
  #used: T[] = [];
  #cached: T[] = [];

  constructor(private readonly description: PoolDescription<T>) {}

  get CacheNum(): number {
    return this.#cached.length;
  }

  get UsedCount(): number {
    return this.#used.length;
  }

  New(): T {
    const object = this.#cached.shift() ?? this.description.New();
    this.#used.push(object);
    this.description.Use?.(object);
    return object;
  }

  FreeObj(object: T): void {
    if (!this.#used.includes(object)) return;
    remove(this.#used, object);
    this.#cached.push(object);
    this.description.Cache?.(object);
  }

  FreeAll(shrink = true): void {
    // FreeObj takes objects out of the used list, so the loop needs a copy.
    for (const object of [...this.#used]) this.FreeObj(object);
    if (shrink) this.CacheShrink();
  }

  Destroy(): void {
    this.FreeAll(false);
    this.CacheShrinkTo(0);
  }

  CacheShrink(): void {
    const { CacheLimit = 0 } = this.description;
    if (CacheLimit > 0) this.CacheShrinkTo(CacheLimit);
  }

  CacheShrinkTo(count: number): void {
    // Keeps the oldest ones: of 1, 2, 3 with a count of 2, only 3 is deleted.
    for (const object of this.#cached.splice(count).reverse()) this.description.Del?.(object);
  }
}
