import { component } from '@/layer/layout/component';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';

const OTHERS = 0.85;

/** A row of the map. */
export class ComZhuluzhizhanGuankaItem extends component<typeof Zhuluzhizhan.ComZhuluzhizhanGuankaItem>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanGuankaItem',
) {
  /** The stage that the player would fight next is larger than the others. */
  setData(stage: number, isNext: boolean, choose: () => void): void {
    const scale = isNext ? 1 : OTHERS;
    this.img_di.setScale(scale, scale);
    this.img_di.setData(stage);
    this.img_di.img_touch.onClick(choose);
  }
}
