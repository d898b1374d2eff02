import { component } from '@/layer/layout/component';
import type { UIList } from '@/layer/list/UIList';
import type * as Common from '../Common.pkg';

/** A step on the way to a star, and what it gives. */
export class PathStep extends component<typeof Common.PathStep>('Common', 'PathStep') {
  setData(gain: string, isPaid: boolean, isGoal: boolean): void {
    this.gainLb.text = gain;
    this.stateCtrl.selectedPage = isPaid ? 'paid' : 'ahead';
    this.placeCtrl.selectedPage = isGoal ? 'goal' : 'way';
  }
}

/** The whole way, a gain for each step. */
export function showPath(list: UIList<PathStep>, gains: readonly string[], paid: number): void {
  list.show(gains, (step, gain, index) => step.setData(gain, index < paid, index === gains.length - 1));
}
