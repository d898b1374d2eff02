/*
 * Moves between numbered states, where both staying in a state and going to another may be a task.
 * Requests made with To pass through one lock, find a registered way and store it as the
 * transition; a single loop then steps either the transition's task or, if there is none, the
 * state's own. When a way ends, its target is entered. Go skips the ways and enters a state at
 * once.
 */
import type { Task } from '@/core/coroutine/ZYRCoroutine';
import { ZYRCoroutineMgr } from '@/core/coroutine/ZYRCoroutineMgr';
import type { LoopOwner } from '@/core/coroutine/ZYRLoop';
import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { ZYRLock } from './ZYRLock';

export interface StateRecord {
  readonly stateName: number;
  readonly stateFunc?: () => Task;
  readonly target?: unknown;
}

export interface ActionRecord {
  readonly inState: readonly number[];
  readonly outState: readonly number[];
  readonly action?: (from: number | null, to: number) => Task;
  readonly target?: unknown;
  readonly allowInterrupt?: boolean;
}

/** A way that is being taken. */
interface Transition {
  readonly to: number;
  readonly task: Task | null;
  readonly allowInterrupt?: boolean;
}

/** States and the ways between them, both of which may take time. */
export class ZYRStateMachine {
  static readonly ANY_STATE = -1;

  #states = new Map<number, StateRecord>();
  #actions: ActionRecord[] = [];
  #state: number | null = null;
  /** The work of the state. It rests during a transition. */
  #task: Task | null = null;
  #transition: Transition | null = null;
  #running = false;
  #lock = new ZYRLock();
  #manager: ZYRCoroutineMgr;

  constructor(private readonly owner: LoopOwner) {
    this.#manager = new ZYRCoroutineMgr(owner.Id, owner);
  }

  get State(): number | null {
    return this.#state;
  }

  get TargetState(): number | null {
    return this.#transition?.to ?? null;
  }

  get Transforming(): boolean {
    return this.#running;
  }

  RegState(record: StateRecord): void {
    this.#states.set(record.stateName, record);
  }

  RegAction(record: ActionRecord): void {
    this.#actions.push(record);
  }

  Go(state: number): void {
    this.#enter(state);
    this.#run();
  }

  /** Requests take effect one after the other; an interrupting one need not wait for a way that allows it. */
  To(state: number, interrupt = false): void {
    this.#manager.StartCoroutine(this.#lock.LockRun({ func: () => this.#leaveFor(state, interrupt) }));
  }

  *#leaveFor(state: number, interrupt: boolean): Generator<unknown, void> {
    // A way under way has not changed the state yet, so after an interruption the search below
    // still starts from the state it was leaving.
    while (this.#transition && !(interrupt && this.#transition.allowInterrupt)) yield;
    // The first registered match wins, so a way for ANY_STATE hides later, more exact ones.
    const action = this.#actions.find(
      ({ inState, outState }) => includes(outState, state) && includes(inState, this.#state),
    );
    if (action) {
      const task = action.action?.call(action.target, this.#state, state) ?? null;
      this.#transition = { to: state, task, allowInterrupt: action.allowInterrupt };
      this.#run();
    } else if (state === this.#state) {
      // Giving up the way lets the state's own task go on where it rested, without starting it
      // anew.
      this.#transition = null;
    } else {
      console.error(`无法切换到状态 targetState:${state} currState:${this.#state}`);
    }
  }

  #enter(state: number): void {
    const record = this.#states.get(state);
    if (!record) throw new Error(`Unknown state ${state}`);
    this.#state = state;
    this.#transition = null;
    this.#task = record.stateFunc?.call(record.target) ?? null;
  }

  #run(): void {
    if (this.#running) return;
    this.#running = true;
    ZYRRoot.I.__StartFastLoop(this.owner, () => this.#pass());
  }

  #pass(): boolean {
    const transition = this.#transition;
    // The loop ends with the state's task, and the next way or Go starts it again. At the end of a
    // way it goes on, for the state just entered.
    if (!transition) this.#running = goesOn(this.#task);
    else if (!goesOn(transition.task)) this.#enter(transition.to);
    return this.#running;
  }
}

function includes(states: readonly number[], state: number | null): boolean {
  // Before the first Go the state is null, which matches nothing but ANY_STATE.
  return states.some((known) => known === state || known === ZYRStateMachine.ANY_STATE);
}

/**
 * A missing or failed task counts as finished, so a way whose task throws still leads to its
 * target.
 */
function goesOn(task: Task | null): boolean {
  try {
    return task?.next().done === false;
  } catch (error) {
    console.error(error);
    return false;
  }
}
