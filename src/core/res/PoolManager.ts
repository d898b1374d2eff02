import { Singleton } from '@/layer/run';
import type { UIObject } from '@/layer/tree/UIObject';

/** Keeps objects of the screen for their next use, by the name of their pool. */
export class PoolManager extends Singleton {
  #pools = new Map<string, UIObject[]>();

  /** The object that was put back last. */
  getGObjectInPool(name: string): UIObject | undefined {
    return this.#pools.get(name)?.pop();
  }

  addGObject(name: string, object: UIObject): void {
    const pool = this.#pools.get(name);
    if (pool) pool.push(object);
    else this.#pools.set(name, [object]);
  }
}
