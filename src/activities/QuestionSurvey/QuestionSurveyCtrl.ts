/*
 * Stands between the survey's views and the server: it sends answers, submissions and claims, and
 * keeps what comes back. The whole state arrives with SC_31980, which also decides the current
 * paper, the icon and the red dot; single confirmations arrive with SC_31982. Answers wait in
 * #sent until they are confirmed and are sent again whenever the whole state comes. Both messages
 * end in a global event that makes open views refresh.
 */
import { CustomActCtrl } from '@/core/activity/CustomActCtrl';
import { CtrlBase } from '@/core/ctrl/CtrlBase';
import { controller } from '@/core/ctrl/controller';
import { MsgType } from '@/core/events/MsgType';
import type { Of } from '@/protocol/message';
import { NProtoNum } from '@/protocol/NProtoNum';
import { DBRecord } from '@/tables/DBRecord';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ReddotMgr } from '@/ui/framework/reddot/ReddotMgr';
import type * as messages from './QuestionSurvey.messages';
import type { QuestionAnswer, QuestionPaper, SC_31982 } from './QuestionSurvey.messages';

const { questionSurvey } = UIConstEnum;

/** Keeps the papers of the present survey, and the player's answers as the server has them. */
@controller
export class QuestionSurveyCtrl extends CtrlBase<typeof messages> {
  papers: QuestionPaper[] = [];
  /** The period. */
  qs = 0;
  /** The paper that is to be answered now; 0 when all are done. */
  curId = 0;
  /** Answers that the server has not confirmed yet, by question. */
  readonly #sent = new Map<number, SC_31982>();

  CS_31981(paperId: number, questionId: number, choose: number, context = ''): void {
    const answer = { paperId, questionId, choose, context };
    // Noted before it is sent, so an answer whose sending fails is still there to be sent again. A
    // later answer to the same question takes its place.
    this.#sent.set(questionId, answer);
    this.sendSocket(NProtoNum.CS_31981, answer);
  }

  CS_31983(paperId: number): void {
    this.sendSocket(NProtoNum.CS_31983, { paperId });
  }

  CS_31985(paperId: number): void {
    this.sendSocket(NProtoNum.CS_31985, { paperId });
  }

  SC_31980({ papers, qs }: Of<typeof messages.SC_31980>): void {
    this.papers = papers;
    this.qs = qs;
    // A submitted paper whose reward is unclaimed is not done, and neither is one the server has
    // no record of.
    const isDone = (paper?: QuestionPaper) => paper?.isPush && paper.reward;
    const ofPeriod = DBRecord.fetchKvs('dcwjjl_627', { qs });
    // The first unfinished paper in table order: with paper 1 paid and paper 2 untouched this is
    // 2, and with both paid it is 0.
    this.curId = ofPeriod.find(({ wj }) => !isDone(this.getpaper(wj)))?.wj ?? 0;
    if (!this.curId) CustomActCtrl.gInst().deleteCityIcon(questionSurvey);
    ReddotMgr.setValue(questionSurvey, this.curId !== 0);
    // This runs after submissions and claims too. A repeated answer only replaces its own entry in
    // the zone.
    this.#sendAgain();
    this.notifyGlobal(MsgType.question_survey_update);
  }

  SC_31982({ paperId, ...answer }: SC_31982): void {
    const { questionId, choose, context } = answer;
    const sent = this.#sent.get(questionId);
    // Only the confirmation of the latest answer clears it. If options 10 and 20 were tapped in
    // quick succession, the reply for 10 leaves 20 waiting.
    if (sent?.choose === choose && sent.context === context) this.#sent.delete(questionId);
    let paper = this.getpaper(paperId);
    // The first answer to a paper creates it here, as the server tells whole papers only on other
    // occasions.
    if (!paper) {
      paper = { paperId, questAnswer: [], isPush: false, reward: false };
      this.papers.push(paper);
    }
    const known = paper.questAnswer.find((other) => other.questionId === questionId);
    if (known) Object.assign(known, answer);
    else paper.questAnswer.push(answer);
    this.notifyGlobal(MsgType.question_survey);
  }

  getpaper(paperId: number): QuestionPaper | undefined {
    return this.papers.find((paper) => paper.paperId === paperId);
  }

  /**
   * Knows confirmed answers only, which is why an option's tick waits for the server.
   */
  getAnswerByKey(paperId: number, questionId: number): QuestionAnswer | undefined {
    return this.getpaper(paperId)?.questAnswer.find((answer) => answer.questionId === questionId);
  }

  /** By the number of the question within its paper. */
  getAnswerById(paperId: number, tm: number): QuestionAnswer | undefined {
    // An unknown number gives no row, and the result is then undefined.
    const [question] = DBRecord.fetchKvs('dcwj_627', { wj: paperId, tm });
    return question && this.getAnswerByKey(paperId, question.KEY);
  }

  /** By question, those on their way included. */
  latestAnswers(paperId: number): ReadonlyMap<number, QuestionAnswer> {
    const stored = this.getpaper(paperId)?.questAnswer ?? [];
    const sent = [...this.#sent.values()].filter((answer) => answer.paperId === paperId);
    // Later entries win in a Map, so an answer on its way overrides the stored one for the same
    // question.
    return new Map([...stored, ...sent].map((answer) => [answer.questionId, answer]));
  }

  /** Answers can be lost with a connection, after which the papers come anew. */
  #sendAgain(): void {
    for (const answer of this.#sent.values()) this.sendSocket(NProtoNum.CS_31981, answer);
  }
}
