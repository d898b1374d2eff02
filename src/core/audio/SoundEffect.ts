import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { AudioSource } from '@/layer/audio/AudioSource';
import type { Score } from '@/layer/audio/Score';
import { Clock } from '@/layer/time/Clock';

/** Plays one ordinary effect at a time, and any number of skill sounds over each other. */
export class SoundEffect {
  #effAudio = new AudioSource();
  #skillAudios: AudioSource[] = [];
  /** Loaded sounds, and when each was used last. */
  #effects = new Map<string, Score>();
  #effectTimes = new Map<string, number>();
  /** The ordinary effect that was asked for last; only that one may still begin. */
  #wanted = '';
  #volume = 1;

  set volume(value: number) {
    this.#volume = value;
    for (const source of this.#sources) source.volume = value;
  }

  /** An ordinary effect, which cuts off the former. */
  load(path: string, done?: () => void): void {
    this.stopEff();
    this.#wanted = path;
    this.#fetch(path, (clip) => {
      if (!clip || this.#wanted !== path) return;
      this.#play(this.#effAudio, path, clip);
      done?.();
    });
  }

  /** A skill sound that is not loaded yet is only loaded: its moment is over when it comes. */
  playSkillEff(path: string): void {
    const clip = this.#effects.get(path);
    if (!clip) {
      this.loadSkillEff(path);
      return;
    }
    let source = this.#skillAudios.find((one) => !one.playing);
    if (!source) {
      source = new AudioSource();
      this.#skillAudios.push(source);
    }
    this.#play(source, path, clip);
  }

  /** Answers when it has come or failed. */
  loadSkillEff(path: string, done?: () => void): void {
    this.#fetch(path, () => done?.());
  }

  getSkillEff(path: string): Score | undefined {
    return this.#effects.get(path);
  }

  pause(): void {
    for (const source of this.#sources) source.pause();
  }

  stopEff(): void {
    this.#wanted = '';
    this.#effAudio.stop();
  }

  stopSkillEff(): void {
    for (const source of this.#skillAudios) source.stop();
  }

  release(): void {
    for (const path of this.#effects.keys()) this.#forget(path);
  }

  /** Releases what has gone unused for long, and names it. */
  clearData(): string[] {
    const before = Clock.gInst().now - MainManager.gInst().destroyTime;
    const unused = [...this.#effectTimes].flatMap(([path, time]) => (time <= before ? [path] : []));
    for (const path of unused) {
      console.log('sound clear:', path);
      this.#forget(path);
    }
    return unused;
  }

  get #sources(): AudioSource[] {
    return [this.#effAudio, ...this.#skillAudios];
  }

  #fetch(path: string, done: (clip: Score | null) => void): void {
    MainManager.gInst().resManager.loadAsset(ModuleDef.SOUND, path, 'data', null, (_error, asset) => {
      const clip = asset && (asset.data as Score);
      if (clip) {
        this.#effects.set(path, clip);
        this.#effectTimes.set(path, Clock.gInst().now);
      }
      done(clip);
    });
  }

  #play(source: AudioSource, path: string, clip: Score): void {
    source.volume = this.#volume;
    source.clip = clip;
    source.play();
    this.#effectTimes.set(path, Clock.gInst().now);
  }

  #forget(path: string): void {
    const clip = this.#effects.get(path);
    for (const source of this.#sources) if (source.clip === clip) source.clip = null;
    MainManager.gInst().resManager.release(path, ModuleDef.SOUND);
    this.#effects.delete(path);
    this.#effectTimes.delete(path);
  }
}
