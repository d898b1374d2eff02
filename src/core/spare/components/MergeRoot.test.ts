/*
 * Compares the order in which sprites are collected with and without merging, on a root with two
 * items of the same build.
 */
import { type InstructionSet, type Renderer, Sprite } from 'pixi.js';
import { expect, test } from 'vitest';
import { Clock } from '@/layer/time/Clock';
import { Scene } from '@/layer/tree/Scene';
import { SceneNode } from '@/layer/tree/SceneNode';
import { MergeItem } from './MergeItem';
import { MergeRoot } from './MergeRoot';

function picture(name: string, ...children: SceneNode[]): SceneNode {
  const node = new SceneNode(name);
  node.container.addChild(new Sprite({ label: name }));
  for (const child of children) node.addChild(child);
  return node;
}

/** The pictures in the order in which the renderer collects them. */
async function drawn(node: SceneNode): Promise<string> {
  await Clock.gInst().advance(20);
  const names: string[] = [];
  // Notes each label instead of drawing it.
  const sprite = { addRenderable: ({ label }: Sprite) => names.push(label) };
  const blendMode = { pushBlendMode() {}, popBlendMode() {} };
  const renderer = { renderPipes: { sprite, blendMode } } as unknown as Renderer;
  node.container.collectRenderables({} as InstructionSet, renderer, null as never);
  return names.join(' ');
}

test('items are drawn together level by level, as long as all children are items', async () => {
  const root = new SceneNode('root');
  Scene.gInst().node.addChild(root);
  const items = ['a', 'b'].map((name) =>
    picture(name, picture(`${name}-icon`, picture(`${name}-dot`)), picture(`${name}-text`)),
  );
  for (const item of items) root.addChild(item);
  const asUsual = await drawn(root);
  const merge = root.addComponent(MergeRoot);
  items[0]?.addComponent(MergeItem);
  // One child still lacks a MergeItem, so nothing changes.
  expect(await drawn(root)).toBe(asUsual);
  items[1]?.addComponent(MergeItem);
  // Each text comes after the icon's dot in the tree, so it joins the dot on the last level rather
  // than the icon: the levels are a, then a-icon, then a-dot and a-text.
  expect(await drawn(root)).toBe('a b a-icon b-icon a-dot b-dot a-text b-text');
  MergeRoot.bMergeItem = false;
  expect(await drawn(root)).toBe(asUsual);
  // The switch is static and would otherwise stay off for the steps below.
  MergeRoot.bMergeItem = true;
  const third = picture('c');
  root.addChild(third);
  // The third child has no MergeItem, which stops the merging for all.
  expect(await drawn(root)).toBe(`${asUsual} c`);
  third.removeFromParent();
  // With the third child gone merging would start again, so the usual order must come from
  // destroy.
  merge.destroy();
  expect(await drawn(root)).toBe(asUsual);
});
