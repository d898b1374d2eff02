import { Clock } from '@/layer/time/Clock';
import type { UIObject } from '@/layer/tree/UIObject';
import { tween } from '@/layer/tween/tween';

const SECONDS_BETWEEN = 0.15;
const SECONDS_TO_RISE = 0.3;
const MS = 1000;

interface Rows {
  readonly numItems: number;
  rowAt(index: number): UIObject | null;
  redraw(): void;
}

/** The rows of a list rise to their places one after the other. */
export class Entrance {
  #begun = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly list: Rows,
    private readonly way: number,
  ) {}

  begin(): void {
    this.#begun = Clock.gInst().now;
  }

  /** After each drawing: rows that are drawn anew go on where they were. */
  play(): void {
    const passed = (Clock.gInst().now - this.#begun) / MS;
    for (let index = 0; index < this.list.numItems; index++) {
      const row = this.list.rowAt(index);
      const wait = index * SECONDS_BETWEEN;
      if (!row || passed >= wait + SECONDS_TO_RISE) continue;
      const { y } = row;
      row.y += this.way;
      row.alpha = 0;
      tween(row).wait(wait).to({ y, alpha: 1 }, SECONDS_TO_RISE).advance(passed);
    }
  }

  /** All rows stand in their places at once. */
  stop(): void {
    if (this.#begun === Number.NEGATIVE_INFINITY) return;
    this.#begun = Number.NEGATIVE_INFINITY;
    this.list.redraw();
  }
}
