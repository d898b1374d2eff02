/*
 * Shows the picture of one question enlarged on the tips layer. The tap that closes it is bound at
 * construction, while every opening brings its own table row, whose `res` picks the picture.
 */
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as QuestionSurvey from './QuestionSurvey.pkg';

/** The picture of a question, large; a tap closes it. */
@OrvaneViewReg(UIConstEnum.questionSurvey_tips, LayerType.tipsLayer)
export class QuestionSurveyTips extends component<typeof QuestionSurvey.QuestionSurveyTips>(
  'QuestionSurvey',
  'QuestionSurveyTips',
) {
  override onConstruct(): void {
    this.resBtn.onClick(() => ViewMgr.close(UIConstEnum.questionSurvey_tips));
  }

  /**
   * Needs the row itself, not its id: `res` is taken from the argument at once, so opening without
   * one throws.
   */
  open({ res }: Row<'dcwj_627'>): void {
    CommonManager.setWenjuan(this.resImg, res);
  }
}
