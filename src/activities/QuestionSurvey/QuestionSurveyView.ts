/*
 * Shows what the current paper pays, with one button to its questions and one to claim. The
 * controller holds the paper and its answers; the view keeps no copy and reads them again at every
 * draw. A draw follows each opening and each `question_survey_update`.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { component } from '@/layer/layout/component';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { isStillOn } from '../container/isStillOn';
import type * as QuestionSurvey from './QuestionSurvey.pkg';
import { QuestionSurveyCtrl } from './QuestionSurveyCtrl';

/** The reward of the present paper, and the way to it. */
@OrvaneViewReg(UIConstEnum.questionSurvey, LayerType.tipsLayer)
export class QuestionSurveyView extends component<typeof QuestionSurvey.QuestionSurveyView>(
  'QuestionSurvey',
  'QuestionSurveyView',
) {
  /**
   * The id of the current paper decides whether the view may open.
   */
  static checkOpen(): boolean {
    return isStillOn(QuestionSurveyCtrl.gInst().curId);
  }

  override onConstruct(): void {
    this.goBtn.onClick(() => ViewMgr.open(UIConstEnum.questionSurvey_detail));
    this.claimBtn.onClick(() => {
      // The claim goes out before the view closes, and nothing here waits for the reply.
      QuestionSurveyCtrl.gInst().CS_31985(QuestionSurveyCtrl.gInst().curId);
      ViewMgr.close(UIConstEnum.questionSurvey);
    });
  }

  open(): void {
    this.#draw();
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.question_survey_update, this.#draw, this);
  }

  #draw(): void {
    const { qs, curId } = QuestionSurveyCtrl.gInst();
    // The first row that fits both `qs` and the paper counts; without one the list is shown empty.
    const [row] = DBRecord.fetchKvs('dcwjjl_627', { qs, wj: curId });
    this.list.show(CommonUtils.makeItemListArr(row?.reward ?? []), (cell, item) => cell.setData(item));
    // A paper the controller does not know gives undefined and so counts as open.
    const isSubmitted = QuestionSurveyCtrl.gInst().getpaper(curId)?.isPush;
    this.stateCtrl.selectedPage = isSubmitted ? 'submitted' : 'open';
    this.claimBtn.checkNotice = true;
  }
}
