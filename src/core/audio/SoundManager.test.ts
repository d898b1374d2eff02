/*
 * Drives the sound manager in a fresh run for each test, with files in memory and time that the
 * tests move on themselves. Sounds arrive asynchronously, so a request is followed by an awaited
 * pass before its result is read. The cases cover stored volumes, which music request wins, and
 * how long an idle effect stays loaded.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { MainManager } from '@/core/start/MainManager';
import { AudioSource } from '@/layer/audio/AudioSource';
import { host } from '@/layer/host/currentHost';
import { dropRun } from '@/layer/run';
import { Clock } from '@/layer/time/Clock';
import { ButtonSound } from '@/layer/widgets/ButtonSound';
import { provideMemoryFiles } from '../../../test/memoryFiles';
import { pass } from '../../../test/pass';
import type { SoundManager } from './SoundManager';

let sound: SoundManager;

beforeEach(() => {
  dropRun();
  provideMemoryFiles({});
  // Fetched after dropRun, so that it belongs to the new run and not to that of the former test.
  sound = MainManager.gInst().soundManager;
});

test('each role hears its own volumes, and the first time half', () => {
  const { saveDataManager } = MainManager.gInst();
  saveDataManager.setUser(1);
  sound.initSound();
  expect([sound.volumeMusic, sound.volumeEffect, sound.switchMusic, sound.switchEffect]).toEqual([
    0.5,
    0.5,
    true,
    true,
  ]);
  // Only the volume is set, yet the switch is saved as off too: an effect volume of 0 means
  // switched off.
  sound.volumeEffect = 0;
  sound.save();
  expect(JSON.parse(host().store.getItem('1_sound') ?? '')).toEqual({
    volume_music: 0.5,
    volume_effect: 0,
    switch_music: true,
    switch_effect: false,
  });
  // Nothing is stored for this role, so it gets the half volume again and not the 0 of role 1.
  saveDataManager.setUser(2);
  sound.initSound();
  expect([sound.switchEffect, ButtonSound.gInst().volume]).toEqual([true, 0.5]);
});

test('the track that was asked for last plays, and silence counts as one', async () => {
  sound.playerMusicLoop('music/fight');
  sound.playerMusicLoop('music/city');
  await pass(1000);
  expect(sound.music.url).toBe('music/city');
  sound.playerMusicLoop('music/fight');
  // The volume drops before the track is awaited, so silence is the latest request; the track is
  // still remembered and plays at 0.7.
  sound.volumeMusic = 0;
  await pass();
  expect(sound.music.url).toBe('');
  sound.volumeMusic = 0.7;
  await pass();
  expect(sound.music.url).toBe('music/fight');
});

test('music that was off goes on for ever once it is on', async () => {
  sound.volumeMusic = 0;
  sound.playerMusicLoop('music/city');
  sound.volumeMusic = 1;
  await pass(60_000);
  // Progress below 1 after a minute shows that the track, requested while music was off, kept its
  // loop.
  expect(sound.music.progress).toBeLessThan(1);
});

test('a track that does not loop says when it ends', async () => {
  const ended = vi.fn();
  sound.setMusicComplete(ended);
  sound.playMusic('welcome/welcome');
  await pass(1000);
  expect(ended).not.toHaveBeenCalled();
  await pass(3000);
  expect(ended).toHaveBeenCalledOnce();
});

test('skill sounds are loaded first, then sound over each other, and go when they are idle for long', async () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  const loaded = vi.fn();
  sound.preLoadMp3('skill/7_1', null, loaded);
  sound.loadSkillEff('skill/7_1', loaded);
  await pass();
  expect([loaded.mock.calls.length, sound.isPreLoad('skill/7_1')]).toEqual([2, true]);
  const played = vi.spyOn(AudioSource.prototype, 'play');
  // The spy still runs the real play, so earlier hits are sounding and playSkillEff needs another
  // source for each further one.
  for (let hits = 0; hits < 3; hits++) sound.playSkillEff('skill/7_1');
  expect(new Set(played.mock.contexts).size).toBe(3);
  // Idle time counts from the last play, not from loading. At 599 seconds the sound stays; at
  // exactly 600 it goes, since clearData includes the limit.
  await Clock.gInst().passTime(599_000);
  sound.clearSoundData();
  expect(sound.getSkillEff('skill/7_1')).toBeDefined();
  await Clock.gInst().passTime(1000);
  sound.clearSoundData();
  expect([sound.getSkillEff('skill/7_1'), sound.isPreLoad('skill/7_1')]).toEqual([undefined, false]);
  expect(log).toHaveBeenCalledWith('sound clear:', 'skill/7_1');
  log.mockRestore();
});

test('an effect that another one replaced before it came goes too', async () => {
  const log = vi.spyOn(console, 'log').mockReturnValue();
  sound.playEffect('hero/1');
  sound.playEffect('hero/2');
  // The score and its time are recorded on arrival, before the check whether the effect is still
  // wanted, so clearData can find hero/1 though it never played.
  await pass();
  await Clock.gInst().passTime(600_000);
  sound.clearSoundData();
  expect(['hero/1', 'hero/2'].map((path) => sound.getSkillEff(path))).toEqual([undefined, undefined]);
  log.mockRestore();
});
