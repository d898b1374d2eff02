/*
 * Shows the damage of one blow as a number that rises for half a second. The pool hands it out
 * through reuse(), its owner places it, and show() starts the tween, which recycles it at the end.
 * A mark lets it be recycled once per use, whether the tween or the owner asks first.
 */
import { component } from '@/layer/layout/component';
import { type Tween, tween } from '@/layer/tween/tween';
import type * as Modelwar from './Modelwar.pkg';
import { ModelwarDamageNumPool } from './ModelwarDamageNumPool';

const RISE = 50;
const SECONDS = 0.5;

/** A number that rises from who was hit, and is gone. */
export class ModelWarSubtractHp extends component<typeof Modelwar.ModelWarSubtractHp>(
  'Modelwar',
  'ModelWarSubtractHp',
) {
  declare data: Tween | null;
  #isRecycled = false;

  reuse(): this {
    this.#isRecycled = false;
    this.visible = false;
    return this;
  }

  show(amount: number): void {
    this.add_value.text = `-${amount}`;
    this.visible = true;
    // The rise starts from the present y, so the number has to be placed before show(): from -200
    // it goes to -250.
    this.data = tween<ModelWarSubtractHp>(this)
      .to({ y: this.y - RISE }, SECONDS)
      .onComplete(() => this.recycle());
  }

  recycle(): void {
    if (this.#isRecycled) return;
    this.#isRecycled = true;
    this.data?.stop();
    this.add_value.text = '';
    this.visible = false;
    ModelwarDamageNumPool.instance.recycle(this);
  }

  /** For good: it doesn't return to the pool. */
  destroyDamageNumCom(): void {
    this.#isRecycled = true;
    this.data?.stop();
    this.dispose();
  }
}
