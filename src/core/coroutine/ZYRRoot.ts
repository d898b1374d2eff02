import { forget, perRun } from '@/layer/run';
import { largestFirst } from './largestFirst';
import type { Task, TaskCallback } from './ZYRCoroutine';
import { ZYRCoroutineMgr } from './ZYRCoroutineMgr';
import { type LoopOwner, ZYRLoop } from './ZYRLoop';
import { ZYRTypeCheck } from './ZYRTypeCheck';

/** What classes have declared while they loaded. */
const decorators = new Map<string, () => void>();

/** Runs coroutines, one step every 20 ms, and owns the loops that drive them. */
export class ZYRRoot implements LoopOwner {
  static get I(): ZYRRoot {
    return perRun(ZYRRoot);
  }

  readonly Id = 'ZYRRoot';
  readonly IsAwake = true;
  readonly IsValid = true;
  readonly RegSingle = this.Single;
  /** The manager whose coroutine runs now, for error reports. */
  steppedManager = '';

  readonly #frameLoop = new ZYRLoop('Frame', 0);
  readonly #fastLoop = new ZYRLoop('Fast', 0.02);
  readonly #slowLoop = new ZYRLoop('Slow', 1);
  readonly #timedLoops = new Map<string, ZYRLoop>();
  readonly #coroutineCounts = new Map<string, number>();
  readonly #singles = new Map<string, new () => object>();
  #managers = 0;

  get LostTime(): number {
    return this.#frameLoop.LostTime;
  }

  get IntervalTime(): number {
    return this.#frameLoop.IntervalTime;
  }

  /** The one instance of a type. Classes of one name share it. */
  Single<T extends object>(Class: new () => T): T {
    const type = ZYRTypeCheck.GetTypeName(Class);
    const First = (this.#singles.get(type) ?? Class) as new () => T;
    this.#singles.set(type, First);
    return perRun(First);
  }

  /** Calls a function now and after every `renew`. */
  RegDecorator(key: string, declare: () => void): () => void {
    decorators.set(key, declare);
    declare();
    return declare;
  }

  /** Ends all that runs and forgets the single instances; a new root takes over. */
  renew(): void {
    const loops = [this.#fastLoop, this.#slowLoop, this.#frameLoop, ...this.#timedLoops.values()];
    for (const loop of loops) loop.StopAll();
    for (const Class of [ZYRRoot, ...this.#singles.values()]) forget(Class);
    for (const [key, declare] of decorators) ZYRRoot.I.RegDecorator(key, declare);
  }

  /** Starts a task that runs to its end; its callback gets the result and goes on with a task of its own. */
  StartCoroutine(name: string, iter: Task, callback?: TaskCallback, target?: unknown): string {
    return new ZYRCoroutineMgr(name, this).StartCoroutine(iter, callback, target);
  }

  /** Runs at the same pace as any other. */
  StartFrameCoroutine(name: string, iter: Task, callback?: TaskCallback, target?: unknown): string {
    return this.StartCoroutine(name, iter, callback, target);
  }

  /** Calls a function at its own interval as long as it gives true. One loop a name. */
  StartCoroutineWithTime(name: string, func: () => boolean, seconds: number): void {
    if (this.hasTime(name)) return;
    const loop = new ZYRLoop(name, seconds);
    loop.StartLoop({ func });
    this.#timedLoops.set(name, loop);
  }

  StopCoroutineWithTime(name: string): void {
    this.#timedLoops.get(name)?.StopAll();
    this.#timedLoops.delete(name);
  }

  hasTime(name: string): boolean {
    return this.#timedLoops.has(name);
  }

  __StartFrameLoop(actorInst: LoopOwner, func: () => boolean): void {
    this.#frameLoop.StartLoop({ func, actorInst });
  }

  __StartFastLoop(actorInst: LoopOwner, func: () => boolean): void {
    this.#fastLoop.StartLoop({ func, actorInst });
  }

  __StartSlowLoop(actorInst: LoopOwner, func: () => boolean): void {
    this.#slowLoop.StartLoop({ func, actorInst });
  }

  /** Nothing else drives the frame loop. */
  DoFrameLoop(seconds: number): void {
    this.#frameLoop.TimerCallback(seconds);
  }

  nextManagerNumber(): number {
    return ++this.#managers;
  }

  SyncCoInfo(managerId: string, count: number): void {
    if (count > 0) this.#coroutineCounts.set(managerId, count);
    else this.#coroutineCounts.delete(managerId);
  }

  DumpLoop(detail: boolean): void {
    for (const loop of [this.#fastLoop, this.#slowLoop, this.#frameLoop]) loop.Dump(detail);
  }

  DumpCoroutine(detail: boolean): void {
    const counts = largestFirst(this.#coroutineCounts);
    const total = counts.reduce((sum, [, count]) => sum + count, 0);
    console.log(`==dump coroutine begin== mgr count:${counts.length} co count:${total}`);
    if (!detail) return;
    for (const [id, count] of counts) console.log(`coroutineMgr id:${id}  count:${count}`);
  }
}
