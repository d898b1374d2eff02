import { UIPackages } from '../layout/UIPackages';
import type { UIObject } from '../tree/UIObject';

/** Rows that were taken off wait here for other entries. */
export class RowPool {
  #spare = new Map<string, UIObject[]>();
  #addresses = new WeakMap<UIObject, string>();

  take(address: string): UIObject {
    const row = this.#spare.get(address)?.pop() ?? UIPackages.gInst().createAt(address);
    this.#addresses.set(row, address);
    return row;
  }

  /** Whether a row can show entries of this address; those that the layout has placed can. */
  suits(row: UIObject, address: string): boolean {
    return (this.#addresses.get(row) ?? address) === address;
  }

  give(row: UIObject, address: string): void {
    const from = this.#addresses.get(row) ?? address;
    const spare = this.#spare.get(from) ?? [];
    this.#spare.set(from, [...spare, row]);
  }

  dispose(): void {
    for (const rows of this.#spare.values()) for (const row of rows) row.dispose();
    this.#spare.clear();
  }
}
