import { type Mocked, vi } from 'vitest';

/** An object that a host puts beside the game. It records every call, and does what the answers say. */
export function hostObject<T extends object>(answers: Partial<T> = {}): Mocked<T> {
  const members: Record<string | symbol, unknown> = {};
  for (const [name, answer] of Object.entries(answers))
    members[name] = typeof answer === 'function' ? vi.fn(answer as () => unknown) : answer;
  return new Proxy(members, {
    get: (known, name) => {
      if (!(name in known)) known[name] = vi.fn();
      return known[name];
    },
  }) as Mocked<T>;
}
