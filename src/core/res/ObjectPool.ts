import { Singleton } from '@/layer/run';
import type { UIObject } from '@/layer/tree/UIObject';

/** Objects of one class that come and go often wait here for their next use, the oldest first. */
export abstract class ObjectPool<T extends UIObject> extends Singleton {
  protected abstract maxSize: number;
  #waiting: T[] = [];

  protected abstract make(): T;

  get(): T {
    return this.#waiting.shift() ?? this.make();
  }

  /** Takes it off the screen. One too many is disposed. */
  recycle(object: T): void {
    object.removeFromParent();
    if (this.#waiting.length < this.maxSize) this.#waiting.push(object);
    else object.dispose();
  }

  clear(): void {
    for (const object of this.#waiting.splice(0)) object.dispose();
  }
}
