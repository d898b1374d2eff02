import { onTestFinished, vi } from 'vitest';

const log = console.error;

/**
 * What the game logs as errors during this test, until another game starts. Whatever the test does not take out
 * fails it.
 */
export function loggedErrors(): string[] {
  const errors: string[] = [];
  const spy = vi.spyOn(console, 'error').mockImplementation((...parts) => {
    const line = parts.map(String).join(' ');
    // What fails in every frame is told once.
    if (!errors.includes(line)) log(...parts);
    errors.push(line);
  });
  onTestFinished(() => {
    spy.mockRestore();
    if (errors.length) throw new Error(`The game logged errors:\n${[...new Set(errors)].join('\n')}`);
  });
  return errors;
}
