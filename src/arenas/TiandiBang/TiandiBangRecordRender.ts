/*
 * Draws one past battle from its report and offers to replay it. The report's id is kept when the
 * row is filled, since the button is bound once, at construction, and has to serve whatever report
 * the row shows at the time.
 */
import { GlobalCtrl } from '@/core/server/GlobalCtrl';
import { component } from '@/layer/layout/component';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type { ArenaReportStrut } from './TiandiBang.messages';
import type * as TiandiBang from './TiandiBang.pkg';

/** A battle of the arena, which can be seen again. */
export class TiandiBangRecordRender extends component<typeof TiandiBang.TiandiBangRecordRender>(
  'TiandiBang',
  'TiandiBangRecordRender',
) {
  /**
   * Zero until a report is set, and then there is nothing to replay.
   */
  #reportId = 0;

  override onConstruct(): void {
    this.replayBtn.onClick(this.#replay, this);
  }

  setData({ reportId, name, head, headFrame, level, result, changeScore }: ArenaReportStrut): void {
    // Only a positive result is a victory; zero counts as lost, and the caption, the page and the
    // picture all follow from this.
    const isWon = result > 0;
    this.#reportId = reportId;
    this.nameLb.text = name;
    this.headCom.setData(head, headFrame, level);
    this.scoreLb.text = isWon ? `积分：+${changeScore}` : `-${changeScore}`;
    this.result.selectedPage = isWon ? 'won' : 'lost';
    CommonManager.setYijieIcon(this.resultImg, isWon ? 'win' : 'fail');
  }

  #replay(): void {
    // The request names the arena's view along with the report. The list of battles is closed even
    // when no request is sent.
    if (this.#reportId) GlobalCtrl.gInst().CS_707(UIConstEnum.tiandibang, this.#reportId);
    ViewMgr.close(UIConstEnum.tiandibang_record);
  }
}
