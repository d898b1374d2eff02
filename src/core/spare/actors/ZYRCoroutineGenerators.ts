import { sift } from '@/core/coroutine/sift';
import type { Task } from '@/core/coroutine/ZYRCoroutine';

/** Drives tasks side by side until all have ended, so many steps of each at a time. */
export function* WaitAllCoDone(iterators: readonly Task[], passesPerYield = 1): Generator<void, void> {
  const left = [...iterators];
  for (let passes = 1; left.length > 0; passes++) {
    sift(left, goesOn);
    if (passes % passesPerYield === 0) yield;
  }
}

/** Waits for an operation that says by `IsDone` or `isDone` when it is done. */
export function* ZYRWaitAsyncOpDone(operation: {
  readonly IsDone?: boolean | null;
  readonly isDone?: boolean | null;
}): Generator<void, void> {
  const key = (['IsDone', 'isDone'] as const).find((name) => (operation[name] ?? null) !== null);
  while (key && !operation[key]) yield;
}

/** Ends at once: it only marks the place. */
export function* ZYRWaitForSeconds(_seconds: number): Generator<void, void> {}

/** Holds a coroutine until it is stopped. */
export function* ZYRWaitForever(): Generator<void, never> {
  while (true) yield;
}

function goesOn(task: Task): boolean {
  try {
    return !task.next().done;
  } catch (error) {
    console.error(error);
    return false;
  }
}
