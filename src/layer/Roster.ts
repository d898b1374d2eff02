/** An ordered list that bears changes while it is walked: what leaves is skipped, what joins waits. */
export class Roster<T extends object> {
  #items: (T | null)[] = [];
  #walks = 0;
  #gaps = false;

  get size(): number {
    return this.#gaps ? this.#items.filter(Boolean).length : this.#items.length;
  }

  add(item: T): void {
    this.#items.push(item);
  }

  remove(item: T): void {
    // An item that was added twice loses only its first place.
    const index = this.#items.indexOf(item);
    if (index < 0) return;
    this.#items[index] = null;
    this.#gaps = true;
    this.#closeGaps();
  }

  clear(): void {
    // fill keeps the length, so a walk under way goes on over nulls and visits nothing more.
    this.#items = this.#items.fill(null);
    this.#gaps = true;
    this.#closeGaps();
  }

  find(matches: (item: T) => boolean): T | undefined {
    return this.#items.find((item) => item !== null && matches(item)) ?? undefined;
  }

  walk(visit: (item: T) => void): void {
    this.#walks++;
    try {
      // The end is fixed before the first visit; what visit adds lies behind it.
      for (let index = 0, end = this.#items.length; index < end; index++) {
        const item = this.#items[index];
        if (item) visit(item);
      }
    } finally {
      // Also runs when visit throws; otherwise the count would stay above 0 and gaps would never
      // close again.
      this.#walks--;
      this.#closeGaps();
    }
  }

  #closeGaps(): void {
    // An outer walk still relies on its index, so only the last walk to end may move items.
    if (this.#walks || !this.#gaps) return;
    this.#items = this.#items.filter(Boolean);
    this.#gaps = false;
  }
}
