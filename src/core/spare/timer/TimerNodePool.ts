import { TimerNode } from './TimerNode';

const MOST_NODES = 8192;
/** A handle is a slot times this, and the version of its use. */
const VERSIONS = 2 ** 19;

/** Nodes that are used again under new handles, so that an old handle finds nothing. */
export class TimerNodePool {
  #nodes: TimerNode[] = [];
  #free: TimerNode[] = [];

  allocate(): TimerNode {
    const node = this.#free.pop();
    if (!node) return this.#append();
    if (node.id % VERSIONS === VERSIONS - 1) throw new Error(`时钟版本号过高: ${VERSIONS - 1}`);
    node.id++;
    node.recycled = false;
    return node;
  }

  recycle(id: number): void {
    const node = this.#nodes[slotOf(id)];
    if (!node) throw new Error('定时器不存在');
    if (node.recycled) throw new Error('定时器已经被回收');
    node.recycled = true;
    node.callback = null;
    this.#free.push(node);
  }

  get(id: number): TimerNode | undefined {
    const node = this.#nodes[slotOf(id)];
    return node?.id === id && !node.recycled ? node : undefined;
  }

  clear(): void {
    for (const node of this.#nodes) if (!node.recycled) this.recycle(node.id);
  }

  #append(): TimerNode {
    if (this.#nodes.length >= MOST_NODES) throw new Error(`超出时钟个数: ${MOST_NODES}`);
    const node = new TimerNode(this.#nodes.length * VERSIONS);
    this.#nodes.push(node);
    return node;
  }
}

function slotOf(id: number): number {
  return Math.floor(id / VERSIONS);
}
