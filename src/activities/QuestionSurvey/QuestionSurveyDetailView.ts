/*
 * Shows the current paper two questions at a time and leads the player through it to submission.
 * Nothing is stored here but the paper and the page: questions and answers are worked out anew
 * from the controller at each use, so an answer that adds or removes a question takes effect at
 * once. Answers reach the controller from the rows; its events come back as a refresh, or close
 * the view once the paper is submitted.
 */
import { MsgType } from '@/core/events/MsgType';
import { GameWorld } from '@/core/GameWorld';
import { Handler } from '@/core/utils/Handler';
import { component } from '@/layer/layout/component';
import { tween } from '@/layer/tween/tween';
import { Config, type Row } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { LayerType } from '@/ui/framework/view/LayerType';
import { OrvaneViewReg } from '@/ui/framework/view/OrvaneDecorator';
import type { ViewFguiBase } from '@/ui/framework/view/ViewFguiBase';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { CommonUtils } from '@/ui/widgets/CommonUtils';
import { isStillOn } from '../container/isStillOn';
import type * as QuestionSurvey from './QuestionSurvey.pkg';
import { QuestionSurveyCtrl } from './QuestionSurveyCtrl';
import { shownQuestions } from './shownQuestions';

type Question = Row<'dcwj_627'>;

const PER_PAGE = 2;

/** A paper, two questions a page. */
@OrvaneViewReg(UIConstEnum.questionSurvey_detail, LayerType.tipsLayer)
export class QuestionSurveyDetailView extends component<typeof QuestionSurvey.QuestionSurveyDetailView>(
  'QuestionSurvey',
  'QuestionSurveyDetailView',
) {
  declare base: ViewFguiBase;
  #paper = 0;
  /** From 0 on. */
  #page = 0;

  /**
   * curId is 0 once the papers of the period are paid, and then there is nothing to answer.
   */
  static checkOpen(): boolean {
    return isStillOn(QuestionSurveyCtrl.gInst().curId);
  }

  override onConstruct(): void {
    this.dialog.btnCloseBase.onClick(() => this.#leave());
    this.commitBtn.onClick(() => this.#goOn());
  }

  open(): void {
    // A tap beside it would throw the player out without a question.
    this.base.maskClickLimit = 1;
    // Has to come before the page, because #answers reads the answers of this paper.
    this.#paper = QuestionSurveyCtrl.gInst().curId;
    // Goes on where the player left off: two answers give page 1, the second one. A result past
    // the end is cut back by refresh().
    this.#page = Math.floor(this.#answers.size / PER_PAGE);
    this.refresh();
    this.#popIn();
  }

  refresh(): void {
    // A changed answer can withdraw a question and leave fewer pages than before.
    this.#page = Math.min(this.#page, this.#lastPage);
    // Numbers run on across pages, so page 1 starts with question 3.
    const first = this.#page * PER_PAGE + 1;
    this.list.show(this.#onPage, (row, question, index) => row.setData(question, first + index));
    this.commitBtn.title = this.#page < this.#lastPage ? '下一页' : '提交问卷';
  }

  registerEvent(on: boolean): void {
    GameWorld.control.register(on, MsgType.question_survey, this.refresh, this);
    GameWorld.control.register(on, MsgType.question_survey_update, this.#update, this);
  }

  /**
   * Includes answers that are still on their way, so quick taps are not taken for missing answers.
   */
  get #answers() {
    return QuestionSurveyCtrl.gInst().latestAnswers(this.#paper);
  }

  get #questions(): Question[] {
    return shownQuestions(Config.dcwj_627, this.#paper, [...this.#answers.values()]);
  }

  /**
   * Five questions give ceil(2.5) - 1 = 2 and four give 1; without questions it stays at 0.
   */
  get #lastPage(): number {
    return Math.max(0, Math.ceil(this.#questions.length / PER_PAGE) - 1);
  }

  get #onPage(): Question[] {
    return this.#questions.slice(this.#page * PER_PAGE, (this.#page + 1) * PER_PAGE);
  }

  #popIn(): void {
    for (const row of this.list.children) {
      row.setScale(0.8, 0.8);
      tween(row).to({ scaleX: 1.1, scaleY: 1.1 }, 0.2).to({ scaleX: 1, scaleY: 1 }, 0.1);
    }
  }

  #goOn(): void {
    const isLast = this.#page === this.#lastPage;
    // The last page checks the whole paper, since a changed answer may have brought up a question
    // on an earlier page. Other pages check only themselves.
    const asked = isLast ? this.#questions : this.#onPage;
    const missing = asked.find(({ KEY }) => !this.#answers.has(KEY));
    if (missing) {
      ViewMgr.gInst().showTips(`请完成题目后再点击${isLast ? '提交' : '下一页'}`);
      // Takes the player to the page of the first missing answer; if that is the present one,
      // nothing moves.
      this.#turnTo(Math.floor(this.#questions.indexOf(missing) / PER_PAGE));
    } else if (isLast) QuestionSurveyCtrl.gInst().CS_31983(this.#paper);
    else this.#turnTo(this.#page + 1);
  }

  #turnTo(page: number): void {
    if (page === this.#page) return;
    this.#page = page;
    // Refreshed before the rows pop in, so that the animation runs on the rows of the new page.
    this.refresh();
    this.list.scrollTo(0);
    this.#popIn();
  }

  /** The paper counts as submitted when the server says so. */
  #update(): void {
    // Whole states also come for other reasons, such as a new connection, so only isPush closes
    // the view. A refused submission ends in a plain refresh.
    if (QuestionSurveyCtrl.gInst().getpaper(this.#paper)?.isPush) {
      this.base.closeView();
      ViewMgr.gInst().showTips('恭喜完成调查问卷，请领取奖励!');
    } else this.refresh();
  }

  #leave(): void {
    const leave = () => this.base.closeView();
    // Without a single paper nothing has been answered yet, so there is nothing to ask about.
    if (!QuestionSurveyCtrl.gInst().papers.length) leave();
    else
      CommonUtils.openComAlert({
        title: '提 示',
        text: '问卷未提交，退出后无法领取奖励，确认退出？',
        onOK: Handler.create(null, leave),
      });
  }
}
