import type { PageController } from '../pages/PageController';

/** The entries that are selected, by their index, whether their rows are built or not. */
export class ListSelection {
  mode: 'none' | 'one' | 'several' = 'one';
  #indexes = new Set<number>();
  #controller: PageController | null = null;

  constructor(private readonly changed: () => void) {}

  /** In ascending order. */
  get indexes(): number[] {
    return [...this.#indexes].sort((a, b) => a - b);
  }

  /** The first selected entry, or -1. */
  get index(): number {
    return this.indexes[0] ?? -1;
  }
  /** Selects one entry alone; -1 clears. */
  set index(index: number) {
    this.#set(index < 0 ? [] : [index]);
  }

  has(index: number): boolean {
    return this.#indexes.has(index);
  }

  add(index: number): void {
    this.#set([...this.#indexes, index]);
  }

  remove(index: number): void {
    this.#set([...this.#indexes].filter((other) => other !== index));
  }

  clear(): void {
    this.#set([]);
  }

  /** What a tap on a row does. */
  tap(index: number): void {
    if (this.mode === 'one') this.index = index;
    if (this.mode === 'several') {
      if (this.has(index)) this.remove(index);
      else this.add(index);
    }
  }

  /** From now on the selected entry and the controller's page are the same. */
  follow(controller: PageController | null): void {
    this.#controller?._followers.delete(this.#show);
    this.#controller = controller;
    controller?._followers.add(this.#show);
    if (controller) this.#show(controller.selectedIndex);
  }

  #show = (index: number): void => {
    this.#indexes = new Set(index < 0 ? [] : [index]);
    this.changed();
  };

  #set(indexes: readonly number[]): void {
    this.#indexes = new Set(indexes);
    this.changed();
    if (this.#controller) this.#controller.selectedIndex = this.index;
  }
}
