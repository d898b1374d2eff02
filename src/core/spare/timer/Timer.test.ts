/*
 * Drives timers by hand through `update`, so no real time passes, and reads the order of calls
 * from a list of names. The last test uses the heap alone, with nodes that leave or change their
 * time.
 */
import { expect, test } from 'vitest';
import { BinaryHeap } from './BinaryHeap';
import { Timer } from './Timer';
import { TimerNode } from './TimerNode';

function start(timer: Timer, seen: string[], name: string, interval: number, loop?: number): number {
  return timer.start(() => seen.push(name), interval, loop);
}

test('timers fire in the order of their time, and of their start at the same one', () => {
  const timer = new Timer();
  const seen: string[] = [];
  start(timer, seen, 'late', 2);
  start(timer, seen, 'a', 1);
  start(timer, seen, 'b', 1);
  const endless = start(timer, seen, 'endless', 1.5, -1);
  // One step covers everything: 'a' and 'b' at 1, 'endless' at 1.5, 'late' at 2, and 'endless'
  // again at 3.
  timer.update(3);
  expect(seen).toEqual(['a', 'b', 'endless', 'late', 'endless']);
  timer.stop(endless);
  expect(timer.timerCount).toBe(0);
});

test('an old handle does not reach the next timer in its place', () => {
  const timer = new Timer();
  const seen: string[] = [];
  const former = start(timer, seen, 'thrice', 1, 3);
  // The third call frees the node, which the next start uses again under a new handle.
  for (let second = 0; second < 4; second++) timer.update(1);
  start(timer, seen, 'next', 1);
  timer.stop(former);
  timer.update(1);
  expect(seen).toEqual(['thrice', 'thrice', 'thrice', 'next']);
});

test('a paused timer goes on with the time it had left', () => {
  const timer = new Timer();
  const seen: string[] = [];
  const paused = start(timer, seen, 'paused', 1);
  timer.update(0.5);
  timer.pause(paused);
  // Half a second was left at the pause, and these five do not count against it.
  timer.update(5);
  timer.resume(paused);
  timer.update(0.25);
  expect(seen).toEqual([]);
  timer.update(0.25);
  expect(seen).toEqual(['paused']);
});

test('a heap stays in order when nodes leave and change', () => {
  const heap = new BinaryHeap<TimerNode>();
  // All nodes share the order index 0, so only the time decides.
  const nodes = [5, 3, 8, 1, 9, 2].map((expireTime) => Object.assign(new TimerNode(0), { expireTime }));
  for (const node of nodes) heap.push(node);
  const [five, three, eight] = nodes as [TimerNode, TimerNode, TimerNode];
  heap.remove(three);
  five.expireTime = 10;
  eight.expireTime = 0;
  // The node with 3 has left the heap, so there is nothing to update.
  expect([heap.update(five), heap.update(eight), heap.update(three)]).toEqual([true, true, false]);
  const order: number[] = [];
  while (!heap.empty) order.push(heap.pop()?.expireTime ?? Number.NaN);
  expect(order).toEqual([0, 1, 2, 9, 10]);
});
