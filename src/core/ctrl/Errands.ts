/** A request that has to arrive. */
interface Errand {
  readonly id: number;
  readonly fields: object;
  /** The answers to heartbeats that come before the zone has it for certain. */
  beats: number;
}

/**
 * What has to arrive, though the line may be dead long before anybody notices. The zone answers in order, so the answer
 * to a later heartbeat tells that all before it has arrived.
 */
export class Errands {
  #errands: Errand[] = [];
  /** Heartbeats on their way. */
  #beats = 0;
  /** From the loss of the line until the player is in the game again. */
  #isLost = false;

  get isEmpty(): boolean {
    return this.#errands.length === 0;
  }

  add(id: number, fields: object): void {
    this.#errands.push({ id, fields, beats: this.#isLost ? Number.POSITIVE_INFINITY : this.#beats + 1 });
  }

  beat(): void {
    this.#beats++;
  }

  hear(): void {
    this.#beats = Math.max(0, this.#beats - 1);
    for (const errand of this.#errands) errand.beats--;
    this.#errands = this.#errands.filter(({ beats }) => beats > 0);
  }

  /** No heartbeat of the next line tells of what was sent over this one. */
  lose(): void {
    this.#isLost = true;
    this.#beats = 0;
    for (const errand of this.#errands) errand.beats = Number.POSITIVE_INFINITY;
  }

  /** All that may not have arrived, in order, for the line that stands now. */
  takeAll(): readonly Errand[] {
    this.#isLost = false;
    return this.#errands.splice(0);
  }
}
