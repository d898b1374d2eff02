import { guarded } from '@/layer/guarded';

type Act = () => void;

/** Tells when a request has been answered, whatever the answer is: the server answers in order, heartbeats too. */
export class Echo {
  /** What waits for the next heartbeat, and for each one that is on its way. */
  #next = new Set<Act>();
  #sent: Set<Act>[] = [];

  constructor(private readonly sendBeat: () => void) {}

  /** Acts once all that is asked by the end of this moment has been answered, unless the line is lost before. */
  after(act: Act): void {
    // One heartbeat follows all that is asked at once.
    if (!this.#next.size) Promise.resolve().then(() => this.#follow());
    for (const acts of this.#sent) acts.delete(act);
    this.#next.add(act);
  }

  awaits(act: Act): boolean {
    return [this.#next, ...this.#sent].some((acts) => acts.has(act));
  }

  #follow(): void {
    if (this.#next.size) this.sendBeat();
  }

  /** A heartbeat has gone out. */
  beat(): void {
    this.#sent.push(this.#next);
    this.#next = new Set();
  }

  hear(): void {
    for (const act of this.#sent.shift() ?? []) guarded(act);
  }

  lose(): void {
    this.#next.clear();
    this.#sent = [];
  }
}
