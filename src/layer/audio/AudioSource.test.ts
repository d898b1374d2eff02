/*
 * Follows a source's playing state and position as the clock runs, without an `AudioContext`, and
 * checks how a score's text becomes timed pitches. Each test gets a new run and source.
 */
import { beforeEach, expect, test } from 'vitest';
import { pass } from '../../../test/pass';
import { dropRun } from '../run';
import { AudioSource } from './AudioSource';
import { notesOf, type Score } from './Score';

const TUNE: Score = { step: 0.25, parts: [{ tone: 'pluck', volume: 1, notes: 'A4 - C5 -' }] };

let source: AudioSource;

beforeEach(() => {
  dropRun();
  source = new AudioSource();
  source.clip = TUNE;
});

test('a sound keeps its time while nobody hears it', async () => {
  source.play();
  await pass(500);
  expect([source.playing, source.position, source.duration]).toEqual([true, expect.closeTo(0.5), 1]);
  source.pause();
  await pass(1000);
  expect([source.playing, source.position]).toEqual([false, expect.closeTo(0.5)]);
  source.play();
  // 0.5 + 0.6 seconds passes the end at 1, where the position stays; the next `play` therefore
  // begins at 0.
  await pass(600);
  expect([source.playing, source.position]).toEqual([false, 1]);
  source.play();
  expect([source.playing, source.position]).toEqual([true, 0]);
});

test('a looping sound goes on, from wherever it is set', async () => {
  source.loop = true;
  source.play();
  // Setting it pauses and resumes the source: 0.75 + 0.5 = 1.25, which wraps to 0.25.
  source.position = 0.75;
  await pass(500);
  expect([source.playing, source.position]).toEqual([true, 0.25]);
  source.stop();
  expect([source.playing, source.position]).toEqual([false, 0]);
});

test('notes lie on their steps at their pitches', () => {
  // A "-" yields no note but takes a step, so C5 has index 2: 2 * 0.25 = 0.5.
  expect(TUNE.parts.flatMap((part) => notesOf(part, TUNE.step))).toEqual([
    { at: 0, pitch: 440 },
    { at: 0.5, pitch: expect.closeTo(523.25, 1) },
  ]);
});
