/*
 * Shows one battle report and asks for its replay. setData stores the report, and the click
 * handler bound at construction reads it from there, so the handler is bound once however often
 * the row is filled.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { DateUtil } from '@/core/time/DateUtil';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { showFoes } from '../Ladder/showFoes';
import type { XiuLuoReport } from './XiuLuoZhanChang.messages';
import type * as XiuLuoZhanChang from './XiuLuoZhanChang.pkg';

/** An attack, which can be seen again. */
export class ComXiuLuoZhanChangItem2 extends component<typeof XiuLuoZhanChang.ComXiuLuoZhanChangItem2>(
  'XiuLuoZhanChang',
  'ComXiuLuoZhanChangItem2',
) {
  /**
   * Null until the first setData, when a click does nothing. Protected because the row for
   * defences needs the attacker from it.
   */
  protected report: XiuLuoReport | null = null;

  override onConstruct(): void {
    this.btn_huifang.onClick(() => {
      if (this.report) GlobalCtrl.gInst().CS_707(UIConstEnum.xiuLuoZhanchang_Main, this.report.report);
    });
  }

  setData(report: XiuLuoReport): void {
    this.report = report;
    this.txt_time.text = DateUtil.formatTime(report.time);
    // A result of 1 is a victory; any other value shows the defeat picture.
    CommonManager.setYijieIcon(this.resultImg, report.result === 1 ? 'win' : 'fail');
    showFoes(this, report.playerData, report.enemyData);
  }
}
