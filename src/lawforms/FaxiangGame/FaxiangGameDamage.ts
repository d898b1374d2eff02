/*
 * Writes one score change into both labels and lets the sign pick the page, with zero going to the
 * loss page.
 */
import { component } from '@/layer/layout/component';
import type * as Faxiang from './Faxiang.pkg';

/** What a catch has brought. */
export class FaxiangGameDamage extends component<typeof Faxiang.FaxiangGameDamage>(
  'Faxiang',
  'FaxiangGameDamage',
) {
  showDamage(points: number, isDoubled: boolean): void {
    const times = isDoubled ? 'x2' : '';
    this.c1.selectedPage = points > 0 ? 'gain' : 'loss';
    this.addLb.text = `+${points}${times}`;
    // A negative number brings its own minus: -15 doubled reads "-15x2".
    this.subLb.text = `${points}${times}`;
  }
}
