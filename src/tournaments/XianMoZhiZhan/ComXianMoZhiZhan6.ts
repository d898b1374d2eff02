/*
 * Sets a blessing's icon and switches between the pages inForce and missing; a caller that gives
 * no second argument gets inForce.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as XianMoZhiZhan from './XianMoZhiZhan.pkg';

/** A blessing, in force or not. */
export class ComXianMoZhiZhan6 extends component<typeof XianMoZhiZhan.ComXianMoZhiZhan6>(
  'XianMoZhiZhan',
  'ComXianMoZhiZhan6',
) {
  setData(icon: string, isInForce = true): void {
    CommonManager.setXianMozhiZhanZhuLiIcon(this.img_buff, icon);
    this.c1.selectedPage = isInForce ? 'inForce' : 'missing';
  }
}
