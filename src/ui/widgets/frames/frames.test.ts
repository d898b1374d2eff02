import { startWidgets } from '@test/startWidgets';
import { expect, test } from 'vitest';
import { FrameCom } from './FrameCom';

test('a frame shows the background that it is given, and keeps it for "none"', async () => {
  await startWidgets();
  const frame = FrameCom.createInstance();
  const shown = [undefined, 'none', 'city', ''].map((background) => {
    frame.setData([], background);
    return frame.bg.url;
  });
  expect(shown).toEqual(['bg/comBg', 'bg/comBg', 'bg/city', 'bg/comBg']);
});
