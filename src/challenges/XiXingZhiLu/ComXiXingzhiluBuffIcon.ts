/*
 * Puts a buff together from two pictures, one for the buff itself and one for its quality, both
 * set through CommonManager.
 */
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import type * as XiXingZhilu from './XiXingZhilu.pkg';

/** A buff in the ring of its quality. */
export class ComXiXingzhiluBuffIcon extends component<typeof XiXingZhilu.ComXiXingzhiluBuffIcon>(
  'XiXingZhilu',
  'ComXiXingzhiluBuffIcon',
) {
  setData(icon: string | number, quality: number): void {
    CommonManager.setXiXingzhiluBuffIcon(this.img_buff, icon);
    // The ring depends on the quality alone, not on the buff.
    CommonManager.setXiXingzhiluBuffPingzhi(this.img_color, quality);
  }
}
