/*
 * Runs `Speakers` against a fake audio context that starts only while `isTapping` is set. Each
 * fake context records the positions at which its players start, which shows that music resumes at
 * its clock time after a tap or a return from the background.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { pass } from '../../../test/pass';
import { host } from '../host/currentHost';
import { HostEvent } from '../host/Host';
import { dropRun } from '../run';
import { AudioSource } from './AudioSource';
import type { Score } from './Score';

/**
 * Four steps of one second without a note: long enough that no position below wraps round.
 */
const SILENCE: Score = { step: 1, parts: [{ tone: 'flute', volume: 1, notes: '- - - -' }] };

let page: EventTarget;
let isTapping: boolean;
let contexts: PhoneAudio[];

/** As on an iPhone: only a tap makes it sound. */
class PhoneAudio {
  state = 'suspended';
  onstatechange = () => {};
  /** Where in their sounds its players have begun. */
  heard: number[] = [];

  constructor() {
    contexts.push(this);
    this.resume();
  }

  resume(): void {
    if (!isTapping) return;
    this.state = 'running';
    // Later than the constructor, because `Speakers` sets its handler only once it has the
    // context; a call at once would reach the empty default.
    queueMicrotask(() => this.onstatechange());
  }

  close(): void {
    this.state = 'closed';
  }
}

class Player {
  connect = () => this;
  disconnect = () => {};
  stop = () => {};

  constructor(private readonly context: PhoneAudio) {}

  start(_: number, position: number): void {
    this.context.heard.push(position);
  }
}

beforeEach(() => {
  dropRun();
  page = new EventTarget();
  isTapping = false;
  contexts = [];
  vi.stubGlobal('window', page);
  vi.stubGlobal('AudioContext', PhoneAudio);
  vi.stubGlobal(
    'OfflineAudioContext',
    class {
      startRendering = async () => {};
    },
  );
  vi.stubGlobal('GainNode', Player);
  vi.stubGlobal('AudioBufferSourceNode', Player);
});

afterEach(() => {
  dropRun();
  vi.unstubAllGlobals();
});

async function touch(isTap: boolean): Promise<void> {
  isTapping = isTap;
  page.dispatchEvent(new Event('pointerup'));
  // Only what the listener does within the dispatch counts as done by the tap.
  isTapping = false;
  await pass();
}

test('music that nobody heard goes on where it is by now, as soon as a tap lets it', async () => {
  const music = new AudioSource();
  music.clip = SILENCE;
  music.loop = true;
  music.play();
  await pass(1000);
  // This touch makes a context that stays suspended; the next one resumes the same context, so the
  // list still has one.
  await touch(false);
  await touch(true);
  expect(contexts.at(-1)?.heard).toEqual([expect.closeTo(1, 0)]);

  // Hiding closes the first context and showing opens a second, which stays suspended until the
  // tap a second later.
  host().events.emit(HostEvent.Hidden);
  host().events.emit(HostEvent.Shown);
  await pass(1000);
  await touch(true);
  expect(contexts.map(({ state, heard }) => [state, heard])).toEqual([
    ['closed', [expect.closeTo(1, 0)]],
    ['running', [expect.closeTo(2, 0)]],
  ]);

  // Other phones need no tap for that.
  isTapping = true;
  // The new context now resumes in its own constructor, so the music starts without a touch.
  host().events.emit(HostEvent.Hidden);
  host().events.emit(HostEvent.Shown);
  await pass();
  expect(contexts.at(-1)?.heard).toHaveLength(1);
});
