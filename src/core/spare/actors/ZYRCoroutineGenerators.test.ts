/*
 * Steps the waiting generators by hand with next, so that no scheduler is needed to see where they
 * yield and end.
 */
import { expect, test } from 'vitest';
import { WaitAllCoDone, ZYRWaitAsyncOpDone, ZYRWaitForSeconds } from './ZYRCoroutineGenerators';

test('tasks side by side advance so many steps at a time', () => {
  const seen: string[] = [];
  function* count(name: string, steps: number): Generator<void, void> {
    for (let step = 1; step <= steps; step++) yield void seen.push(name + step);
  }
  // Three passes go before each yield: a1 and b1, then a2 while b ends, then a3. The next step
  // starts with a4.
  const all = WaitAllCoDone([count('a', 4), count('b', 1)], 3);
  all.next();
  expect(seen).toEqual(['a1', 'b1', 'a2', 'a3']);
  all.next();
  expect(seen.at(-1)).toBe('a4');
});

// The last column tells whether the first step already ends the wait. In the last row IsDone is
// false but not null, so it decides and isDone is not looked at.
test.each([
  ['no tasks', () => WaitAllCoDone([]), true],
  ['seconds', () => ZYRWaitForSeconds(5), true],
  ['what cannot say when it is done', () => ZYRWaitAsyncOpDone({}), true],
  ['an operation under way', () => ZYRWaitAsyncOpDone({ IsDone: false, isDone: true }), false],
])('waiting for %s', (_what, wait, endsAtOnce) => {
  expect(wait().next().done).toBe(endsAtOnce);
});
