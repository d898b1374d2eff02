/*
 * Follows two tips through their tween: placed, still shown after the list was emptied, and
 * finally removed.
 */
import { pass } from '@test/pass';
import { expect, test } from 'vitest';
import { SceneNode } from '@/layer/tree/SceneNode';
import { Prompt } from './Prompt';

test('tips stand above each other, then rise and go', async () => {
  const parent = new SceneNode();
  const tips = [new SceneNode(), new SceneNode()];
  for (const tip of tips) parent.addChild(tip);
  const [, upper] = tips;
  Prompt.refreshTipPosition(tips);
  expect(upper?.y).toBe(60);
  await pass(1100);
  expect([tips.length, upper?.parent !== null]).toEqual([0, true]);
  await pass(300);
  // The upper tip stood at 60 and rose by 120.
  expect([upper?.y, upper?.opacity, upper?.parent]).toEqual([180, 0, null]);
});
