/*
 * Checks how pools refill, reuse and clear their nodes, and how one is filled from a layout by its
 * path.
 */
import { expect, test, vi } from 'vitest';
import { layout } from '@/layer/layout/layout';
import { providePackages } from '@/layer/layout/UIPackages';
import { SceneNode } from '@/layer/tree/SceneNode';
import { pass } from '../../../../test/pass';
import { NodePoolManager } from './NodePoolManager';

test('a pool of one gives its node and has another ready', () => {
  const pools = NodePoolManager.gInst();
  const make = vi.fn(() => new SceneNode());
  pools.addNodePool('tree', make);
  // The key is taken, so this call with 5 makes nothing.
  pools.addNodePool('tree', make, 5);
  const parent = new SceneNode();
  const first = pools.getNodeInPool('tree') as SceneNode;
  parent.addChild(first);
  // One node when the pool was added, one to replace the node just given out.
  expect(make).toHaveBeenCalledTimes(2);
  pools.putNode('tree', first);
  // The node put back last comes out first, already without its parent.
  expect([pools.getNodeInPool('tree'), first.parent]).toEqual([first, null]);
  pools.clearAllNodeInPool('tree');
  // Clearing keeps the pool, so a new node is made.
  expect(pools.getNodeInPool('tree')?.valid).toBe(true);
  expect(pools.getNodeInPool('unknown')).toBeNull();
});

test('components fill a pool by their path', async () => {
  providePackages({ Bag: async () => ({ Row: layout({ size: [1, 1], children: {} }) }) });
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  const pools = NodePoolManager.gInst();
  pools.addNodePoolByPath('fgui', 'Bag/Row', 2);
  pools.addNodePoolByPath('fgui', 'Bag/Nothing');
  // The pool exists only once its package has loaded.
  await pass();
  expect(pools.getNodeInPoolByPath('fgui', 'Bag/Row')).toBeInstanceOf(SceneNode);
  expect(pools.getNodeInPoolByPath('fgui', 'Bag/Nothing')).toBeNull();
  expect(warn.mock.calls).toEqual([['fgui:Bag/Nothingcan not find!']]);
});
