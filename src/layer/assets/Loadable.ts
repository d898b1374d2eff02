import { guarded } from '../guarded';
import { Downloads } from './Downloads';

/** Called with what was loaded, or with the reason why it was not. */
export type Loaded<T> = (error: Error | null, value: T | null) => void;

/** Something to download once for all who ask. What is loaded is given within the call; all else comes later. */
export class Loadable<T> {
  #value: T | null = null;
  #waiting: Loaded<T>[] = [];

  constructor(
    private readonly download: () => Promise<T>,
    private readonly isAtHand = () => false,
  ) {}

  get value(): T | null {
    return this.#value;
  }

  load(done: Loaded<T>): void {
    if (this.#value !== null) {
      done(null, this.#value);
      return;
    }
    this.#waiting.push(done);
    if (this.#waiting.length > 1) return;
    const end: Loaded<T> = (error, value) => this.#end(error, value);
    if (this.isAtHand()) Downloads.gInst().start(this.download, end);
    else Downloads.gInst().add(this.download, end);
  }

  /** Forgets what was loaded; the next request downloads it again. */
  drop(): void {
    this.#value = null;
  }

  #end(error: Error | null, value: T | null): void {
    this.#value = value;
    const waiting = this.#waiting;
    this.#waiting = [];
    for (const done of waiting) guarded(() => done(error, value));
  }
}
