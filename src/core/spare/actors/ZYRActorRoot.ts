import { largestFirst } from '@/core/coroutine/largestFirst';
import type { Task } from '@/core/coroutine/ZYRCoroutine';
import { ZYRCoroutineMgr } from '@/core/coroutine/ZYRCoroutineMgr';
import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { ZYRTypeCheck } from '@/core/coroutine/ZYRTypeCheck';
import { forget, perRun } from '@/layer/run';
import { delegate } from './delegate';
import { type ZYRActor, ZYRActorState } from './ZYRActor';
import { type ActorClass, ZYRActorFactory } from './ZYRActorFactory';
import { type ZYRActorLoader, ZYRLoaderFallback } from './ZYRActorLoader';
import { ZYRLog } from './ZYRLog';
import { ZYRNamedLock } from './ZYRNamedLock';

/** By type name. They fill while the classes load. */
const factories = new Map<string, ZYRActorFactory>();

interface GlobalParams {
  /** Seconds of sleep after which an actor is cleaned up. */
  ActorDestroyDelay: number;
  /** Decides for loaders that don't; without it they are tried again. */
  ActorLoaderFallback: (() => Task<ZYRLoaderFallback>) | null;
}

/** Makes actors on demand, one for each type and name, and cleans them up. */
export class ZYRActorRoot {
  static get I(): ZYRActorRoot {
    return perRun(ZYRActorRoot);
  }

  readonly lock = new ZYRNamedLock();
  /** Runs in place of a restart. */
  RedirectRestart: (() => Task) | null = null;
  #mainType: ActorClass | null = null;
  #actors = new Map<string, ZYRActor>();
  #params: GlobalParams = { ActorDestroyDelay: 10, ActorLoaderFallback: null };

  set GlobalParams(params: Partial<GlobalParams>) {
    Object.assign(this.#params, params);
  }

  RegActor(Class: ActorClass): void {
    factories.set(ZYRTypeCheck.GetTypeName(Class), new ZYRActorFactory(Class));
  }

  /** Starts with the type of the actor that leads the others. */
  Go(mainType: ActorClass | null = null): void {
    this.#mainType = mainType;
    ZYRLog.I.Go();
    console.log('ZYRRoot Go');
  }

  Log(...items: unknown[]): void {
    console.log('ACTOR', ...items);
  }

  *_GetActor<T extends ZYRActor>(Class: ActorClass<T>, name = '_'): Generator<unknown, T | undefined> {
    const known = yield* this.TryGetActor(Class, name);
    if (known) return known;
    const type = ZYRTypeCheck.GetTypeName(Class);
    const factory = factories.get(type) as ZYRActorFactory<T> | undefined;
    if (!factory) {
      console.error('不存在的演员类型', type);
      return undefined;
    }
    const actor = factory.CreateInst(name);
    this.#actors.set(actor.Id, actor);
    yield* this.#load(actor);
    yield* actor.__Init();
    return actor;
  }

  /** Waits for an actor that is still being made; gives none that is destroyed. */
  *TryGetActor<T extends ZYRActor>(Class: ActorClass<T>, name = '_'): Generator<unknown, T | undefined> {
    for (;;) {
      const actor = this.#actors.get(`${ZYRTypeCheck.GetTypeName(Class)}__${name}`) as T | undefined;
      if (!actor || actor.isDestroyed) return undefined;
      if (actor.State !== null && actor.IsValid) {
        actor.Beat();
        return actor;
      }
      yield;
    }
  }

  /** Starts all actors anew. */
  *Restart(): Generator<unknown, void> {
    const mainType = this.#mainType;
    const go = () => {
      console.log('ZYRRoot Restart Go');
      ZYRActorRoot.I.Go(mainType);
    };
    yield* this.RedirectRestart ? delegate(this.RedirectRestart()) : this.Reset(go);
  }

  /** Ends all actors, coroutines and hooks, and calls back once the new root stands. */
  *Reset(callback: () => void): Generator<unknown, void> {
    ZYRLog.I.Reset();
    forget(ZYRActorRoot);
    ZYRRoot.I.renew();
    callback();
    yield;
    console.error('!!!!!!Reset!!!!!');
  }

  /** Destroys the actors that have slept for long enough. */
  GC(): void {
    for (const actor of [...this.#actors.values()].filter((actor) => this.#isDue(actor))) actor.__Destroy();
  }

  DumpActor(detail: boolean): void {
    const counts = new Map<string, number>();
    for (const { ActorType } of this.#actors.values())
      counts.set(ActorType, (counts.get(ActorType) ?? 0) + 1);
    console.log(`==dump actor begin== type count:${counts.size} inst count:${this.#actors.size}`);
    if (!detail) return;
    for (const [type, count] of largestFirst(counts)) console.log(`actor type:${type}  count:${count}`);
  }

  DumpAll(detail: boolean): void {
    ZYRRoot.I.DumpLoop(detail);
    ZYRRoot.I.DumpCoroutine(detail);
    this.DumpActor(detail);
  }

  #isDue(actor: ZYRActor): boolean {
    if (actor.State !== ZYRActorState.Sleep || actor.TargetState !== null || actor.IsCacheing) return false;
    const delay = actor.params.DestroyDelay ?? this.#params.ActorDestroyDelay;
    const slept = ZYRRoot.I.LostTime - actor.LastCallTime;
    return !this.lock.IsLocked(actor.Id) && delay >= 0 && slept > delay;
  }

  *#load(actor: ZYRActor): Generator<unknown, void> {
    const manager = new ZYRCoroutineMgr(`DoLoader_Load_${actor.Id}`, ZYRRoot.I);
    for (const loader of Object.values(actor.params.Loaders ?? {})) {
      manager.StartCoroutine(this.#loadUntilDone(actor, loader));
    }
    while (manager.Count > 0) yield;
  }

  *#loadUntilDone(actor: ZYRActor, loader: ZYRActorLoader): Generator<unknown, void> {
    while (!(yield* delegate(loader.Load()))) {
      const decide = loader.GetFallbackFunc() ?? this.#params.ActorLoaderFallback;
      if (decide && (yield* delegate(decide())) === ZYRLoaderFallback.Restart) {
        console.error('加载Loader失败，重启', actor.ActorType, actor.ActorName);
        yield* this.Restart();
        return;
      }
      console.error('加载Loader失败，重试', actor.ActorType, actor.ActorName);
      // One attempt a tick: a loader that fails at once must not hold up the game.
      yield;
    }
  }
}
