/*
 * Switches the badge on the icon between its two captions.
 */
import { registered } from '@/layer/classes';
import { component } from '@/layer/layout/component';
import type * as Common from './Common.pkg';

declare module '@/layer/classes' {
  interface Classes {
    EightLoginFlag: typeof EightLoginFlag;
  }
}

/** The badge on the city's icon. */
@registered
export class EightLoginFlag extends component<typeof Common.EightLoginFlag>('Common', 'EightLoginFlag') {
  /**
   * Page 0 reads 次日 and page 1 八日, after the order in the layout.
   */
  setData(page: number): void {
    this.state.selectedIndex = page;
  }
}
