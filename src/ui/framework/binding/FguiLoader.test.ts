/*
 * Checks that loaders give their pictures back when disposed, and what they show and log when a
 * name is empty or unknown. The picture table is refilled before each test with two entries, so
 * other names find nothing. Urls are set through CommonManager or straight on the loader, and the
 * outcome is read from its picture and the console.
 */
import { pass } from '@test/pass';
import { beforeEach, expect, test, vi } from 'vitest';
import { Pictures } from '@/layer/pictures/Pictures';
import { UIComponent } from '@/layer/tree/UIComponent';
import { CommonManager } from './CommonManager';
import { FguiLoader } from './FguiLoader';

const entry = { atlas: 0, size: [10, 10], frame: [0, 0, 10, 10] } as const;

beforeEach(() => {
  Pictures.gInst().use({
    atlases: [{ file: 'all.webp', scale: 1 }],
    pictures: { fgui: { 'bg/comBg': entry }, icon: { 'xixingzhilu/pingzhi_3': entry } },
  });
});

test('pictures are given back with their loader, but for the background behind all screens', async () => {
  const [screen, quality] = [new FguiLoader(), new FguiLoader()];
  CommonManager.setBg(screen, 'comBg');
  CommonManager.setXiXingzhiluBuffPingzhi(quality, 3);
  await pass();
  const shown = [screen.picture, quality.picture];
  screen.dispose();
  quality.dispose();
  // The background keeps its count of 1, since dispose() takes it out of the held pictures before
  // the base class releases them; the other falls to 0.
  expect(shown.map((picture) => picture?.refCount)).toEqual([1, 0]);
});

test('no name shows no picture, and misses none', () => {
  const log = vi.spyOn(console, 'error').mockReturnValue();
  const loader = new FguiLoader();
  CommonManager.setItemIconUrl(loader, '');
  expect([loader.picture, log.mock.calls]).toEqual([null, []]);
  vi.restoreAllMocks();
});

test.each(['item/404', 'ui://Common/404'])(
  'without a picture at %s the loader is empty and says who asked',
  (url) => {
    const log = vi.spyOn(console, 'error').mockReturnValue();
    vi.spyOn(console, 'warn').mockReturnValue();
    const loader = new FguiLoader();
    loader.name = 'icon';
    new UIComponent().addChild(loader);
    // Nothing is awaited here: the missing picture is reported within this call.
    loader.setWithBundle(url, 'icon');
    const line = [`UUID ${url} 资源已被销毁！`, 'FguiLoader(icon) of UIComponent()'];
    expect([loader.picture, log.mock.lastCall]).toEqual([null, line]);
    vi.restoreAllMocks();
  },
);
