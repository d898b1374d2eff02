/*
 * Shows one question as options or as a text field, with or without a picture, and fits its own
 * height to that. Options send their answers themselves, while the text is sent from here when
 * editing ends. The view sets the data again whenever an answer arrives, so #isTyping guards a
 * text that is still being written.
 */
import { UIEvent } from '@/layer/events/UIEvent';
import { component } from '@/layer/layout/component';
import type { Row } from '@/tables/Config';
import { CommonManager } from '@/ui/framework/binding/CommonManager';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import type * as QuestionSurvey from './QuestionSurvey.pkg';
import { QuestionSurveyCtrl } from './QuestionSurveyCtrl';

const SINGLE_CHOICE = 1;
const MARGIN = 24;
/** How wide options are. */
const [HALF_LINE, BESIDE_PICTURE] = [296, 352];

/** A question with its options, or with room for a text. */
export class QuestionSurveySelect extends component<typeof QuestionSurvey.QuestionSurveySelect>(
  'QuestionSurvey',
  'QuestionSurveySelect',
) {
  /**
   * Kept for the handlers, which are hooked up once while the row may be given another question.
   */
  #question!: Row<'dcwj_627'>;
  #isTyping = false;

  override onConstruct(): void {
    this.resBtn.onClick(() => ViewMgr.open(UIConstEnum.questionSurvey_tips, this.#question));
    this.input.on(UIEvent.CHANGED, () => {
      this.#isTyping = true;
    });
    this.input.on(UIEvent.EDITED, this.#send, this);
  }

  /** Its number counts only the questions that are asked. */
  setData(question: Row<'dcwj_627'>, number: number): void {
    this.#question = question;
    const { KEY, wj, wt, type, res, xz } = question;
    const isChoice = type === SINGLE_CHOICE;
    // Follows the order of the pages in the layout: a text with a picture gives 2 + 1 = 3.
    this.formCtrl.selectedIndex = (isChoice ? 0 : 2) + Number(res !== '');
    this.titleLb.text = `${number}. ${wt}`;
    if (res) CommonManager.setWenjuan(this.resImg, res);
    const chosen = QuestionSurveyCtrl.gInst().getAnswerByKey(wj, KEY)?.choose;
    // A text question gets an empty list, which clears options left from an earlier question.
    this.list.show(isChoice ? xz : [], (row, [id, text]) => {
      row.setData(question, id, text, id === chosen);
      row.width = res ? BESIDE_PICTURE : HALF_LINE;
    });
    // Takes the latest text, confirmed or not, so a refresh before the reply does not bring back
    // the old one.
    if (!this.#isTyping) this.input.text = QuestionSurveyCtrl.gInst().latestAnswers(wj).get(KEY)?.context;
    this.list.fit();
    const parts = [isChoice ? this.list : this.well, ...(res ? [this.frame] : [])];
    // The lowest edge plus a margin. A text without a picture gives 72 + 128 + 24 = 224; with a
    // picture the frame reaches 72 + 290, which makes 386.
    this.height = Math.max(...parts.map(({ y, height }) => y + height)) + MARGIN;
  }

  #send(): void {
    // An edit that changed nothing sends nothing.
    if (!this.#isTyping) return;
    // Cleared before sending, so that later refreshes may fill the field again.
    this.#isTyping = false;
    const { wj, KEY } = this.#question;
    QuestionSurveyCtrl.gInst().CS_31981(wj, KEY, 0, this.input.text);
  }
}
