/*
 * Gives an actor coroutines and loops that run in its name. Coroutines go through one manager,
 * made at the first start and kept from then on, while loops are handed straight to the root with
 * the actor as their owner. DelayCall joins the coroutines to ContextId, so that a sleep in
 * between drops the call.
 */
import type { Task, TaskCallback } from '@/core/coroutine/ZYRCoroutine';
import { ZYRCoroutineMgr } from '@/core/coroutine/ZYRCoroutineMgr';
import type { LoopOwner } from '@/core/coroutine/ZYRLoop';
import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { ZYRWaitForSeconds } from './ZYRCoroutineGenerators';

/** The coroutines and loops of an actor, which rest while it sleeps. */
export abstract class ActorFuncs implements LoopOwner {
  abstract readonly Id: string;
  abstract readonly IsAwake: boolean;
  abstract readonly IsValid: boolean;
  /** Raised by every sleep. */
  ContextId = 0;
  /**
   * Null until the first StartCoroutine, so that StopCoroutine before it does nothing.
   */
  #manager: ZYRCoroutineMgr | null = null;

  StartCoroutine(task: Task, callback?: TaskCallback, target?: unknown): string {
    this.#manager ??= new ZYRCoroutineMgr(this.Id, this);
    return this.#manager.StartCoroutine(task, callback, target);
  }

  StopCoroutine(id: string): void {
    this.#manager?.StopCoroutine(id);
  }

  /** Runs at the same pace as any other. */
  StartFrameCoroutine(task: Task, callback?: TaskCallback, target?: unknown): string {
    return this.StartCoroutine(task, callback, target);
  }

  StopFrameCoroutine(id: string): void {
    this.StopCoroutine(id);
  }

  StartFrameLoop(func: () => boolean): void {
    ZYRRoot.I.__StartFrameLoop(this, func);
  }

  StartFastLoop(func: () => boolean): void {
    ZYRRoot.I.__StartFastLoop(this, func);
  }

  StartSlowLoop(func: () => boolean): void {
    ZYRRoot.I.__StartSlowLoop(this, func);
  }

  /** Calls a function unless the actor falls asleep before. */
  DelayCall(seconds: number, call: () => void): void {
    // ContextId is read here, at the request, and not when the coroutine first runs. Asked for at
    // 2, the call is dropped once a sleep has made it 3, even if the actor is awake again by then.
    this.StartCoroutine(this.#callUnlessSlept(this.ContextId, seconds, call));
  }

  *#callUnlessSlept(contextId: number, seconds: number, call: () => void): Generator<unknown, void> {
    yield* ZYRWaitForSeconds(seconds);
    if (this.ContextId === contextId) call();
  }
}
