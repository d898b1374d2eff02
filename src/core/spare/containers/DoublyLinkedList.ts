/*
 * Adds backward links and a tail to the single list. Inserting and removing stay in the base
 * class, which calls `link` and `unlink`; the overrides here keep `prev` and the tail in step.
 */
import { LinkedList, LinkedNode } from './LinkedList';

export class DoublyNode<T> extends LinkedNode<T> {
  prev: this | null = null;
}

/** Reaches its end as fast as its beginning. */
export class DoublyLinkedList<T> extends LinkedList<T, DoublyNode<T>> {
  #tail: DoublyNode<T> | null = null;

  getTail(): DoublyNode<T> | null {
    return this.#tail;
  }

  override getElementAt(index: number): DoublyNode<T> | null {
    // The nearer end is the start: of six elements, index 4 is one step back from the tail.
    // Indexes out of range go to the base, which gives null.
    if (index <= this.count / 2 || index >= this.count) return super.getElementAt(index);
    let node = this.#tail;
    for (let left = this.count - 1 - index; left > 0 && node; left--) node = node.prev;
    return node;
  }

  override removeAt(index: number): T | null {
    return super.removeAt(index) ?? null;
  }

  override clear(): void {
    super.clear();
    this.#tail = null;
  }

  protected override createNode(element: T): DoublyNode<T> {
    return new DoublyNode(element);
  }

  protected override link(
    node: DoublyNode<T>,
    previous: DoublyNode<T> | null,
    next: DoublyNode<T> | null,
  ): void {
    super.link(node, previous, next);
    node.prev = previous;
    // A node without a next one is the last.
    if (next) next.prev = node;
    else this.#tail = node;
  }

  protected override unlink(node: DoublyNode<T>, previous: DoublyNode<T> | null): void {
    super.unlink(node, previous);
    if (node.next) node.next.prev = previous;
    else this.#tail = previous;
  }
}
