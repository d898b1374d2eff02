/*
 * Checks that a window's size becomes design units with neither side below the design's, and that
 * a window of the same shape, 1.1 times as large, sets off no change of size.
 */
import { expect, test, vi } from 'vitest';
import { UIEvent } from '../events/UIEvent';
import { UIRoot } from './UIRoot';

test.each([
  { window: [360, 640], root: [720, 1280] },
  { window: [181.6875, 323], root: [720, 1280] },
  { window: [390, 844], root: [720, 1558.154] },
  { window: [1280, 1280], root: [1280, 1280] },
])('a window of $window gives a root of $root', ({ window: [width = 0, height = 0], root }) => {
  const { view } = UIRoot.gInst();
  UIRoot.gInst().fit(width, height);
  expect([view.width, view.height]).toEqual(root);
  const changed = vi.fn();
  view.on(UIEvent.SIZE_CHANGED, changed);
  UIRoot.gInst().fit(width * 1.1, height * 1.1);
  expect(changed).not.toHaveBeenCalled();
});
