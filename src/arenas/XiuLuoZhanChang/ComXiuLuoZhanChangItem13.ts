/*
 * Extends the row of an attack with a button for revenge. The parent keeps the report and shows
 * it; this class adds the page for won or lost and sends the attacker's id when the button is
 * used.
 */
import { refusedInBattle } from '@/core/server/refusedInBattle';
import { component } from '@/layer/layout/component';
import { ComXiuLuoZhanChangItem2 } from './ComXiuLuoZhanChangItem2';
import { isSeasonOver } from './isSeasonOver';
import type { XiuLuoReport } from './XiuLuoZhanChang.messages';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';
import { XiuLuoZhanChangCtrl } from './XiuLuoZhanChangCtrl';

/** A defence; one that was lost can be avenged. */
export class ComXiuLuoZhanChangItem13 extends component<
  typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem13,
  ComXiuLuoZhanChangItem2
>('XiuLuoZhanChang', 'ComXiuLuoZhanChangItem13', ComXiuLuoZhanChangItem2) {
  override onConstruct(): void {
    // Needed for the replay button, which the parent binds.
    super.onConstruct();
    this.btn_fuchou.onClick(this.#avenge, this);
  }

  override setData(report: XiuLuoReport): void {
    super.setData(report);
    this.c1.selectedPage = report.result === 1 ? 'won' : 'lost';
  }

  #avenge(): void {
    const attacker = this.report?.playerData;
    // The report is read at the click, so a row filled anew aims at its present attacker. A
    // finished season or a running battle stops the request.
    if (attacker && !isSeasonOver() && !refusedInBattle()) XiuLuoZhanChangCtrl.gInst().CG31759(attacker.rid);
  }
}
