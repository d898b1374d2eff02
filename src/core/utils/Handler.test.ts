/*
 * Checks which arguments and caller a Handler passes on, and when it stops calling.
 */
import { expect, test, vi } from 'vitest';
import { Handler } from './Handler';

test('it calls with its arguments and one more, until it is recovered', () => {
  const caller = { name: 'dialog' };
  const method = vi.fn();
  const handler = Handler.create(caller, method, ['a']);
  handler.run();
  // The array arrives as one argument and is not spread.
  handler.runWith([1, 2]);
  handler.recover();
  handler.recover();
  handler.run();
  expect(method.mock.calls).toEqual([['a'], ['a', [1, 2]]]);
  expect(method.mock.contexts[0]).toBe(caller);
});

test('once is once, even if it runs itself', () => {
  // The method is let go before it is called, so the inner run finds nothing; otherwise this would
  // recurse without end.
  const method = vi.fn(() => handler.run());
  const handler: Handler = Handler.create(null, method, [], true);
  handler.run();
  expect(method).toHaveBeenCalledOnce();
});
