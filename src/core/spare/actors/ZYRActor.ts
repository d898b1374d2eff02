/*
 * Carries an actor through its life on a state machine. After construction the params are filled
 * in, __Init moves it to Awake and runs OnStart, Sleep and Awake then switch it to and fro, and
 * __Destroy ends it by way of OnDestory. A change may still be under way, so IsAwake and
 * isDestroyed look at the target state as well as the current one. Each sleep, wake and Beat notes
 * the time from which the clean-up counts.
 */
import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { ZYRTypeCheck } from '@/core/coroutine/ZYRTypeCheck';
import { ActorFuncs } from './ActorFuncs';
import type { ZYRActorLoader } from './ZYRActorLoader';
import { ZYRStateMachine } from './ZYRStateMachine';

export enum ZYRActorState {
  Load,
  Awake,
  Sleep,
  Destroyed,
}

export interface ActorParams {
  readonly Loaders?: Readonly<Record<string, ZYRActorLoader>>;
  /** Seconds of sleep after which it is cleaned up; below 0 never. */
  readonly DestroyDelay?: number;
}

/** Something that is made on demand, sleeps, wakes and is cleaned up. Its coroutines rest while it sleeps. */
export class ZYRActor extends ActorFuncs {
  readonly ActorType = ZYRTypeCheck.GetClassName(this);
  readonly Id: string;
  /** Asked for once, when the actor has been made. */
  params: ActorParams = {};
  /**
   * On the clock of ZYRRoot's LostTime. With a delay of 10 and a last call at 100, the actor is
   * due once that clock is past 110.
   */
  LastCallTime = 0;
  IsValid = true;
  /** Held from the clean-up. */
  IsCacheing = false;
  #machine: ZYRStateMachine;

  constructor(readonly ActorName = '') {
    super();
    // ZYRActorRoot builds the same "type__name" text to find an actor again, so the two forms must
    // stay alike.
    this.Id = `${this.ActorType}__${ActorName}`;
    // States change while the actor sleeps, too.
    this.#machine = new ZYRStateMachine({ Id: this.Id, IsAwake: true, IsValid: true });
    const { Awake, Sleep, Destroyed } = ZYRActorState;
    for (const stateName of [Awake, Sleep, Destroyed]) this.#machine.RegState({ stateName });
    this.#machine.RegAction({
      inState: [Awake, Sleep],
      outState: [Destroyed],
      action: () => this.OnDestory(),
    });
    this.#machine.RegAction({ inState: [Awake], outState: [Sleep] });
    this.#machine.RegAction({ inState: [Sleep], outState: [Awake] });
  }

  get State(): ZYRActorState | null {
    return this.#machine.State;
  }

  get TargetState(): ZYRActorState | null {
    return this.#machine.TargetState;
  }

  get IsAwake(): boolean {
    const { Awake, Sleep, Destroyed } = ZYRActorState;
    // An actor on its way to sleep or to its end no longer counts as awake, though its state is
    // still Awake.
    return this.State === Awake && this.TargetState !== Sleep && this.TargetState !== Destroyed;
  }

  get isDestroyed(): boolean {
    return this.State === ZYRActorState.Destroyed || this.TargetState === ZYRActorState.Destroyed;
  }

  GetActorParams(): ActorParams {
    return {};
  }

  *OnStart(): Generator<unknown, void> {}

  *OnDestory(): Generator<unknown, void> {}

  /**
   * Holds for one sleep only, as the next Awake clears it.
   */
  CacheOnce(): void {
    this.IsCacheing = true;
  }

  ClearCache(): void {
    this.IsCacheing = false;
  }

  /** Notes that it is still in use. */
  Beat(): void {
    this.LastCallTime = ZYRRoot.I.LostTime;
  }

  Sleep(): void {
    this.Beat();
    // Makes every DelayCall that is still pending miss its context, so none of them fires after a
    // later wake.
    this.ContextId++;
    this.#machine.To(ZYRActorState.Sleep);
  }

  Awake(): void {
    if (this.isDestroyed) {
      console.error("Can't wake up an actor who has been destroyed! actor:", this.Id);
      return;
    }
    this.Beat();
    this.ClearCache();
    this.#machine.To(ZYRActorState.Awake);
  }

  GetAsset(loaderName: string): unknown {
    const { Loaders = {} } = this.params;
    // Own keys only, so that a name such as "toString" isn't taken for a loader.
    const loader = Object.hasOwn(Loaders, loaderName) ? Loaders[loaderName] : undefined;
    if (loader) return loader.Asset;
    throw new Error(
      `ZYRActor GetAsset err! loaderName:${loaderName} actorName:${this.ActorName} actorType:${this.ActorType}`,
    );
  }

  *__Init(): Generator<unknown, void> {
    this.#machine.Go(ZYRActorState.Awake);
    // An error in OnStart is logged and goes no further: whoever asked for the actor still gets
    // it.
    try {
      yield* this.OnStart();
    } catch (error) {
      this.Error('ZYRActor.OnStart', error);
    }
    this.Beat();
  }

  __Destroy(): void {
    // Falls at once, while OnDestory is left to the machine, whose own owner stays valid.
    this.IsValid = false;
    this.#machine.To(ZYRActorState.Destroyed);
  }

  Log(...items: unknown[]): void {
    console.log(this.Id, ...items);
  }

  Warn(...items: unknown[]): void {
    console.warn(this.Id, ...items);
  }

  Error(...items: unknown[]): void {
    console.error(this.Id, ...items);
  }
}
