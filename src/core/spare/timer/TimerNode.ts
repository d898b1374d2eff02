import { HeapNode } from './HeapNode';

const SAME_TIME = 0.00001;

export class TimerNode extends HeapNode {
  /** When it was started, among all. */
  orderIndex = 0;
  interval = 0;
  expireTime = 0;
  /** Calls left; below 0 there is no end. */
  loop = 0;
  callback: (() => void) | null = null;
  pauseRemainTime = 0;
  pause = false;
  recycled = false;

  /** Its handle changes with every new use. */
  constructor(public id: number) {
    super();
  }

  override lessThan(other: TimerNode): boolean {
    const difference = this.expireTime - other.expireTime;
    return Math.abs(difference) <= SAME_TIME ? this.orderIndex < other.orderIndex : difference < 0;
  }
}
