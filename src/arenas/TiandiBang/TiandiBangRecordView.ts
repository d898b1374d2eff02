/*
 * Lists the battle reports handed over on opening, or shows a tip when there are none. Nothing is
 * requested here, so the caller must have the reports already.
 */
import { component } from '@/layer/layout/component';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ArenaReportStrut } from './TiandiBang.messages';
import type * as TiandiBang from './TiandiBang.pkg';

/** The player's battles in the arena, the latest first. */
@OrvaneViewReg(UIConstEnum.tiandibang_record, LayerType.tipsLayer)
export class TiandiBangRecordView extends component<typeof TiandiBang.TiandiBangRecordView>(
  'TiandiBang',
  'TiandiBangRecordView',
) {
  open(reports: readonly ArenaReportStrut[]): void {
    // The sorted copy leaves the caller's array in its order, and the greatest time comes first.
    const sorted = reports.toSorted((a, b) => b.time - a.time);
    this.emptyTip.visible = !sorted.length;
    this.list.show(sorted, (row, report) => row.setData(report));
  }
}
