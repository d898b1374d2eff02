/** Entries in an order that can be changed. */
export class Dictionary<K, V> {
  #entries = new Map<K, V>();

  get keys(): K[] {
    return [...this.#entries.keys()];
  }

  get values(): V[] {
    return [...this.#entries.values()];
  }

  get length(): number {
    return this.#entries.size;
  }

  set(key: K, value: V): void {
    this.#entries.set(key, value);
  }

  get(key: K): V | null {
    return this.#entries.get(key) ?? null;
  }

  indexOf(key: K): number {
    return this.keys.indexOf(key);
  }

  contains(key: K): boolean {
    return this.#entries.has(key);
  }

  remove(key: K): boolean {
    return this.#entries.delete(key);
  }

  /** Takes the first entry away and gives its value. */
  shift(): V | null {
    const [first] = this.#entries;
    if (!first) return null;
    this.remove(first[0]);
    return first[1];
  }

  clear(): void {
    this.#entries.clear();
  }

  sort(compare: (a: V, b: V) => number): void {
    this.#entries = new Map([...this.#entries].sort(([, a], [, b]) => compare(a, b)));
  }

  /** Drops entries with nothing, 0, false or an empty text. */
  cleanNull(): void {
    this.#entries = new Map([...this.#entries].filter(([, value]) => value));
  }
}
