/** Tells when all that was asked so far has been answered: the server answers in order, heartbeats too. */
export class Echo {
  /** Heartbeats on their way. */
  #beats = 0;
  #beatsLeft = 0;

  constructor(private readonly heard: () => void) {}

  /** Whether an answer is on its way. */
  get awaited(): boolean {
    return this.#beats > 0;
  }

  beat(): void {
    this.#beats++;
  }

  hear(): void {
    this.#beats = Math.max(0, this.#beats - 1);
    if (this.#beatsLeft && !--this.#beatsLeft) this.heard();
  }

  /** From the latest heartbeat on; what was awaited before is told with it. */
  await(): void {
    this.#beatsLeft = this.#beats;
  }

  /** The line is gone, and with it what was on its way. */
  lose(): void {
    this.#beats = this.#beatsLeft = 0;
  }
}
