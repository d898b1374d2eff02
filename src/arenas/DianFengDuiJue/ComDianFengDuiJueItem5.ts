import { component } from '@/layer/layout/component';
import type * as DianFengDuiJue from './DianFengDuiJue.pkg';

/** More are told by their number. */
const MOST_SHOWN = 3;
/** What the pages take of a line. */
const WIDTHS = [0, 30, 57, 84, 72];

/** The stars within a tier. */
export class ComDianFengDuiJueItem5 extends component<typeof DianFengDuiJue.ComDianFengDuiJueItem5>(
  'DianFengDuiJue',
  'ComDianFengDuiJueItem5',
) {
  setData(stars: number): void {
    const page = Math.min(stars, MOST_SHOWN + 1);
    this.c1.selectedIndex = page;
    this.txt_num.text = stars;
    this.width = WIDTHS[page] ?? 0;
  }
}
