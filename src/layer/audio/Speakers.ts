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
  #voices = new WeakMap<AudioSource, Voice>();
  #buffers = new WeakMap<Score, Promise<AudioBuffer>>();
  /** Music that was asked for while the page was mute. */
  #awaited = new Set<AudioSource>();

  constructor() {
    super();
    if (!('AudioContext' in globalThis)) return;
    for (const gesture of GESTURES) window.addEventListener(gesture, this.#open);
  }

  start(source: AudioSource): void {
    this.stop(source);
    if (!this.#context) {
      if (source.loop) this.#awaited.add(source);
      return;
    }
    const { clip } = source;
    const context = this.#context;
    if (!clip) return;
    this.#bufferOf(clip).then((buffer) => {
      if (source.clip !== clip || !source.playing) return;
      // It may have been stopped and started again while the sound was made.
      this.#voices.get(source)?.stop();
      this.#voices.set(source, new Voice(context, buffer, source));
    });
  }

  stop(source: AudioSource): void {
    this.#awaited.delete(source);
    this.#voices.get(source)?.stop();
    this.#voices.delete(source);
  }

  setVolume(source: AudioSource): void {
    const voice = this.#voices.get(source);
    if (voice) voice.volume = source.volume;
  }

  endRun(): void {
    this.#stopWaiting();
    this.#context?.close();
  }

  #open = (): void => {
    this.#stopWaiting();
    this.#context = new AudioContext();
    host().events.on(HostEvent.Hidden, () => this.#context?.suspend());
    host().events.on(HostEvent.Shown, () => this.#context?.resume());
    for (const source of this.#awaited) this.start(source);
  };

  #stopWaiting(): void {
    for (const gesture of GESTURES) globalThis.window?.removeEventListener(gesture, this.#open);
  }

  #bufferOf(score: Score): Promise<AudioBuffer> {
    let buffer = this.#buffers.get(score);
    if (!buffer) {
      buffer = synthesise(score);
      this.#buffers.set(score, buffer);
    }
    return buffer;
  }
}
