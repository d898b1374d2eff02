import { Clock } from '../time/Clock';
import { type Score, secondsOf } from './Score';
import { Speakers } from './Speakers';

/** Plays a sound. It keeps its time on the clock, heard or not. */
export class AudioSource {
  loop = false;
  /** Seconds. */
  duration = 0;
  #clip: Score | null = null;
  #volume = 1;
  /** Frame time in milliseconds at which the sound would have begun; null while it rests. */
  #began: number | null = null;
  #restsAt = 0;

  get clip(): Score | null {
    return this.#clip;
  }
  set clip(value: Score | null) {
    this.stop();
    this.#clip = value;
    this.duration = value ? secondsOf(value) : 0;
  }

  /** From 0 to 1. */
  get volume(): number {
    return this.#volume;
  }
  set volume(value: number) {
    this.#volume = value;
    Speakers.gInst().setVolume(this);
  }

  get playing(): boolean {
    return this.#began !== null && (this.loop || this.#passed < this.duration);
  }

  /** Seconds from the sound's beginning. */
  get position(): number {
    if (this.#began === null) return this.#restsAt;
    return this.loop ? this.#passed % this.duration : Math.min(this.#passed, this.duration);
  }
  set position(seconds: number) {
    const wasPlaying = this.playing;
    this.pause();
    this.#restsAt = seconds;
    if (wasPlaying) this.play();
  }

  /** Goes on from where it was paused; a sound that has ended begins anew. */
  play(): void {
    if (!this.#clip || this.playing) return;
    const from = this.position < this.duration ? this.position : 0;
    this.#began = Clock.gInst().running - from * 1000;
    Speakers.gInst().start(this);
  }

  pause(): void {
    this.#restsAt = this.position;
    this.#began = null;
    Speakers.gInst().stop(this);
  }

  stop(): void {
    this.pause();
    this.#restsAt = 0;
  }

  get #passed(): number {
    return (Clock.gInst().running - (this.#began ?? 0)) / 1000;
  }
}
