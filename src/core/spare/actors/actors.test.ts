/*
 * Drives actors, locks, pools, the state machine and their helpers with a clock that the tests
 * advance by hand. Cases with coroutines start them, let ticks pass and then look at what has
 * happened. Several share the actor Fox, whose loader fails once before it succeeds.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Task } from '@/core/coroutine/ZYRCoroutine';
import { ZYRRoot } from '@/core/coroutine/ZYRRoot';
import { ZYRTypeCheck } from '@/core/coroutine/ZYRTypeCheck';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { AddressableFuncs } from './AddressableFuncs';
import { type ActorParams, ZYRActor, ZYRActorState } from './ZYRActor';
import { ZYRActorLoader, ZYRLoaderFallback } from './ZYRActorLoader';
import { ZYRActorRoot } from './ZYRActorRoot';
import { zyractor, zyrsingle } from './ZYRDecorator';
import { ZYRHashSet } from './ZYRHashSet';
import { ZYRLock } from './ZYRLock';
import { ZYRLog, ZYRLogType } from './ZYRLog';
import { ZYRObjPool } from './ZYRObjPool';
import { ZYRStateMachine } from './ZYRStateMachine';

const ticks = (count: number) => Clock.gInst().advance(count * 20);

/**
 * Gives 1 as its asset and fails, then gives 2 and succeeds, so an asset of 2 proves that loading
 * was repeated.
 */
class SecondTry extends ZYRActorLoader {
  #tries = 0;

  *Load(): Generator<unknown, boolean> {
    yield;
    this.Asset = ++this.#tries;
    return this.#tries === 2;
  }
}

@zyractor('fox')
class Fox extends ZYRActor {
  override GetActorParams(): ActorParams {
    return { Loaders: { picture: new SecondTry() }, DestroyDelay: 5 };
  }
}

@zyrsingle('den')
class Den {}

/**
 * Two coroutines ask for the same actor before it is loaded; both must get one and the same
 * instance.
 */
async function makeFox(): Promise<Fox> {
  const made: Fox[] = [];
  const find = function* (): Generator<unknown, void> {
    const fox = yield* ZYRActorRoot.I._GetActor(Fox);
    if (fox) made.push(fox);
  };
  ZYRRoot.I.StartCoroutine('first', find());
  ZYRRoot.I.StartCoroutine('second', find());
  await ticks(10);
  expect(made).toHaveLength(2);
  expect(made[0]).toBe(made[1]);
  return made[0] as Fox;
}

