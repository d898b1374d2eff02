/*
 * Shows a count on a button and switches its page by whether anybody waits; 0 selects 'none', and
 * the number is written either way.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type * as PengLaiGe from './PengLaiGe.pkg';

/** True immortals who wait at the gate. */
export class ComPengLaiGeItem11 extends component<typeof PengLaiGe.ComPengLaiGeItem11>(
  'PengLaiGe',
  'ComPengLaiGeItem11',
  UIButton,
) {
  setCount(count: number): void {
    this.c1.selectedPage = count ? 'some' : 'none';
    this.txt_num.text = count;
  }
}
