import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { AudioSource } from '@/layer/audio/AudioSource';
import type { Score } from '@/layer/audio/Score';
import { Clock, Phase } from '@/layer/time/Clock';

/** Plays one track at a time. */
export class SoundMusic {
  /** Called when a track that does not loop has ended. */
  onComplete: (() => void) | null = null;
  #source = new AudioSource();
  #url = '';
  /** Tracks may arrive in another order than they were asked for. */
  #wanted = '';
  #isPlay = false;

  constructor() {
    Clock.gInst().onFrame(Phase.Update, () => this.#watch());
  }

  /** The track that is on. */
  get url(): string {
    return this.#url;
  }

  set volume(value: number) {
    this.#source.volume = value;
  }

  set loop(value: boolean) {
    this.#source.loop = value;
  }

  /** The position as a share of the track. */
  get progress(): number {
    const { position, duration } = this.#source;
    return duration ? position / duration : 0;
  }
  set progress(share: number) {
    this.#source.position = share * this.#source.duration;
  }

  /** A track that is on already goes on. */
  load(path: string, loaded?: () => void): void {
    this.#wanted = path;
    if (!path || path === this.#url) return;
    MainManager.gInst().resManager.loadAsset(ModuleDef.SOUND, path, 'data', null, (_error, asset) => {
      if (!asset || this.#wanted !== path) return;
      this.#source.clip = asset.data as Score;
      this.#url = path;
      loaded?.();
      this.#source.play();
    });
  }

  pause(): void {
    this.#source.pause();
  }

  resume(): void {
    this.#source.play();
  }

  stop(): void {
    this.#source.stop();
  }

  release(): void {
    if (this.#url) MainManager.gInst().resManager.release(this.#url, ModuleDef.SOUND);
    this.#source.clip = null;
    this.#url = '';
    this.#wanted = '';
  }

  #watch(): void {
    const source = this.#source;
    if (source.playing) this.#isPlay = true;
    else if (this.#isPlay && source.clip && source.position >= source.duration) this.#end();
  }

  #end(): void {
    this.#isPlay = false;
    this.onComplete?.();
  }
}