// The mocks are restored before console.error is silenced, or the new spy would go as well. It is
// silenced because some tests let tasks fail on purpose.
beforeEach(() => {
  dropRun();
  vi.restoreAllMocks();
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

test('an actor is made once, after its loaders have succeeded', async () => {
  const fox = await makeFox();
  expect([fox.Id, fox.IsAwake, fox.GetAsset('picture')]).toEqual(['fox___', true, 2]);
  // Plain objects inherit toString, so a loader of that name must not be found by accident.
  expect(() => fox.GetAsset('toString')).toThrow('loaderName:toString');
});

test('a failure to load may restart the game, or what stands in for that', async () => {
  // A task that is over at its first step and gives the value.
  const ended = <T>(value: T): Task<T> => ({ next: () => ({ done: true, value }) });
  const RedirectRestart = vi.fn(() => ended(null));
  const GlobalParams = { ActorLoaderFallback: () => ended(ZYRLoaderFallback.Restart) };
  Object.assign(ZYRActorRoot.I, { RedirectRestart, GlobalParams });
  await makeFox();
  // Once, because only the first of the two tries fails.
  expect(RedirectRestart).toHaveBeenCalledOnce();
});

test('a restart makes the actors and single instances anew and lets the main type lead again', async () => {
  const fox = await makeFox();
  const [den, log] = [ZYRRoot.I.Single(Den), vi.spyOn(console, 'log')];
  class Den2 {}
  ZYRTypeCheck.SetTypeName(Den2, 'den');
  // Single instances go by the stored name, so another class called den gets the existing one.
  expect(ZYRRoot.I.Single<object>(Den2)).toBe(den);
  ZYRActorRoot.I.Restart().next();
  expect(ZYRRoot.I.Single(Den)).not.toBe(den);
  expect(await makeFox()).not.toBe(fox);
  expect(log.mock.calls.flat()).toContain('ZYRRoot Restart Go');
});

test('what an actor plans does not outlive its sleep; destroyed, it never wakes', async () => {
  const fox = await makeFox();
  const call = vi.fn();
  // The call is planned before the sleep and must stay away even after the fox wakes.
  fox.DelayCall(1, call);
  fox.Sleep();
  await ticks(5);
  expect(fox.State).toBe(ZYRActorState.Sleep);
  fox.Awake();
  await ticks(5);
  expect([fox.IsAwake, call.mock.calls.length]).toEqual([true, 0]);
  fox.Sleep();
  await ticks(5);
  ZYRActorRoot.I.GC();
  expect(fox.IsValid).toBe(true);
  // Six is more than the DestroyDelay of 5, so the second GC takes the fox that the first one
  // left.
  ZYRRoot.I.DoFrameLoop(6);
  ZYRActorRoot.I.GC();
  await ticks(5);
  fox.Awake();
  await ticks(5);
  expect([fox.IsValid, fox.State]).toEqual([false, ZYRActorState.Destroyed]);
});

test('a way that allows it is given up when its own state is asked for again', async () => {
  const [here, there] = [1, 2];
  const seen: string[] = [];
  const machine = new ZYRStateMachine(ZYRRoot.I);
  const work = function* (name: string): Generator<unknown, void> {
    // Never ends, so the way can be left only by an interruption.
    for (;;) yield seen.push(name);
  };
  machine.RegState({ stateName: here, stateFunc: () => work('here') });
  machine.RegState({ stateName: there });
  machine.RegAction({ inState: [here], outState: [there], allowInterrupt: true, action: () => work('way') });
  machine.Go(here);
  machine.To(there);
  await ticks(2);
  expect([machine.TargetState, seen.at(-1)]).toEqual([there, 'way']);
  // No way leads from here to here, so the one under way is dropped and the work of here goes on.
  machine.To(here, true);
  await ticks(2);
  expect([machine.State, machine.TargetState, seen.at(-1)]).toEqual([here, null, 'here']);
});

test('a lock lets one task in at a time, also after one that failed', async () => {
  const lock = new ZYRLock();
  const seen: string[] = [];
  const task = (name: string) => ({
    *func(): Generator<unknown, string> {
      seen.push(`${name} in`);
      yield;
      if (name === 'a') throw new Error('broken');
      seen.push(`${name} out`);
      return name;
    },
  });
  // The lock is taken when c comes, which therefore gives up instead of waiting; a fails after its
  // first step and still lets b in.
  const runs: Task[] = [
    lock.LockRun(task('a')),
    lock.LockRun(task('b')),
    lock.LockRunAllowDiscard(task('c')),
  ];
  for (const run of runs) ZYRRoot.I.StartCoroutine('test', run);
  await ticks(5);
  expect(seen).toEqual(['a in', 'b in', 'b out']);
  expect(() => lock.UnLock()).toThrow('ZYRLock ReleaseLock err! ');
});

test('a pool keeps what was freed first', () => {
  let made = 0;
  const Del = vi.fn();
  const pool = new ZYRObjPool({ New: () => ++made, Del, CacheLimit: 2 });
  for (let count = 0; count < 3; count++) pool.New();
  pool.FreeAll();
  // Of 1, 2 and 3 only 3 exceeds the limit; New then takes 1 out of the cache, which leaves one.
  expect([Del.mock.calls, pool.New(), pool.CacheNum]).toEqual([[[3]], 1, 1]);
});

test('a set tells its members by their texts', () => {
  const set = new ZYRHashSet<unknown>();
  for (const member of ['b', 10, '10', 2, '__proto__']) set.set(member);
  // The number 10 and the text '10' count once. Whole numbers come first in rising order, the rest
  // in order of arrival, and __proto__ is a member like the others.
  expect(set.toList()).toEqual([2, 10, 'b', '__proto__']);
});

test('hooks read the console, but not what they write themselves', () => {
  const hook = vi.fn(() => console.error('from the hook'));
  ZYRLog.I.AddHook(hook);
  ZYRLog.I.Go();
  console.error('at https://a.test ', { a: 1 }, [1]);
  dropRun();
  console.error('later');
  // The hook's own console.error does not call it again, and after dropRun it hears nothing more.
  expect(hook.mock.calls).toEqual([[ZYRLogType.Error, 'at hs://a.test {"a":1}class Array']]);
});

test('texts call functions by their names', async () => {
  const funcs = AddressableFuncs.gInst();
  funcs.RegFunc('hasItem', (done, id: string, count: string) => done(Number(id) > Number(count)));
  // The parameters are the texts 3 and 5; 3 > 5 is false, which the leading ! turns into true.
  const { Operator, Addr, Param } = funcs.ParseFunc('!hasItem_3_5');
  expect(await funcs.CallFuncAsync(Operator, Addr, Param)).toBe(true);
  expect(funcs.ParseFunc('guide')).toEqual({ Operator: [], Addr: 'guide', Param: [] });
  expect(() => funcs.CallFunc(() => {}, [], 'toString', [])).toThrow();
});
