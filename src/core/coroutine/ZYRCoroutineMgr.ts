/*
 * Keeps a list of coroutines and steps them all in one function that it registers with the root's
 * fast loop. The first start registers that function, later starts only add to the list, and the
 * function leaves the loop by giving false once the list is empty.
 */
import { remove, sift } from './sift';
import { type Task, type TaskCallback, ZYRCoroutine } from './ZYRCoroutine';
import type { LoopOwner } from './ZYRLoop';
import { ZYRRoot } from './ZYRRoot';

/** Coroutines that are stepped together, each once a tick of the fast loop. */
export class ZYRCoroutineMgr {
  readonly Id: string;
  readonly #coroutines: ZYRCoroutine[] = [];
  #running = false;

  constructor(
    private readonly name: string,
    private readonly owner: LoopOwner,
  ) {
    this.Id = `${name}->${ZYRRoot.I.nextManagerNumber()}`;
  }

  get Count(): number {
    return this.#coroutines.length;
  }

  /** Gives the coroutine's id. Its first step comes with the next pass of the loop. */
  StartCoroutine(iter: Task, callback?: TaskCallback, target?: unknown): string {
    const coroutine = new ZYRCoroutine({ iter, callback, target });
    this.#coroutines.push(coroutine);
    if (!this.#running) {
      this.#running = true;
      ZYRRoot.I.__StartFastLoop(this.owner, () => this.#pass());
    }
    return coroutine.Id;
  }

  StopCoroutine(id: string): void {
    const stopped = this.#coroutines.find((coroutine) => coroutine.Id === id);
    // The pass stays registered even if this empties the list; it finds that out on its next tick.
    remove(this.#coroutines, stopped);
  }

  #pass(): boolean {
    ZYRRoot.I.SyncCoInfo(this.Id, this.Count);
    sift(this.#coroutines, (coroutine) => this.#step(coroutine));
    // Set only after all steps, so a coroutine started by a step finds the flag still true and
    // doesn't register a second pass, which would step everything twice a tick.
    this.#running = this.Count > 0;
    if (!this.#running) ZYRRoot.I.SyncCoInfo(this.Id, 0);
    return this.#running;
  }

  #step(coroutine: ZYRCoroutine): boolean {
    const root = ZYRRoot.I;
    root.steppedManager = this.name;
    try {
      return !coroutine.Next().done;
    } catch (error) {
      console.error(`ZYRCoroutineMgr co:${this.name} err:`, error);
      // Counts as finished, so one failure drops this coroutine and the rest of the pass goes on.
      return false;
    } finally {
      root.steppedManager = '';
    }
  }
}
