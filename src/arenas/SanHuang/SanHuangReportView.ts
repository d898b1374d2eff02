/*
 * Shows the stored battle records and a hint if there are none. Opening it counts as having read
 * them, so the red dot that SC_10266 raises is put out here. The list is drawn once, from the
 * records held at that moment.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotEnum } from '@/ui/framework/reddot/ReddotEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type * as SanHuang from './SanHuang.pkg';
import { SanHuangCtrl } from './SanHuangCtrl';

/** The player's battles for seats, the latest first. */
@OrvaneViewReg(UIConstEnum.sanhuang_repotr, LayerType.tipsLayer)
export class SanHuangReportView extends component<typeof SanHuang.SanHuangReportView>(
  'SanHuang',
  'SanHuangReportView',
) {
  open(): void {
    const ctrl = SanHuangCtrl.gInst();
    if (ReddotMgr.getValue(ReddotEnum.sanhuang_report)) ctrl.updateReportRed(0);
    // Makes a reversed copy. Turning the stored array itself would break SC_10266, which appends
    // at the end and cuts off at the front.
    const records = ctrl.sanhuangData.recordInfo.toReversed();
    this.list.show(records, (row, record) => row.setData(record));
    this.emptyTip.visible = !records.length;
  }
}
