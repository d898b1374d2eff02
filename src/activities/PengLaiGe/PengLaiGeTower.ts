import { component } from '@/layer/layout/component';
import { tween } from '@/layer/tween/tween';
import type { ComPengLaiGeItem8 } from './ComPengLaiGeItem8';
import type * as PengLaiGe from './PengLaiGe.pkg';
import { PengLaiGeVo } from './PengLaiGeVo';

const FLOOR_HEIGHT = 260;
const SLIDE_SECONDS = 0.3;
const DROP_SECONDS = 0.5;

/** The highest floors of the tower: a new one drops in, and the others make room for it. */
export class PengLaiGeTower extends component<typeof PengLaiGe.PengLaiGeTower>(
  'PengLaiGe',
  'PengLaiGeTower',
) {
  /** From the lowest one up; each floor that sinks comes back as the highest. */
  #slots: ComPengLaiGeItem8[] = [];
  #places: number[] = [];
  #isMoving = false;

  override onConstruct(): void {
    this.#slots = [this.com_lou0, this.com_lou1, this.com_lou2];
    this.#places = this.#slots.map(({ y }) => y);
  }

  draw(): void {
    const state = PengLaiGeVo.gInst();
    const floors = state.getFloorArray(state.getCurFloor()).sort((a, b) => b - a);
    const fromTop = [...this.#slots].sort((a, b) => a.y - b.y);
    for (const [index, slot] of fromTop.entries())
      slot.setData(floors[index] ?? 0, state.jianzhaoInfo.topBuilders?.[index]);
  }

  /** A floor is finished. One that comes while the tower still moves is seen when that ends. */
  grow(): void {
    if (this.#isMoving) return;
    if (PengLaiGeVo.gInst().getCurFloor() > this.#slots.length) this.#dropIn();
    else this.#fadeIn();
  }

  #fadeIn(): void {
    const top = this.#slots.at(-1);
    if (top) tween(Object.assign(top, { alpha: 0 })).to({ alpha: 1 }, SLIDE_SECONDS);
    this.draw();
  }

  #dropIn(): void {
    const [sinking, ...others] = this.#slots;
    if (!sinking) return;
    const [lowest = 0, ...higher] = this.#places;
    const highest = higher.at(-1) ?? 0;
    this.#isMoving = true;
    this.#slots = [...others, sinking];
    for (const [index, slot] of others.entries())
      tween(slot).to({ y: this.#places[index] }, SLIDE_SECONDS, 'cubicOut');
    tween(sinking)
      .to({ y: lowest + FLOOR_HEIGHT, alpha: 0 }, SLIDE_SECONDS)
      .call(() => {
        Object.assign(sinking, { y: highest - FLOOR_HEIGHT, alpha: 1 });
        this.addChild(sinking);
        this.draw();
      })
      .to({ y: highest }, DROP_SECONDS, 'bounceOut')
      .onComplete(() => {
        this.#isMoving = false;
        this.draw();
      });
  }
}
