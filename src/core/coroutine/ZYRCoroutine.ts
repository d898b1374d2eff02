import { ZYRAsserts } from './ZYRAsserts';
import { ZYRGuid } from './ZYRGuid';

/** A resumable piece of work: it runs up to its next yield, whatever it yields. */
export type Task<Result = unknown> = Iterator<unknown, Result>;

/** Goes on with what the first task gave. */
// biome-ignore lint/suspicious/noExplicitAny: each callback knows the result of its own task
export type TaskCallback = (result: any) => Task;

export interface CoroutineParam {
  readonly iter: Task;
  readonly callback?: TaskCallback;
  readonly target?: unknown;
}

export class ZYRCoroutine {
  readonly Id = ZYRGuid.GuidStr();
  #callbackTask: Task | null = null;

  constructor(private readonly param: CoroutineParam) {
    ZYRAsserts(typeof param.iter?.next === 'function', 'ZYRCoroutine illegal iter!');
  }

  /** Runs one step. */
  Next(): IteratorResult<unknown> {
    if (this.#callbackTask) return this.#callbackTask.next();
    const { iter, callback, target } = this.param;
    const step = iter.next();
    if (!step.done || !callback) return step;
    this.#callbackTask = callback.call(target, step.value);
    return this.#callbackTask.next();
  }
}
