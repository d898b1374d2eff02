/*
 * Shows the words of a star's condition and whether it is met. The condition must be an id in
 * `zlsx_222`, whose `smwz` holds the words.
 */
import { component } from '@/layer/layout/component';
import { Config } from '@/tables/Config';
import { rowIn } from '@/tables/rowIn';
import type * as Zhuluzhizhan from './Zhuluzhizhan.pkg';

/** A condition for a star, and whether it is met. */
export class ComZhuluzhizhanItem10 extends component<typeof Zhuluzhizhan.ComZhuluzhizhanItem10>(
  'Zhuluzhizhan',
  'ComZhuluzhizhanItem10',
) {
  setData(condition: number, isMet: boolean): void {
    this.txt_desc.text = rowIn(Config.zlsx_222, condition).smwz;
    this.c1.selectedPage = isMet ? 'met' : 'missing';
  }
}
