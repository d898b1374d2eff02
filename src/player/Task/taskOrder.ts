import { TaskState } from './Task.messages';

/** What can be claimed comes first, what has been claimed last. */
const PLACES: Readonly<Record<number, number>> = {
  [TaskState.Done]: 0,
  [TaskState.Running]: 1,
  [TaskState.Claimed]: 2,
};

export function compareStates(a: number, b: number): number {
  return (PLACES[a] ?? 0) - (PLACES[b] ?? 0);
}
