import type { Task } from '@/core/coroutine/ZYRCoroutine';

/** What follows when something could not be loaded. */
export enum ZYRLoaderFallback {
  Restart,
  Retry,
}

/** Fetches what an actor needs before it wakes. */
export abstract class ZYRActorLoader {
  Asset: unknown;

  /** Gives true when it has loaded. */
  abstract Load(): Task<boolean>;

  /** For loaders that decide for themselves what follows a failure. */
  GetFallbackFunc(): (() => Task<ZYRLoaderFallback>) | null {
    return null;
  }
}
