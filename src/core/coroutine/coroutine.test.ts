/*
 * Checks the stepping of coroutines and loops by moving the clock by hand, so that no test waits
 * for real time. Generators write each step into a shared list, whose order shows which step ran
 * in which tick. Before each test the run is dropped and the list emptied, so loops and coroutines
 * of one test don't reach the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { ZYRCoroutineMgr } from './ZYRCoroutineMgr';
import { ZYRRoot } from './ZYRRoot';

/**
 * 20 ms is the interval of the fast loop, 0.02 seconds.
 */
const ticks = (count: number) => Clock.gInst().advance(count * 20);

let seen: string[];

beforeEach(() => {
  dropRun();
  seen = [];
  vi.restoreAllMocks();
});

/**
 * Logs before it yields, so a step shows in the tick that ran it. Its name is the result that a
 * callback receives.
 */
function* count(name: string, steps: number): Generator<void, string> {
  for (let step = 1; step <= steps; step++) {
    seen.push(`${name}${step}`);
    yield;
  }
  return name;
}

test('a coroutine gets a step a tick, and its callback goes on with its result in the same one', async () => {
  ZYRRoot.I.StartCoroutine('test', count('a', 2), (name) => count(`${name}!`, 1));
  expect(seen).toEqual([]);
  await ticks(1);
  expect(seen).toEqual(['a1']);
  // The second tick logs a2. In the third the generator ends with 'a', and the callback's task
  // takes its first step at once, logging a!1.
  await ticks(2);
  expect(seen).toEqual(['a1', 'a2', 'a!1']);
});

test('one started by a step is reached in the same pass; a stopped one is not', async () => {
  const manager = new ZYRCoroutineMgr('test', ZYRRoot.I);
  let stopped = '';
  manager.StartCoroutine(
    (function* () {
      manager.StartCoroutine(count('new', 1));
      manager.StopCoroutine(stopped);
      yield;
    })(),
  );
  // Assigned in time for the generator above, whose body doesn't run before the first tick.
  stopped = manager.StartCoroutine(count('stopped', 1));
  manager.StopCoroutine('unknown');
  await ticks(1);
  expect(seen).toEqual(['new1']);
  await ticks(1);
  expect(manager.Count).toBe(0);
  // The manager was empty and had left the loop, so this start has to register it again.
  manager.StartCoroutine(count('again', 1));
  await ticks(1);
  expect(seen).toEqual(['new1', 'again1']);
});

test('one that fails is logged and dropped; the others go on', async () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const manager = new ZYRCoroutineMgr('test', ZYRRoot.I);
  const error = new Error('broken');
  manager.StartCoroutine({
    next() {
      throw error;
    },
  });
  manager.StartCoroutine(count('a', 2));
  await ticks(2);
  expect(seen).toEqual(['a1', 'a2']);
  // A single entry after two ticks shows that the failing task was not stepped again.
  expect(log.mock.calls).toEqual([['ZYRCoroutineMgr co:test err:', error]]);
  expect(() => manager.StartCoroutine({} as Iterator<unknown>)).toThrow(
    'ZYRAsserts ZYRCoroutine illegal iter!',
  );
});

test('a sleeping owner is skipped, an invalid one dropped', async () => {
  const owner = { Id: 'pet', IsAwake: false, IsValid: true };
  const func = vi.fn(() => true);
  ZYRRoot.I.__StartFastLoop(owner, func);
  await ticks(2);
  owner.IsAwake = true;
  await ticks(2);
  // The two ticks asleep add nothing; the two awake make 2.
  expect(func).toHaveBeenCalledTimes(2);
  owner.IsValid = false;
  await ticks(1);
  // Being valid again doesn't bring the entry back, as it has already left the loop.
  owner.IsValid = true;
  await ticks(2);
  expect(func).toHaveBeenCalledTimes(2);
});

test('a loop of its own interval runs until it is stopped', async () => {
  const func = vi.fn(() => true);
  ZYRRoot.I.StartCoroutineWithTime('poll', func, 0.5);
  // Ignored, since the name is taken. In the 50 ticks, 1000 ms, the first loop calls twice; an
  // interval of 0.1 would have called far more often.
  ZYRRoot.I.StartCoroutineWithTime('poll', func, 0.1);
  await ticks(50);
  ZYRRoot.I.StopCoroutineWithTime('poll');
  await ticks(50);
  expect([func.mock.calls.length, ZYRRoot.I.hasTime('poll')]).toEqual([2, false]);
});
