/*
 * Keeps texts by key in a map that lives as long as the object, and answers null for a missing
 * key.
 */
import type { KeyValueStore } from './Host';

export class MemoryStore implements KeyValueStore {
  #texts = new Map<string, string>();

  getItem(key: string): string | null {
    return this.#texts.get(key) ?? null;
  }

  setItem(key: string, text: string): void {
    this.#texts.set(key, String(text));
  }

  removeItem(key: string): void {
    this.#texts.delete(key);
  }

  clear(): void {
    this.#texts.clear();
  }
}
