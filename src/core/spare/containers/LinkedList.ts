/**
 * Keeps elements in a chain of nodes with a count beside it. `insert` and `removeAt` find the node
 * before the place and leave the rewiring to `link` and `unlink`, which a subclass can extend
 * together with `createNode`. Searching and printing go through `toArray`.
 */
export class LinkedNode<T> {
  next: this | null = null;

  constructor(readonly element: T) {}
}

export type Equals<T> = (a: T, b: T) => boolean;

export class LinkedList<T, Node extends LinkedNode<T> = LinkedNode<T>> {
  protected head: Node | null = null;
  protected count = 0;

  constructor(private readonly equals: Equals<T> = (a, b) => a === b) {}

  push(element: T): void {
    this.insert(element, this.count);
  }

  insert(element: T, index: number): boolean {
    // An index equal to the count is allowed and appends, which is how `push` works.
    if (index < 0 || index > this.count) return false;
    // For index 0 this asks for -1 and gets null, which `link` takes as the beginning.
    const previous = this.getElementAt(index - 1);
    this.link(this.createNode(element), previous, previous ? previous.next : this.head);
    this.count++;
    return true;
  }

  getElementAt(index: number): Node | null {
    if (index < 0 || index >= this.count) return null;
    let node = this.head;
    for (let left = index; left > 0 && node; left--) node = node.next;
    return node;
  }

  remove(element: T): T | null | undefined {
    // An element not found has index -1, for which `removeAt` gives undefined.
    return this.removeAt(this.indexOf(element));
  }

  removeAt(index: number): T | null | undefined {
    const node = this.getElementAt(index);
    if (!node) return undefined;
    this.unlink(node, this.getElementAt(index - 1));
    this.count--;
    return node.element;
  }

  indexOf(element: T): number {
    return this.toArray().findIndex((other) => this.equals(element, other));
  }

  clear(): void {
    this.head = null;
    this.count = 0;
  }

  getHead(): Node | null {
    return this.head;
  }

  isEmpty(): boolean {
    return this.count === 0;
  }

  size(): number {
    return this.count;
  }

  toArray(): T[] {
    const elements: T[] = [];
    for (let node = this.head; node; node = node.next) elements.push(node.element);
    return elements;
  }

  toString(): string {
    return this.toArray().join();
  }

  protected createNode(element: T): Node {
    // The cast holds for the plain node only, so a subclass with its own node type must override
    // this.
    return new LinkedNode(element) as Node;
  }

  protected link(node: Node, previous: Node | null, next: Node | null): void {
    node.next = next;
    if (previous) previous.next = node;
    else this.head = node;
  }

  /**
   * The node keeps its own `next`, which DoublyLinkedList still reads after this call.
   */
  protected unlink(node: Node, previous: Node | null): void {
    if (previous) previous.next = node.next;
    else this.head = node.next;
  }
}
