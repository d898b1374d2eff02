/*
 * Draws one element's level, attribute text and notice dot from the controller's present state.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { NoticeButton } from '@/ui/widgets/buttons/NoticeButton';
import type * as XianLingDian from './XianLingDian.pkg';
import { XianLingDianCtrl } from './XianLingDianCtrl';

/** An element of the hall. */
export class XianLingDianItem extends component<typeof XianLingDian.XianLingDianItem, NoticeButton>(
  'XianLingDian',
  'XianLingDianItem',
  NoticeButton,
) {
  /**
   * Undefined when the table has no row for the element; the labels then receive undefined as
   * well. Nothing here listens for changes, so setData must run again after each one.
   */
  row: Row<'ysxian_209'> | undefined;

  setData(element: number): void {
    this.row = XianLingDianCtrl.gInst().rowOf(element);
    this.levelLb.text = this.row?.level;
    this.attrLb.text = this.row?.jc;
    this.checkNotice = XianLingDianCtrl.gInst().checkXianYuan(element);
  }
}
