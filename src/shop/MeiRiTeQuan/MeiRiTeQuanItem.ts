import { component } from '@/layer/layout/component';
import type * as MeiRiTeQuan from './MeiRiTeQuan.pkg';

/** A line of what the daily privilege does. */
export class MeiRiTeQuanItem extends component<typeof MeiRiTeQuan.MeiRiTeQuanItem>(
  'MeiRiTeQuan',
  'MeiRiTeQuanItem',
) {
  setData(text: string): void {
    this.descLb.text = text;
  }
}
