/*
 * Keeps the role's volumes and switches in one record and passes them on to the music player, the
 * effect player and the button click. Each volume setter stores its value, hands it to the player
 * and then sets the matching switch, which starts or stops the sound. Requests to play check the
 * switch first: effects that are refused are lost, while the music path is remembered for later.
 * initSound needs the saveDataManager of MainManager, and until it runs the volumes stand at 1.
 * Setters change only memory; a choice outlasts the session only after save.
 */
import { MainManager } from '@/core/start/MainManager';
import { ModuleDef } from '@/core/start/ModuleDef';
import { LOCAL_STORE_KEY } from '@/core/storage/LOCAL_STORE_KEY';
import { provideMade } from '@/layer/assets/Assets';
import { AudioSource } from '@/layer/audio/AudioSource';
import type { Score } from '@/layer/audio/Score';
import { ButtonSound } from '@/layer/widgets/ButtonSound';
import type { Report } from '../res/loadMany';
import { SoundEffect } from './SoundEffect';
import { SoundMusic } from './SoundMusic';
import { SCORES } from './scores';
import { soundOf } from './soundOf';

// Runs at import, so soundOf is handed over before any code can construct a SoundManager.
provideMade(ModuleDef.SOUND, soundOf);

const FULL = { volume_music: 1, volume_effect: 1, switch_music: true, switch_effect: true };
const FIRST_CHOICE = { ...FULL, volume_music: 0.5, volume_effect: 0.5 };

/** Music, effects and the sounds of skills, as loud as the role likes them. */
export class SoundManager {
  readonly music = new SoundMusic();
  readonly effect = new SoundEffect();
  /** The last track that was asked for, also while music is off. */
  musicUrl = '';
  /**
   * Setters replace this record with a changed copy and never write into it, because it starts as
   * the shared constant FULL.
   */
  #choice = FULL;
  #preLoaded = new Set<string>();

  constructor() {
    const click = new AudioSource();
    // The click is taken straight from SCORES, so it needs no loading and is ready for the first
    // button.
    click.clip = SCORES['ui/click'] ?? null;
    ButtonSound.gInst().play = (volume) => {
      // One source serves all clicks, so the previous click is stopped before the next one starts.
      click.stop();
      click.volume = volume;
      click.play();
    };
  }

  /** Takes what the role has chosen. */
  initSound(): void {
    const { saveDataManager } = MainManager.gInst();
    // Saved keys win over FIRST_CHOICE, and keys that were not saved keep its values. A saved {
    // volume_music: 0.2 } gives music 0.2, effects 0.5 and both switches on.
    this.#choice = { ...FIRST_CHOICE, ...saveDataManager.getJson<typeof FULL>(LOCAL_STORE_KEY.sound) };
    this.music.volume = this.#choice.volume_music;
    this.#setEffectVolume();
  }

  save(): void {
    MainManager.gInst().saveDataManager.set(LOCAL_STORE_KEY.sound, this.#choice);
  }

  get volumeMusic(): number {
    return this.#choice.volume_music;
  }
  set volumeMusic(value: number) {
    this.#choice = { ...this.#choice, volume_music: value };
    this.music.volume = value;
    // The volume decides the switch. Going from 0.3 to 0 releases the track; going on to 0.4 loads
    // musicUrl again, because the release has cleared the player's own path. Between two values
    // above 0 the track just plays on, since load ignores the path that is on.
    this.switchMusic = value > 0;
  }

  get switchMusic(): boolean {
    return this.#choice.switch_music;
  }
  set switchMusic(value: boolean) {
    this.#choice = { ...this.#choice, switch_music: value };
    if (value) this.music.load(this.musicUrl);
    else this.music.release();
  }

  get volumeEffect(): number {
    return this.#choice.volume_effect;
  }
  set volumeEffect(value: number) {
    this.#choice = { ...this.#choice, volume_effect: value };
    this.#setEffectVolume();
    // At 0 this also cuts off effects that are sounding, through stopEffect; any value above 0
    // turns effects on again.
    this.switchEffect = value > 0;
  }

  get switchEffect(): boolean {
    return this.#choice.switch_effect;
  }
  set switchEffect(value: boolean) {
    this.#choice = { ...this.#choice, switch_effect: value };
    if (!value) this.stopEffect();
  }

  playerMusicLoop(path: string): void {
    // Stored before the switch is checked, so that turning music on later starts this track. The
    // loop flag is set in either case for the same reason.
    this.musicUrl = path;
    this.music.loop = true;
    if (this.switchMusic) this.music.load(path);
  }

  /**
   * The callback runs just before a newly loaded track starts. It is not called while music is
   * off, for a track that is on already, or when another path was asked for before this one
   * arrived.
   */
  playMusic(path: string, loaded?: () => void): void {
    this.musicUrl = path;
    this.music.loop = false;
    if (this.switchMusic) this.music.load(path, loaded);
  }

  /**
   * There is one slot: a new callback replaces the last, and a call without an argument empties
   * it.
   */
  setMusicComplete(callback: (() => void) | null = null): void {
    this.music.onComplete = callback;
  }

  /** The position of the music as a share of the track. */
  get progressMusic(): number {
    return this.music.progress;
  }
  set progressMusic(share: number) {
    this.music.progress = share;
  }

  playEffect(path: string): void {
    if (this.switchEffect) this.effect.load(path);
  }

  playSkillEff(path: string): void {
    if (this.switchEffect) this.effect.playSkillEff(path);
  }

  /** Answers in any case, so that no battle waits for a sound. */
  loadSkillEff(path: string, done: () => void): void {
    if (this.switchEffect) this.effect.loadSkillEff(path, done);
    else done();
  }

  getSkillEff(path: string): Score | undefined {
    return this.effect.getSkillEff(path);
  }

  /**
   * Calls done on success, on failure and when there is nothing to load, so a chain of preloads
   * can't get stuck. Ask isPreLoad whether a load worked.
   */
  preLoadMp3(path: string, progress: Report, done: () => void): void {
    if (this.isPreLoad(path) || this.getSkillEff(path)) {
      done();
      return;
    }
    MainManager.gInst().resManager.preLoadAsset(ModuleDef.SOUND, path, 'data', progress, (error) => {
      // A failed path is not marked, so the next call tries it again.
      if (!error) this.#preLoaded.add(path);
      done();
    });
  }

  isPreLoad(path: string): boolean {
    return this.#preLoaded.has(path);
  }

  stopEffect(): void {
    this.effect.stopEff();
    this.effect.stopSkillEff();
  }

  stopSkillEff(): void {
    this.effect.stopSkillEff();
  }

  pauseAll(): void {
    this.music.pause();
    this.effect.pause();
  }

  resumeAll(): void {
    this.music.resume();
  }

  stopAll(): void {
    this.music.stop();
    this.stopEffect();
  }

  release(path: string): void {
    MainManager.gInst().resManager.release(path, ModuleDef.SOUND);
  }

  clearSoundData(): void {
    // clearData gives the paths it dropped; without their marks, preLoadMp3 loads them anew
    // instead of answering at once.
    for (const path of this.effect.clearData()) this.#preLoaded.delete(path);
  }

  #setEffectVolume(): void {
    this.effect.volume = this.#choice.volume_effect;
    ButtonSound.gInst().volume = this.#choice.volume_effect;
  }
}
