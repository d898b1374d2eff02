/*
 * Checks how the event bus keeps subscriptions and delivers posts. The tests subscribe handlers
 * that write into one shared list, post, and compare that list, so both the order and the number
 * of calls count. Later cases change subscriptions, post again or throw while a post is under way.
 */
import { beforeEach, expect, it } from 'vitest';
import { GameWorld } from '@/core/GameWorld';
import { dropRun } from '@/layer/run';
import { MsgCenter } from './MsgCenter';

let bus: MsgCenter;
let heard: unknown[];

beforeEach(() => {
  dropRun();
  bus = GameWorld.control;
  heard = [];
});

function hear(data: unknown): void {
  heard.push(data);
}

class Screen {
  constructor(readonly name: string) {}

  hear(data: unknown): void {
    heard.push(`${this.name} ${data}`);
  }
}

it('calls handlers on their targets, in the order of subscription', () => {
  const [first, second] = [new Screen('bag'), new Screen('city')];
  bus.on('jump', first.hear, first);
  bus.on(202, hear);
  bus.on('jump', second.hear, second);
  bus.notify('jump', 1);
  expect(heard).toEqual(['bag 1', 'city 1']);
});

// The first subscription of a pair decides whether it lasts, since a second one under the same id
// is ignored: `once` then `on` hears only 1, `on` then `once` hears 1 and 2.
it.each([
  ['the same pair twice', () => [bus.on('jump', hear), bus.on('jump', hear)], [1, 2]],
  ['a pair taken back', () => [bus.on('jump', hear), bus.on('jump', hear), bus.off('jump', hear)], []],
  ['a pair for one post', () => [bus.once('jump', hear)], [1]],
  ['a lasting pair that is asked for one post', () => [bus.on('jump', hear), bus.once('jump', hear)], [1, 2]],
  ['a pair for one post that is asked to last', () => [bus.once('jump', hear), bus.on('jump', hear)], [1]],
  ['a key dropped whole', () => [bus.on('jump', hear), bus.offAll('jump')], []],
  ['a flag', () => [bus.register(true, 'jump', hear), bus.register(false, 'jump', hear)], []],
  ['the class itself', () => [MsgCenter.on('jump', hear)], [1, 2]],
])('subscribes by %s', (_, subscribe, expected) => {
  subscribe();
  bus.notify('jump', 1);
  bus.notify('jump', 2);
  expect(heard).toEqual(expected);
});

// A post walks a copy of the subscriptions, so `added` waits for the next one; `removed` is
// skipped because each entry is checked against the live map before its call.
it('bears changes during a post', () => {
  const removed = () => hear('removed');
  const added = () => hear('added');
  bus.on('jump', () => {
    bus.off('jump', removed);
    bus.on('jump', added);
  });
  bus.on('jump', removed);
  bus.notify('jump');
  expect(heard).toEqual([]);
  bus.notify('jump');
  expect(heard).toEqual(['added']);
});

// Dropping the key detaches its map from the bus, but the running post still checks that same map
// and finds `hear` in it.
it('finishes the post under way when its key is dropped', () => {
  bus.on('jump', () => bus.offAll('jump'));
  bus.on('jump', hear);
  bus.notify('jump', 1);
  bus.notify('jump', 2);
  expect(heard).toEqual([1]);
});

it('runs a post of a handler before it goes on, one-time handlers included', () => {
  bus.once('jump', (depth: number) => {
    hear(depth);
    if (depth < 2) bus.notify('jump', depth + 1);
  });
  bus.on('jump', hear);
  bus.notify('jump', 1);
  // The one-time handler is taken off only after it returns, so it hears 1 and, nested, 2; `hear`
  // then gets 2 from the inner post and 1 from the outer.
  expect(heard).toEqual([1, 2, 2, 1]);
});

it('lets what a handler throws end the post and reach the poster', () => {
  const fail = () => {
    throw new Error('broken');
  };
  bus.once('jump', fail);
  bus.on('jump', hear);
  expect(() => bus.notify('jump')).toThrow('broken');
  // It throws again although subscribed for one post: the removal follows the call and is never
  // reached.
  expect(() => bus.notify('jump')).toThrow('broken');
  expect(heard).toEqual([]);
});
