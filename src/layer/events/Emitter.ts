import { guarded } from '../guarded';
import { Roster } from '../Roster';

/** Any function can listen; what it is given depends on the event. */
// biome-ignore lint/suspicious/noExplicitAny: listeners of one list take different arguments
export type Listener = (...args: any[]) => unknown;

interface Entry {
  readonly listener: Listener;
  readonly owner: unknown;
}

/** Listeners by event type. The same function with the same owner stands once. */
export class Emitter {
  #entries = new Map<string, Roster<Entry>>();

  on(type: string, listener: Listener, owner?: unknown): void {
    let entries = this.#entries.get(type);
    if (!entries) {
      entries = new Roster();
      this.#entries.set(type, entries);
    }
    if (!find(entries, listener, owner)) entries.add({ listener, owner });
  }

  off(type: string, listener: Listener, owner?: unknown): void {
    const entries = this.#entries.get(type);
    const entry = entries && find(entries, listener, owner);
    if (entry) entries.remove(entry);
  }

  clear(type: string): void {
    this.#entries.get(type)?.clear();
  }

  has(type: string): boolean {
    return (this.#entries.get(type)?.size ?? 0) > 0;
  }

  emit(type: string, ...args: unknown[]): void {
    this.#entries.get(type)?.walk((entry) => {
      guarded(() => entry.listener.apply(entry.owner, args));
    });
  }
}

function find(entries: Roster<Entry>, listener: Listener, owner: unknown): Entry | undefined {
  return entries.find((entry) => entry.listener === listener && entry.owner === owner);
}
