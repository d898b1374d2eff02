import { beforeEach, expect, test, vi } from 'vitest';
import { dropRun } from '@/layer/run';
import { SceneNode } from '@/layer/tree/SceneNode';
import { NodePoolManager } from './NodePoolManager';

beforeEach(dropRun);

test('a pool of one gives its node and has another ready', () => {
  const pools = NodePoolManager.gInst();
  const make = vi.fn(() => new SceneNode());
  pools.addNodePool('tree', make);
  pools.addNodePool('tree', make, 5);
  const parent = new SceneNode();
  const first = pools.getNodeInPool('tree') as SceneNode;
  parent.addChild(first);
  expect(make).toHaveBeenCalledTimes(2);
  pools.putNode('tree', first);
  expect([pools.getNodeInPool('tree'), first.parent]).toEqual([first, null]);
  expect(pools.getNodeInPool('unknown')).toBeNull();
});
