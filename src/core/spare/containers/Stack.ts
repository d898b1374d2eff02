/*
 * Stacks elements at the end of a doubly linked list, whose tail keeps pushing and popping quick
 * at any size.
 */
import { DoublyLinkedList } from './DoublyLinkedList';
import type { Equals } from './LinkedList';

export class Stack<T> {
  #items: DoublyLinkedList<T>;

  constructor(equals?: Equals<T>) {
    this.#items = new DoublyLinkedList(equals);
  }

  push(element: T): void {
    this.#items.push(element);
  }

  pop(): T | undefined {
    // An empty stack asks for -1, and the list's null becomes undefined.
    return this.#items.removeAt(this.size() - 1) ?? undefined;
  }

  peek(): T | undefined {
    return this.#items.getTail()?.element;
  }

  size(): number {
    return this.#items.size();
  }

  isEmpty(): boolean {
    return this.#items.isEmpty();
  }

  clear(): void {
    this.#items.clear();
  }

  toString(): string {
    return this.#items.toString();
  }
}
