/*
 * Walks a figure through the life of its trail: copies made while it moves, one half faded, and
 * none left at the end.
 */
import { pass } from '@test/pass';
import { expect, test } from 'vitest';
import { Skeleton } from '@/layer/skeleton/Skeleton';
import { Scene } from '@/layer/tree/Scene';
import { SceneNode } from '@/layer/tree/SceneNode';
import { PlayerActionShadow } from './PlayerActionShadow';

test('a moving figure leaves copies that fade', async () => {
  const figure = new SceneNode('hero');
  Scene.gInst().node.addChild(figure);
  figure.addComponent(Skeleton);
  const trail = figure.addComponent(PlayerActionShadow);
  // Each step of 60 passes the createDistance of 50, so nine steps ask for more copies than the
  // limit of six.
  for (let step = 0; step < 9; step++) {
    figure.x += 60;
    await pass(20);
  }
  const copies = () => trail.shadowContainer.children;
  expect(copies().length).toBe(trail.maxShadows);
  expect(trail.shadowContainer.childIndex).toBeLessThan(figure.childIndex);
  await pass(750);
  // At half of its 1.5 seconds the newest copy has 100 of its 200 alpha left.
  expect(copies().at(-1)?.getComponent(Skeleton)?.body.alpha).toBeCloseTo(100 / 255, 1);
  await pass(1000);
  expect(copies()).toEqual([]);
});
