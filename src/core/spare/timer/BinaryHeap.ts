/*
 * Keeps a binary heap in an array, where the children of place i are at 2i + 1 and 2i + 2. `#put`
 * writes a node and its index together, and `contains` relies on that to find a node without a
 * search. Adding, removing and changing all end in `update`, which restores the order.
 */
import type { HeapNode } from './HeapNode';

/** The least node first. Each node knows its place, so that it can leave or move. */
export class BinaryHeap<T extends HeapNode> {
  #nodes: T[] = [];

  get count(): number {
    return this.#nodes.length;
  }

  get empty(): boolean {
    return this.count === 0;
  }

  push(node: T): void {
    this.#put(node, this.count);
    this.update(node);
  }

  pop(): T | undefined {
    const top = this.top();
    if (top) this.remove(top);
    return top;
  }

  top(): T | undefined {
    return this.#nodes[0];
  }

  get(index: number): T | undefined {
    return this.#nodes[index];
  }

  contains(node: T): boolean {
    // Comparing the node itself also rules out an index left over from before `clear`.
    return this.#nodes[node.index] === node;
  }

  remove(node: T): void {
    if (!this.contains(node)) return;
    const { index } = node;
    // The last node fills the gap, so the array stays without holes.
    const last = this.#nodes.pop() as T;
    node.index = -1;
    if (last === node) return;
    this.#put(last, index);
    this.update(last);
  }

  /** Moves a node whose order has changed to its new place. */
  update(node: T): boolean {
    if (!this.contains(node)) return false;
    // The node may be too low or too high, so both ways are tried.
    this.#rise(node);
    this.#sink(node);
    return true;
  }

  clear(): void {
    this.#nodes = [];
  }

  #rise(node: T): void {
    for (;;) {
      // At the top this is place -1, which holds nothing and ends the climb.
      const parent = this.#nodes[(node.index - 1) >> 1];
      if (!parent || !node.lessThan(parent)) return;
      this.#swap(node, parent);
    }
  }

  #sink(node: T): void {
    for (;;) {
      const left = this.#nodes[2 * node.index + 1];
      const right = this.#nodes[2 * node.index + 2];
      // The lesser child must move up, or it would end below its greater sibling.
      const child = left && right?.lessThan(left) ? right : left;
      if (!child?.lessThan(node)) return;
      this.#swap(node, child);
    }
  }

  #swap(a: T, b: T): void {
    const { index } = a;
    this.#put(a, b.index);
    this.#put(b, index);
  }

  #put(node: T, index: number): void {
    this.#nodes[index] = node;
    node.index = index;
  }
}
