import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import { Clock, type Timer } from '@/layer/time/Clock';
import { tween } from '@/layer/tween/tween';
import { type Cell, placeOf, ROWS } from './board';
import type * as XiaoXiaoLe from './XiaoXiaoLe.pkg';
import { XiaoXiaoLeCtrl } from './XiaoXiaoLeCtrl';

const STEP_MS = 100;
const GLIDE = 0.1;
const SHRINK = 0.2;

/** A tile of the board. */
export class Block extends component<typeof XiaoXiaoLe.Block>('XiaoXiaoLe', 'Block') implements Cell {
  row = 0;
  column = 0;
  #kind = 0;
  /** Runs while the tile comes down from above the board. */
  #coming: Timer | null = null;

  get Value(): number {
    return this.#kind;
  }
  set Value(kind: number) {
    this.#kind = kind;
    this.loader_icon.url = `ui://XiaoXiaoLe/hc_animal_${kind}`;
  }

  /** Sorts the tiles of a column from the lowest up. */
  get order(): number {
    return 10 * this.column + this.row;
  }

  override onConstruct(): void {
    this.on(UIEvent.TOUCH_BEGIN, () => XiaoXiaoLeCtrl.gInst().touchStart_send(this));
    this.on(UIEvent.TOUCH_END, ({ cancelled }: UIEvent) => {
      if (!cancelled) XiaoXiaoLeCtrl.gInst().touchEnd_send(this);
    });
  }

  /** Lies on its cell at once. */
  put(cell: Cell): void {
    this.#take(cell);
    const { x, y } = placeOf(cell);
    this.setPosition(x, y);
  }

  glide(cell: Cell, done?: () => void): void {
    this.#take(cell);
    tween(this)
      .to(placeOf(cell), GLIDE)
      .onComplete(() => done?.());
  }

  /** Comes down to its cell a row at a time, and is seen as soon as it is on the board. */
  comeDown(cell: Cell, from: number): void {
    this.put(cell);
    this.visible = false;
    let row = from;
    this.#coming = Clock.gInst().every(STEP_MS, () => {
      this.y = placeOf({ ...cell, row }).y;
      this.visible = row < ROWS;
      if (row === cell.row) this.#land();
      row--;
    });
  }

  vanish(done: () => void): void {
    this.#land();
    this.select.visible = false;
    this.flash.visible = true;
    tween(this.flash).to({ alpha: 0, rotation: 45 }, SHRINK, 'cubicIn');
    tween(this.loader_icon)
      .to({ scaleX: 0, scaleY: 0 }, SHRINK, 'cubicIn')
      .onComplete(() => {
        this.dispose();
        done();
      });
  }

  override dispose(): void {
    this.#land();
    super.dispose();
  }

  #take({ row, column }: Cell): void {
    this.#land();
    this.visible = true;
    this.row = row;
    this.column = column;
  }

  #land(): void {
    Clock.gInst().cancel(this.#coming);
  }
}
