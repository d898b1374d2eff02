/**
 * What browsers of 2020 lack: the first thing that the game loads. Of the language `lib` in `tsconfig.json` names
 * nothing newer; what pages have besides, no type tells.
 */

type Test = (value: unknown, index: number, list: unknown[]) => unknown;

/**
 * Turns an index that may count from the end into a plain one: -1 in a list of 3 gives 2. NaN
 * counts as 0. The result can lie outside the list, where at reads undefined.
 */
function placeOf(index: number, { length }: unknown[]): number {
  const place = Math.trunc(index) || 0;
  return place < 0 ? length + place : place;
}

/**
 * These rely just on length, indices, slice, reverse and sort, which arrays and typed arrays
 * share; slice keeps the kind of list.
 */
const lists = {
  at(this: unknown[], index: number) {
    return this[placeOf(index, this)];
  },
  findLast(this: unknown[], test: Test) {
    // Without a match the index is -1, which reads as undefined.
    return this[this.findLastIndex(test)];
  },
  findLastIndex(this: unknown[], test: Test) {
    let index = this.length - 1;
    while (index >= 0 && !test(this[index], index, this)) index--;
    return index;
  },
  toReversed(this: unknown[]) {
    return this.slice().reverse();
  },
  toSorted(this: unknown[], compare?: (a: unknown, b: unknown) => number) {
    return this.slice().sort(compare);
  },
  with(this: unknown[], index: number, value: unknown) {
    const copy = this.slice();
    copy[placeOf(index, this)] = value;
    return copy;
  },
};

provide(Array.prototype, {
  ...lists,
  // For arrays alone, as typed arrays have no splice.
  toSpliced(this: unknown[], ...change: [number, number, ...unknown[]]) {
    const copy = this.slice();
    copy.splice(...change);
    return copy;
  },
});
// The prototype that all kinds of typed arrays inherit from, so one call serves them all.
provide(Object.getPrototypeOf(Uint8Array.prototype), lists);
// Indexing works on strings too, by UTF-16 units.
provide(String.prototype, { at: lists.at });
provide(Object, {
  // The build makes `Object.hasOwn` of `hasOwnProperty`.
  hasOwn: (object: object, key: PropertyKey) => Object.getOwnPropertyDescriptor(object, key) !== undefined,
});
provide(URL, {
  canParse(address: string, base?: string) {
    try {
      return Boolean(new URL(address, base));
    } catch {
      return false;
    }
  },
});
provide(AbortSignal, {
  timeout(ms: number) {
    const timer = new AbortController();
    setTimeout(() => timer.abort(), ms);
    return timer.signal;
  },
});

/**
 * Adds only what is missing, inherited members included, so a browser's own functions stay.
 * Properties defined this way are not enumerable, which keeps them out of for-in loops over
 * arrays.
 */
function provide(to: object, functions: Readonly<Record<string, unknown>>): void {
  for (const [name, value] of Object.entries(functions))
    if (!(name in to)) Object.defineProperty(to, name, { value, configurable: true, writable: true });
}
