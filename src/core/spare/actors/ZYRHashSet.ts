/** Members that differ in their text form; whole numbers first, then in the order in which they came. */
export class ZYRHashSet<T> {
  #members = new Map<string, T>();

  get count(): number {
    return this.#members.size;
  }

  set(member: T): void {
    if (!this.contains(member)) this.#members.set(String(member), member);
  }

  remove(member: T): void {
    this.#members.delete(String(member));
  }

  contains(member: T): boolean {
    return this.#members.has(String(member));
  }

  /** Ends at the first call that gives false. */
  foreach(visit: (member: T) => unknown): void {
    this.toList().every((member) => visit(member) !== false);
  }

  toList(): T[] {
    const entries = [...this.#members];
    const numbers = entries.filter(([text]) => isWhole(text)).sort(([a], [b]) => Number(a) - Number(b));
    return [...numbers, ...entries.filter(([text]) => !isWhole(text))].map(([, member]) => member);
  }
}

function isWhole(text: string): boolean {
  return /^(0|[1-9]\d*)$/.test(text);
}
