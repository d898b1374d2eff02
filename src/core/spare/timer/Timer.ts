import { BinaryHeap } from './BinaryHeap';
import type { TimerNode } from './TimerNode';
import { TimerNodePool } from './TimerNodePool';

/** Timers on a time of their own, which only `update` moves on. */
export class Timer {
  #heap = new BinaryHeap<TimerNode>();
  #pool = new TimerNodePool();
  #started = 0;
  #elapsed = 0;

  /** The timers that run, without the paused ones. */
  get timerCount(): number {
    return this.#heap.count;
  }

  /** Calls back `loop` times, at least once and, below 0, until it is stopped. */
  start(callback: () => void, interval: number, loop = 0): number {
    const node = this.#pool.allocate();
    const orderIndex = ++this.#started;
    Object.assign(node, { callback, interval, loop, orderIndex, pause: false });
    this.#wait(node, interval);
    return node.id;
  }

  stop(id: number): void {
    const node = this.#pool.get(id);
    if (!node) return;
    this.#heap.remove(node);
    this.#pool.recycle(id);
  }

  pause(id: number): void {
    const node = this.#pool.get(id);
    if (!node || node.pause) return;
    node.pause = true;
    node.pauseRemainTime = node.expireTime - this.#elapsed;
    this.#heap.remove(node);
  }

  resume(id: number): void {
    const node = this.#pool.get(id);
    if (!node?.pause) return;
    node.pause = false;
    this.#wait(node, node.pauseRemainTime);
  }

  /** Calls every timer that is due, as often as it is. */
  update(step: number): void {
    this.#elapsed += step;
    for (let node = this.#heap.top(); node && node.expireTime <= this.#elapsed; node = this.#heap.top()) {
      const { callback } = node;
      if (node.loop > 0) node.loop--;
      if (node.loop === 0) this.stop(node.id);
      else {
        node.expireTime += node.interval;
        this.#heap.update(node);
      }
      callback?.();
    }
  }

  clear(): void {
    this.#heap.clear();
    this.#pool.clear();
    this.#started = 0;
  }

  #wait(node: TimerNode, time: number): void {
    node.expireTime = this.#elapsed + time;
    this.#heap.push(node);
  }
}
