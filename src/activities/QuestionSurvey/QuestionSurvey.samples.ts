/*
 * Sets up the survey's views for samples, feeding answers straight into the controller as if the
 * server had sent them.
 */
import type { Samples } from '@test/samples';
import { Config } from '@/tables/Config';
import { UIConstEnum } from '@/ui/framework/ids/UIConstEnum';
import { ViewMgr } from '@/ui/framework/view/ViewMgr';
import { QuestionSurveyCtrl } from './QuestionSurveyCtrl';

/** The first questions are answered. */
const answered =
  (...answers: readonly (readonly [question: number, option: number, text?: string])[]) =>
  () => {
    const questAnswer = answers.map(([questionId, choose, context = '']) => ({
      questionId,
      choose,
      context,
    }));
    // Neither submitted nor paid, so the controller keeps paper 1 as the one to be answered.
    const paper = { paperId: 1, questAnswer, isPush: false, reward: false };
    QuestionSurveyCtrl.gInst().SC_31980({ papers: [paper], qs: 1 });
  };

/**
 * One answer opens the first page. In the last sample option 10 for question 101 leaves 102
 * unasked, so its four answers complete the paper, which opens on its last page.
 */
export default {
  QuestionSurveyView: { id: UIConstEnum.questionSurvey },
  QuestionSurveyDetailView: {
    prepare: answered([101, 10]),
    id: UIConstEnum.questionSurvey_detail,
    sweep: 'decides',
  },
  'QuestionSurveyDetailView.last': {
    prepare: answered([101, 10], [103, 20], [104, 20], [105, 0, '想带着异兽一起钓鱼，也想看夜里的剑阵。']),
    id: UIConstEnum.questionSurvey_detail,
  },
  QuestionSurveyTips: {
    prepare: () => ViewMgr.open(UIConstEnum.questionSurvey_tips, Config.dcwj_627[103]),
  },
} satisfies Samples;
