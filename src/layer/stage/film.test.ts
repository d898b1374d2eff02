/*
 * Maps points of a filmed scene back to the root: in a root 1280 high, 640 / 320 makes the zoom 2,
 * so 320 above the middle is the top.
 */
import { expect, test } from 'vitest';
import { UIComponent } from '../tree/UIComponent';
import { film } from './film';
import { UIRoot } from './UIRoot';

test('what is filmed lies in the middle of the screen, with as much above it as was asked for', () => {
  const scene = UIRoot.gInst().view.addChild(new UIComponent());
  film(scene, { x: 1000, y: 2000 }, 320);
  expect(scene.toRoot({ x: 1000, y: 2000 })).toEqual({ x: 360, y: 640 });
  expect(scene.toRoot({ x: 1000, y: 1680 }).y).toBe(0);
});
