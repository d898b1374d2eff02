/*
 * Drives tweens through the clock by whole frames of 1/60 s, so that the expected values can be
 * worked out by hand.
 */
import { expect, test, vi } from 'vitest';
import { Clock } from '../time/Clock';
import { UIObject } from '../tree/UIObject';
import { EASES } from './easing';
import { stopTweens, tween } from './tween';

const frames = (count: number) => Clock.gInst().advance((count * 1000) / 60);

test('a change ends exactly on its frame, and its completion sees the end value', async () => {
  const target = { x: 10, y: 5 };
  const seen: number[] = [];
  tween(target)
    .to({ x: 20 }, 0.2)
    .onComplete(() => seen.push(target.x));
  // The change takes 12 frames: half of it is done after 6, and the eleventh must not complete it.
  await frames(6);
  expect(target).toEqual({ x: 15, y: 5 });
  await frames(5);
  expect(seen).toEqual([]);
  await frames(1);
  expect(seen).toEqual([20]);
});

test('a chain waits, calls and carries its time over from step to step', async () => {
  const target = { x: 0 };
  const calls: number[] = [];
  const note = () => calls.push(Clock.gInst().frame);
  tween(target).wait(0.1).call(note).by({ x: 6 }, 0.025).by({ x: -1 }, 0.025).call(note);
  await frames(10);
  // The wait ends on frame 6. The two changes take 1.5 frames each, and since the first hands on
  // its spare half frame, both are over on frame 9 instead of 10.
  expect(calls).toEqual([6, 9]);
  expect(target.x).toBe(5);
});

test('an endless one begins anew, a paused one stands, a faster one moves further', async () => {
  const [turning, paused, fast] = [{ angle: 0 }, { x: 0 }, { x: 0 }];
  tween(turning).to({ angle: 360 }, 0.1).forever();
  tween(paused).to({ x: 1 }, 1).paused = true;
  tween(fast).to({ x: 60 }, 1).timeScale = 2;
  await frames(9);
  // Nine frames are one and a half turns of six, begun again from the first start value. The fast
  // one covers 0.3 s of its 60 a second.
  expect([turning.angle, paused.x, fast.x].map(Math.round)).toEqual([180, 0, 18]);
});

test('one that is stopped, or whose object is gone, never completes', async () => {
  const done = vi.fn();
  const [plain, object, off] = [{ x: 0 }, new UIObject(), new UIObject()];
  const running = tween(plain).to({ x: 60 }, 1).onComplete(done);
  tween(object).to({ x: 60 }, 1).onComplete(done);
  tween(off).to({ x: 60 }, 0.5).onComplete(done);
  await frames(30);
  stopTweens(plain);
  stopTweens(plain);
  object.dispose();
  await frames(60);
  expect([Math.round(plain.x), running.completed, Math.round(object.x), off.x]).toEqual([30, false, 30, 60]);
  // The one call comes from the tween that reached its end at frame 30, before anything was
  // stopped.
  expect(done).toHaveBeenCalledOnce();
});

test('what a callback starts moves from the next frame on', async () => {
  const target = { x: 0 };
  Clock.gInst().after(0, () => tween(target).to({ x: 60 }, 1));
  // Without steps it completes on its first advance. The tween it starts there has to sit this
  // frame out, or x would go beyond 1.
  tween({}).onComplete(() => tween(target).to({ x: 60 }, 1));
  await frames(1);
  expect(target.x).toBe(1);
});

// At 1 bounceOut is past its last interval, and its fallback of 1 answers.
test.each(Object.entries(EASES))('%s leads from 0 to 1', (_, ease) => {
  expect([ease(0), ease(1)].map((value) => Number(value.toFixed(6)))).toEqual([0, 1]);
});
