const PER_LINE = 4;
const BLANK = 0;

/** Which buffs of a unit have an icon, and how many stacks each of them. */
export class BuffStacks {
  /** By buff; a buff that is gone keeps a count of 0. */
  readonly counts = new Map<number, number>();
  /** In the order in which they came. */
  #shown: readonly number[] = [];

  add(buffId: number, stacks: number): void {
    if (!this.#shown.includes(buffId)) this.#shown = [...this.#shown, buffId];
    this.counts.set(buffId, (this.counts.get(buffId) ?? 0) + stacks);
  }

  take(buffId: number, stacks: number): void {
    const left = Math.max(0, (this.counts.get(buffId) ?? 0) - stacks);
    if (this.counts.has(buffId)) this.counts.set(buffId, left);
    if (!left) this.#shown = this.#shown.filter((shown) => shown !== buffId);
  }

  clear(): void {
    this.counts.clear();
    this.#shown = [];
  }

  /** In lines of four, the one that isn't full on top: blanks, which are 0, fill it up. */
  get icons(): readonly number[] {
    const rest = this.#shown.length % PER_LINE;
    if (this.#shown.length <= PER_LINE || !rest) return this.#shown;
    return this.#shown.toSpliced(rest, 0, ...Array<number>(PER_LINE - rest).fill(BLANK));
  }
}
