import type { UIList } from '@/layer/list/UIList';
import type { UIObject } from '@/layer/tree/UIObject';
import type { ComXianYuanItem7 } from './ComXianYuanItem7';
import { allRings, canGive } from './rings';

/** The ring that the player gives to a partner. */
export class RingChoice {
  /** Its number; 0 while none is chosen. */
  ring = 0;

  constructor(
    private readonly list: UIList<ComXianYuanItem7>,
    /** What is tapped of a row. */
    private readonly targetIn: (row: ComXianYuanItem7) => UIObject,
  ) {}

  /** A ring that the player doesn't have can't be chosen. */
  choose(ring: number): void {
    this.ring = ring && canGive(ring) ? ring : 0;
    this.draw();
  }

  draw(): void {
    this.list.show(allRings(), (row, ring) => {
      row.setData(ring, ring.bh === this.ring);
      this.targetIn(row).onClick(() => this.choose(ring.bh));
    });
  }
}
