import { onTestFinished, vi } from 'vitest';

/** What the game logs as errors during this test. Whatever the test does not take out fails it. */
export function loggedErrors(): string[] {
  const errors: string[] = [];
  const log = console.error;
  const spy = vi.spyOn(console, 'error').mockImplementation((...parts) => {
    errors.push(parts.map(String).join(' '));
    log(...parts);
  });
  onTestFinished(() => {
    spy.mockRestore();
    if (errors.length) throw new Error(`The game logged errors:\n${errors.join('\n')}`);
  });
  return errors;
}
