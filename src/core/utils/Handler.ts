import type { Listener } from '@/layer/events/Emitter';

/** A method bound to its caller and first arguments, handed to dialogs and rows. */
export class Handler {
  #method: Listener | null;

  private constructor(
    private readonly caller: unknown,
    method: Listener,
    private readonly args: readonly unknown[],
    private readonly once: boolean,
  ) {
    this.#method = method;
  }

  static create(caller: unknown, method: Listener, args: readonly unknown[] = [], once = false): Handler {
    return new Handler(caller, method, args, once);
  }

  run(): unknown {
    return this.#call(this.args);
  }

  /** Runs with one more argument. */
  runWith(value: unknown): unknown {
    return this.#call([...this.args, value]);
  }

  /** From now on it does nothing. */
  recover(): void {
    this.#method = null;
  }

  #call(args: readonly unknown[]): unknown {
    const method = this.#method;
    if (this.once) this.recover();
    return method?.call(this.caller, ...args);
  }
}
