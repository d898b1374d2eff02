/*
 * Pins down how the shared clock orders timers, frames and promises, and what it does with time
 * that was slept through. Time moves only as the tests push it, by advance or passTime, so the
 * outcomes are exact. The expected frame numbers count on a clock that starts afresh for each
 * test.
 */
import { expect, test } from 'vitest';
import { Clock, FRAME_MS, Phase } from './Clock';
import { Scheduler } from './Scheduler';

const clock = () => Clock.gInst();

test('timers and frames come in the order of their time, and promises go on in between', async () => {
  const heard: string[] = [];
  const note = (word: string) => () => {
    heard.push(word);
    Promise.resolve().then(() => heard.push(`${word} settled`));
  };
  clock().after(20, note('late'));
  clock().after(5, note('early'));
  clock().onFrame(Phase.Update, note('frame'));
  // One millisecond short of the second frame, so the frame callback is heard once.
  await clock().advance(FRAME_MS * 2 - 1);
  expect(heard).toEqual(['early', 'early settled', 'frame', 'frame settled', 'late', 'late settled']);
});

test('what a callback starts moves from the next frame on, and what it cancels is not called any more', async () => {
  const heard: string[] = [];
  const cancelled = clock().onFrame(Phase.Tween, () => heard.push('cancelled'));
  clock().onFrame(Phase.Update, () => {
    clock().stopTicking(cancelled);
    // Update comes before Tween, so in frame 1 the cancelled callback is stopped before its turn.
    // The new one, though its phase is still to come in that frame, waits for frame 2.
    if (clock().frame === 1)
      clock().onFrame(Phase.Tween, () => heard.push(`started in frame ${clock().frame}`));
  });
  await clock().advance(FRAME_MS * 2);
  expect(heard).toEqual(['started in frame 2']);
});

// At 60 frames a second, 0.2 s is 12 frames. An interval of 0 means once a frame, while 0.01 s
// fits 10 times into the 100 ms of 6 frames, so one frame may bring several calls.
test.each([
  { seconds: 0.2, during: 12, calls: 1 },
  { seconds: 1, during: 60 * 60, calls: 60 },
  { seconds: 0, during: 3, calls: 3 },
  { seconds: 0.01, during: 6, calls: 10 },
])('every $seconds s makes $calls calls in $during frames', async ({ seconds, during, calls }) => {
  let count = 0;
  Scheduler.gInst().schedule({}, () => count++, seconds);
  await clock().advance(during * FRAME_MS);
  expect(count).toBe(calls);
});

test('in the background timers go on; frames, and turns that were slept through, are not made up', async () => {
  let timers = 0;
  clock().every(1000, () => timers++);
  for (let second = 0; second < 60; second++) await clock().passTime(1000);
  expect(timers).toBe(60);
  await clock().passTime(3_600_500);
  // The 3600 turns due in that time shrink to one call, yet the rhythm stays: at 3,660,500 ms the
  // next turn is at 3,661,000, 500 ahead.
  expect([timers, clock().nextTimerAt - clock().now]).toEqual([61, 500]);
  clock().dropFrames(100);
  await clock().advance(0);
  expect(clock().frame).toBe(7);
});

test('each draw of a screen that keeps the pace shows one frame, a little early or late', async () => {
  const frames: number[] = [];
  const draw = async (ms: number) => {
    const before = clock().frame;
    await clock().passTime(ms);
    await clock().advance(0);
    clock().steadyFrames();
    frames.push(clock().frame - before);
  };
  // The first frame is due just when the screen draws.
  for (let count = 0; count < 200; count++) await draw(FRAME_MS + (count % 2 ? 1 : -1));
  // The first 60 draws are left out, as the pace may still be settling; after them no draw may
  // show zero frames or two.
  expect(new Set(frames.slice(60))).toEqual(new Set([1]));
});
