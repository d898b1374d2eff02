/*
 * These tests run the SpineManager that MainManager holds, on files kept in memory and a clock
 * that `pass` moves forward. They follow a skeleton from loading through counting to release, then
 * play and clear animations on a Skeleton component. The manager is fetched again before each
 * test, after the run has been dropped.
 */
import { provideMemoryFiles } from '@test/memoryFiles';
import { pass } from '@test/pass';
import { beforeEach, expect, test, vi } from 'vitest';
import { MainManager } from '@/core/start/MainManager';
import { dropRun } from '@/layer/run';
import { Skeleton } from '@/layer/skeleton/Skeleton';
import { SceneNode } from '@/layer/tree/SceneNode';
import type { SpineManager } from './SpineManager';
import { spine_call_back_enum } from './spine_call_back_enum';

const PATH = 'Monster/1001';
let spines: SpineManager;

beforeEach(() => {
  dropRun();
  provideMemoryFiles({});
  spines = MainManager.gInst().spineManager;
});

async function created(path: string): Promise<unknown> {
  const done = vi.fn();
  spines.create(path, done);
  await pass();
  // Undefined when nobody has answered and null when loading failed, so `toBeNull` also proves
  // that the answer came.
  return done.mock.calls[0]?.[0];
}

test('a skeleton is loaded once, and then given within the call', async () => {
  const data = await created(PATH);
  const done = vi.fn();
  spines.create(PATH, done);
  // No wait stands between the call and this check, so an answer that came later would fail.
  expect(done).toHaveBeenCalledExactlyOnceWith(data, PATH);
  expect(spines.getSkeletonData(PATH)).toBe(data);
});

test('what does not exist is reported, and given as nothing', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await created('Monster/none')).toBeNull();
  expect(error).toHaveBeenCalledWith('加载spine资源失败:Monster/none');
  error.mockRestore();
});

test('what nobody shows is released after its time, and not before', async () => {
  MainManager.gInst().destroyTime = 1000;
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  const isKept = () => {
    spines.clearSpine();
    return spines.isPreLoadSpine(PATH);
  };
  await created(PATH);
  spines.changeRef(PATH);
  await pass(5000);
  expect(isKept()).toBe(true);
  spines.changeRef(PATH, -1);
  // The count fell to 0 at some time T. After 1000 the limit is T itself, which still keeps the
  // skeleton; one more moves the limit past it.
  await pass(1000);
  expect(isKept()).toBe(true);
  await pass(1);
  expect(isKept()).toBe(false);
  expect(await created(PATH)).toBeTruthy();
  expect(log).toHaveBeenCalledExactlyOnceWith('spineCache clear:', PATH);
  log.mockRestore();
});

test('several animations are played side by side and cleared by name', async () => {
  const skeleton = new SceneNode().addComponent(Skeleton);
  const callBack = vi.fn();
  spines.create(PATH, (data) => {
    skeleton.data = data;
    const callBackData = { type: spine_call_back_enum.complete, callBack };
    spines.playAnimation(skeleton, { trackIndex: 0, animationName: 'Hit', isLoop: false, callBackData });
    spines.addAnimation(skeleton, 'Idle');
  });
  await pass(600);
  expect(callBack).toHaveBeenCalledOnce();
  expect([skeleton.playing(0), skeleton.playing(1)]).toEqual(['Hit', 'Idle']);
  spines.clearAnimation(skeleton, 'Idle');
  expect(skeleton.trackCount).toBe(1);
});
