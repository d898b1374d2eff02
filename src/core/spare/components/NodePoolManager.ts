/*
 * Keeps named pools of scene nodes in one shared instance. The methods that take a path build a
 * key from bundle and path and then use the keyed ones; adding by path loads the package first. A
 * node handed out is the caller's until putNode returns it, and the pool keeps no list of those
 * outside.
 */
import { MainManager } from '@/core/start/MainManager';
import { UIPackages } from '@/layer/layout/UIPackages';
import { Singleton } from '@/layer/run';
import type { SceneNode } from '@/layer/tree/SceneNode';

interface NodePool {
  readonly make: () => SceneNode;
  nodes: SceneNode[];
}

/** Nodes of a kind, kept ready. A pool never runs dry. */
export class NodePoolManager extends Singleton {
  #pools = new Map<string, NodePool>();

  /** A pool of a component: of "Common/GridCom" in the bundle "fgui". */
  addNodePoolByPath(bundle: string, path: string, count = 0): void {
    const key = keyOf(bundle, path);
    if (this.#pools.has(key)) return;
    const [pkg = '', item = ''] = path.split('/');
    // Until the package has loaded, the key has no pool: getting gives null and putting does
    // nothing. A second request made meanwhile is caught in addNodePool.
    MainManager.gInst().resManager.loadFguiByPathArr(bundle, [pkg], null, () => {
      const packages = UIPackages.gInst();
      if (packages.find(pkg)?.items[item])
        this.addNodePool(key, () => packages.create(pkg, item).node, count);
      else console.warn(`${key}can not find!`);
    });
  }

  getNodeInPoolByPath(bundle: string, path: string): SceneNode | null {
    return this.getNodeInPool(keyOf(bundle, path));
  }

  putNodeByPath(bundle: string, path: string, node: SceneNode): void {
    this.putNode(keyOf(bundle, path), node);
  }

  debugNodePoolInfoByPath(bundle: string, path: string): void {
    this.debugNodePoolInfo(keyOf(bundle, path));
  }

  clearAllNodeInPoolByPath(bundle: string, path: string): void {
    this.clearAllNodeInPool(keyOf(bundle, path));
  }

  addNodePool(key: string, make: () => SceneNode, count = 0): void {
    if (this.#pools.has(key)) return;
    // At least one node is made, even for a count of 0.
    this.#pools.set(key, { make, nodes: Array.from({ length: Math.max(1, count) }, make) });
  }

  getNodeInPool(key: string): SceneNode | null {
    const pool = this.#pools.get(key);
    if (!pool) return null;
    const node = pool.nodes.pop() ?? pool.make();
    // Makes the replacement now, not at the next call: a pool of 1 is back at 1 after giving its
    // node away.
    if (pool.nodes.length === 0) pool.nodes.push(pool.make());
    return node;
  }

  putNode(key: string, node: SceneNode): void {
    const pool = this.#pools.get(key);
    if (!pool) return;
    node.removeFromParent();
    pool.nodes.push(node);
  }

  debugNodePoolInfo(key: string): void {
    console.log(`${key}Node Pool has Object num ${this.#pools.get(key)?.nodes.length ?? 0}`);
  }

  clearAllNodeInPool(key: string): void {
    const pool = this.#pools.get(key);
    if (!pool) return;
    // Only nodes lying in the pool are destroyed, not those handed out. The pool and its make
    // function stay, so the next request makes new ones.
    for (const node of pool.nodes) node.destroy();
    pool.nodes = [];
  }
}

function keyOf(bundle: string, path: string): string {
  return `${bundle}:${path}`;
}
