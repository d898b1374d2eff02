import { component } from '@/layer/layout/component';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';

/** A row of the map. */
export class ComZhuluzhizhanGuankaItem extends component<typeof Zhuluzhizhan.ComZhuluzhizhanGuankaItem>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanGuankaItem',
) {
  setData(stage: number, choose: () => void): void {
    this.img_di.setData(stage);
    this.img_di.img_touch.onClick(choose);
  }
}
