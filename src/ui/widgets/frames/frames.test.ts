/*
 * Checks which background a FrameCom shows and how wide its tabs become.
 */
import { startWidgets } from '@test/startWidgets';
import { beforeEach, expect, test } from 'vitest';
import { FrameCom } from './FrameCom';

beforeEach(() => startWidgets());

// One frame takes all four in turn, so "none" has to keep what the call before it set, and the
// empty name falls back to comBg.
test('a frame shows the background that it is given, and keeps it for "none"', () => {
  const frame = FrameCom.createInstance();
  const shown = [undefined, 'none', 'city', ''].map((background) => {
    frame.setData([], background);
    return frame.bg.url;
  });
  expect(shown).toEqual(['bg/comBg', 'bg/comBg', 'bg/city', 'bg/comBg']);
});

// The strip is 640 wide. One tab stops at half of it, five get 640 / 5 = 128, and nine would get
// 71 but stay at 88.
test.each([
  [0, []],
  [1, [320]],
  [2, [320, 320]],
  [5, [128, 128, 128, 128, 128]],
  [9, Array(9).fill(88)],
])('%i tabs share the strip as long as they can be read', (count, widths) => {
  const frame = FrameCom.createInstance();
  frame.setData(Array(count).fill(1));
  expect(frame.tabList.children.map(({ width }) => width)).toEqual(widths);
  expect(frame.channel.visible).toBe(count > 0);
});
