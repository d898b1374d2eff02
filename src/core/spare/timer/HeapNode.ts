export abstract class HeapNode {
  /** Its place in the heap; -1 once it has left. */
  index = -1;

  abstract lessThan(other: HeapNode): boolean;
}
