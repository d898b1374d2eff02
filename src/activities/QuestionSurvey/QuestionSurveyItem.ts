/*
 * Shows one option of a question and sends it as the answer when tapped. The tap does not set the
 * tick itself: that comes with the next setData, after the server has confirmed the choice.
 */
import { component } from '@/layer/layout/component';
import { UIButton } from '@/layer/widgets/UIButton';
import type { Row } from '@/tables/Config';
import type * as QuestionSurvey from './QuestionSurvey.pkg';
import { QuestionSurveyCtrl } from './QuestionSurveyCtrl';

/** An option; the tick follows the server. */
export class QuestionSurveyItem extends component<typeof QuestionSurvey.QuestionSurveyItem, UIButton>(
  'QuestionSurvey',
  'QuestionSurveyItem',
  UIButton,
) {
  setData({ wj, KEY }: Row<'dcwj_627'>, option: number, text: string, isChosen: boolean): void {
    this.title = text;
    this.tickCtrl.selectedIndex = Number(isChosen);
    this.onClick(() => QuestionSurveyCtrl.gInst().CS_31981(wj, KEY, option));
  }
}
