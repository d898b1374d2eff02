/*
 * Runs tweens against passing time and checks where the objects stand and which callbacks were
 * called, after a stop and after the object was disposed of.
 */
import { pass } from '@test/pass';
import { expect, test, vi } from 'vitest';
import { UIObject } from '@/layer/tree/UIObject';
import { GMTweenUtil } from './GMTweenUtil';

test('tweens are stopped alone or with all of their type, and complete no more', async () => {
  const [target, alone] = [new UIObject(), new UIObject()];
  const [battle, other] = [vi.fn(), vi.fn()];
  GMTweenUtil.moveTo(target, { to: { x: 60, y: 0 }, time: 1, tweenType: 'Battle', onComplete: battle });
  GMTweenUtil.alphaTo(target, { from: 1, to: 0, time: 1, tweenType: 'Battle', onComplete: other });
  const moving = GMTweenUtil.to(alone, { x: 80, y: 0, time: 1, onComplete: battle });
  await pass(500);
  GMTweenUtil.clearAllTween('Battle');
  GMTweenUtil.clearTween(moving);
  // This goes past the full second, when a tween still running would have completed.
  await pass(600);
  // Stopped halfway, 60 gives 30 and 80 gives 40, while the alpha reaches 0.
  expect([Math.round(target.x), target.alpha, Math.round(alone.x)]).toEqual([30, 0, 40]);
  expect([battle, other].map((done) => done.mock.calls.length)).toEqual([0, 1]);
});

test('the end is told although the object has gone', async () => {
  const target = new UIObject();
  const onComplete = vi.fn();
  GMTweenUtil.moveToX(target, { to: 60, time: 0.1, onComplete });
  // The object goes before the tween's 0.1 seconds are over.
  target.dispose();
  await pass(150);
  expect(onComplete).toHaveBeenCalledOnce();
});
