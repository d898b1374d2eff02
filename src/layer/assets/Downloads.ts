import { Singleton } from '../run';
import { Clock, FRAME_SECONDS } from '../time/Clock';
import type { Loaded } from './Loadable';

const AT_ONCE = 8;
const NEW_IN_A_FRAME = 2;

/** Lets only a few downloads run at a time, so that a screen's first pictures aren't starved by its last. */
export class Downloads extends Singleton {
  /** That of this run: what arrives after its end is nobody's any more. */
  #clock = Clock.gInst();
  #waiting: (() => void)[] = [];
  #idlers: (() => void)[] = [];
  #running = 0;
  #startedInFrame = 0;

  get busy(): boolean {
    return this.#running + this.#waiting.length > 0;
  }

  /** Ends when nothing is on its way. */
  async idle(): Promise<void> {
    while (this.busy) await new Promise<void>((end) => this.#idlers.push(end));
  }

  /** Downloads in its turn; the answer never comes within this call. */
  add<T>(download: () => Promise<T>, done: Loaded<T>): void {
    this.#waiting.push(() => this.start(download, done));
    this.#startNext();
  }

  /** The same at once, for what needs no request. */
  start<T>(download: () => Promise<T>, done: Loaded<T>): void {
    this.#running++;
    const end: Loaded<T> = (error, value) => {
      this.#clock.after(0, () => {
        this.#running--;
        this.#startNext();
        done(error, value);
        if (!this.busy) for (const end of this.#idlers.splice(0)) end();
      });
    };
    download().then(
      (value) => end(null, value),
      (reason) => end(reason instanceof Error ? reason : new Error(String(reason)), null),
    );
  }

  #startNext(): void {
    while (this.#waiting.length && this.#running < AT_ONCE && this.#startedInFrame < NEW_IN_A_FRAME) {
      if (this.#startedInFrame === 0) this.#clock.after(FRAME_SECONDS * 1000, () => this.#nextFrame());
      this.#startedInFrame++;
      this.#waiting.shift()?.();
    }
  }

  #nextFrame(): void {
    this.#startedInFrame = 0;
    this.#startNext();
  }
}
