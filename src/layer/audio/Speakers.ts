import { host } from '../host/currentHost';
import { HostEvent } from '../host/Host';
import { type RunMember, Singleton } from '../run';
import type { AudioSource } from './AudioSource';
import type { Score } from './Score';
import { synthesise } from './synthesise';
import { Voice } from './Voice';

/** A browser lets a page sound only after the player has done something. */
const GESTURES = ['pointerup', 'keydown'];

/** Makes the sources heard, where there is a browser to do it. */
export class Speakers extends Singleton implements RunMember {
  #context: AudioContext | null = null;
  /** What plays, with its voice as far as it is heard. */
  #playing = new Map<AudioSource, Voice | null>();
  #buffers = new WeakMap<Score, Promise<AudioBuffer>>();
  #ended = new AbortController();

  constructor() {
    super();
    if (!('AudioContext' in globalThis)) return;
    const { signal } = this.#ended;
    for (const gesture of GESTURES) window.addEventListener(gesture, this.#wake, { signal });
    // iPhones may silence for good what has been in the background.
    host().events.on(HostEvent.Hidden, this.#close);
    host().events.on(HostEvent.Shown, this.#open);
  }

  start(source: AudioSource): void {
    this.stop(source);
    const { clip } = source;
    if (!clip) return;
    this.#playing.set(source, null);
    const context = this.#context;
    if (context?.state !== 'running') return;
    this.#bufferOf(clip).then((buffer) => {
      if (source.clip !== clip || !source.playing || context !== this.#context) return;
      // It may have been stopped and started again while the sound was made.
      this.#playing.get(source)?.stop();
      this.#playing.set(source, new Voice(context, buffer, source));
    });
  }

  stop(source: AudioSource): void {
    this.#playing.get(source)?.stop();
    this.#playing.delete(source);
  }

  setVolume(source: AudioSource): void {
    const voice = this.#playing.get(source);
    if (voice) voice.volume = source.volume;
  }

  endRun(): void {
    this.#ended.abort();
    this.#close();
  }

  #open = (): void => {
    this.#context = new AudioContext();
    this.#context.onstatechange = this.#startAll;
  };

  #close = (): void => {
    this.#context?.close();
    this.#context = null;
  };

  /** The first touch may be none that counts, and a call silences what was heard. */
  #wake = (): void => {
    if (!this.#context) this.#open();
    if (this.#context?.state !== 'running') this.#context?.resume();
  };

  /** Every source keeps its time, so all go on where they are by now. */
  #startAll = (): void => {
    if (this.#context?.state !== 'running') return;
    for (const source of [...this.#playing.keys()]) this.start(source);
  };

  #bufferOf(score: Score): Promise<AudioBuffer> {
    let buffer = this.#buffers.get(score);
    if (!buffer) {
      buffer = synthesise(score);
      this.#buffers.set(score, buffer);
    }
    return buffer;
  }
}
